import {
  coordinates,
  LocationInputRequiredPropSchema,
  LocationInputSchemaWithRequiredPostalCode,
  optionalText,
} from '@/shared-common/validation/locationSchemas';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string } = schemaBuilder;

type PostcodeRule = { postcodeRegex: RegExp };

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
