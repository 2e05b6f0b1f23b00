import { schemaBuilder } from './schemaBuilder';
import { messageWithParams } from './validationMessage';

const { object, string } = schemaBuilder;

export const optionalText = string().notRequired();
export const coordinates = object().isValidCoordinateObject();

export const LocationInputRequiredPropSchema = string().required(messageWithParams('field.locationRequired'));

export const LocationInputSchemaWithRequiredPostalCode = object({
  street: optionalText,
  city: optionalText,
  locality: optionalText,
  areaLevel1: optionalText,
  areaLevel2: optionalText,
  areaLevel3: optionalText,
  areaLevel4: optionalText,
  areaLevel5: optionalText,
  country: optionalText,
  postalCode: LocationInputRequiredPropSchema,
  formatted: optionalText,
  coordinates,
  raw: LocationInputRequiredPropSchema,
});
