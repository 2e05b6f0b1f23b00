import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const LoginSchema = object({
  email: string().email().required(),
  password: string().required(),
});

export type LoginValues = { email: string; password: string };
