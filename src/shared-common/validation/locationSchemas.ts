import { schemaBuilder } from './schemaBuilder';
import { messageWithParams } from './validationMessage';

const { object, string } = schemaBuilder;

type PostcodeRule = { postcodeRegex: RegExp };

const optionalText = string().notRequired();
const coordinates = object().isValidCoordinateObject();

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

export const PostalCodeSchemaCorrectnessValidator = (marketplace: PostcodeRule) =>
  string().isCorrectPostCode(marketplace);

export const LocationInputSchemaWithValidPostalCode = (marketplace: PostcodeRule) =>
  LocationInputSchemaWithRequiredPostalCode.shape({
    postalCode: PostalCodeSchemaCorrectnessValidator(marketplace),
  });

export const makeLocationWithPostcodeCorrectnessValidator = (marketplace: PostcodeRule) =>
  object({
    city: optionalText,
    formatted: optionalText,
    coordinates,
    raw: LocationInputRequiredPropSchema,
    postalCode: PostalCodeSchemaCorrectnessValidator(marketplace),
  });
