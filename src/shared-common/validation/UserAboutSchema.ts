import { schemaBuilder } from './schemaBuilder';

export const USER_ABOUT_MIN_CHARS_LIMIT = 100;
export const USER_ABOUT_MAX_CHARS_LIMIT = 3500;

export const UserAboutSchema = schemaBuilder
  .string()
  .notRequired()
  .min(USER_ABOUT_MIN_CHARS_LIMIT)
  .max(USER_ABOUT_MAX_CHARS_LIMIT);
