import { requiredEmail } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';

export const ResetPasswordSchema = schemaBuilder.object({ email: requiredEmail });
