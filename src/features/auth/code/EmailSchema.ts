/*
 * Checks the e-mail form against the shared rule for a required address.
 */
import { requiredEmail } from '@/shared-common/validation/fieldRules';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

export const EmailSchema = schemaBuilder.object({ email: requiredEmail });
export type EmailValues = { email: string };
