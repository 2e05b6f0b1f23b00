import { EmailWithDisallowedSubaddressing } from './EmailWithDisallowedSubaddressing';
import { LocationInputSchemaWithRequiredPostalCode } from './locationSchemas';
import { schemaBuilder } from './schemaBuilder';

const { boolean, object } = schemaBuilder;

/** A location may be missing; one that is given has to be whole. */
export const ContactDetailsInputSchema = object({
  showPhoneNumber: boolean().notRequired().label('Show phone number'),
  location: LocationInputSchemaWithRequiredPostalCode.default(undefined).notRequired(),
  email: EmailWithDisallowedSubaddressing.notRequired(),
});

export const ContactDetailsInputSchemaWithRequiredPostalCode = ContactDetailsInputSchema;
