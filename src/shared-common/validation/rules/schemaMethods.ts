import type { Flags, Maybe, Message, Reference } from 'yup';
import type { SchemaConfig } from '../SchemaConfig';
import type { PriceLimits } from './priceRules';

/** The rules that `schemaBuilder` adds. Those that return a named kind start anew and drop what stood before them. */
declare module 'yup' {
  interface CustomSchemaMetadata extends SchemaConfig {}

  interface Schema<TType, TContext, TDefault, TFlags> {
    config(fields: SchemaConfig): this;
    config(): SchemaConfig | undefined;
    transformTimestamp(): this;
    transformTimestampToIsoString(): this;
    isTimestampOptionally(): this;
    isLessThanTodayPlusWeeksOptionally(weeks: number): this;
    isChangingDateOfBirthAfterListingExpiryOptionally(): this;
  }

  interface ObjectSchema<TIn, TContext, TDefault, TFlags> {
    empty(): this;
    onlyDefined(): this;
    isValidCoordinateObject(): ObjectSchema<{ latitude: number; longitude: number }>;
  }

  interface StringSchema<TType, TContext, TDefault, TFlags> {
    isAttributeUnchanged(fieldName: string): this;
    onlyLetters(): this;
    lettersWithSpecialCharacters(options?: { excludeEmptyString?: boolean }): this;
    noEmojis(): this;
    empty(): this;
    isDate(): this;
    isFormattedOrISODate(): this;
    isNumber(): this;
    isUuid(): this;
    lessThanTodayPlusWeeks(weeks: number): this;
    lessThanInYears(years: number): this;
    isBeforeToday(): this;
    isDifferentFrom(ref: Reference<string>, compareLastSegment?: boolean): this;
    isDifferentPassword(ref: Reference<string>): this;
    isEqualTo(ref: Reference<string>, message?: Message): this;
    isChangingDateOfBirthAfterListingExpiry(): this;
    parseAnyDateFormatAsIsoString(): this;
    isPassword(): StringSchema;
    isCustomEmail(): StringSchema;
    isCorrectPostCode(marketplace: { postcodeRegex: RegExp }): StringSchema;
    country(): StringSchema;
    maxPrice(marketplace: PriceLimits): StringSchema<string | null | undefined>;
    minPrice(marketplace: PriceLimits): StringSchema;
  }

  interface NumberSchema<TType extends Maybe<number>, TContext, TDefault, TFlags extends Flags> {
    isAttributeUnchanged(fieldName: string): this;
    isOptional(): NumberSchema<TType | null, TContext, TDefault, TFlags>;
    numberOfPets(): NumberSchema<number | null | undefined>;
    defaultYearRange(): NumberSchema;
    isInteger(): NumberSchema<number | null | undefined>;
    isValidLatitude(): NumberSchema<number>;
    isValidLongitude(): NumberSchema<number>;
    maxPrice(marketplace: PriceLimits): NumberSchema<number | null | undefined>;
    minPrice(marketplace: PriceLimits): NumberSchema;
  }

  interface DateSchema<TType, TContext, TDefault, TFlags> {
    isAttributeUnchanged(fieldName: string): this;
    lessThanTodayPlusWeeks(weeks: number): this;
    lessThanInYears(years: number): this;
    isBeforeToday(): this;
    isTimestamp(): this;
    isChangingDateOfBirthAfterListingExpiry(): this;
    parseAnyDateFormat(): this;
  }

  interface ArraySchema<TIn, TContext, TDefault, TFlags> {
    takeStringArray(): this;
  }
}
