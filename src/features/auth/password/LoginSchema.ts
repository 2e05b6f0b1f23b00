import { requiredEmail } from '@/shared-common/validation/fieldRules';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

export const LoginSchema = object({
  email: requiredEmail,
  password: string().required(),
});

export type LoginValues = { email: string; password: string };
