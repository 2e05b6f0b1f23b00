import { add } from 'date-fns/add';
import { isBefore } from 'date-fns/isBefore';
import { isValid } from 'date-fns/isValid';
import { startOfDay } from 'date-fns/startOfDay';
import type { AnySchema, DateSchema, StringSchema, TestContext } from 'yup';
import { DateTime } from '../../DateTime';
import { type MessageMaker, messageWithParams, messageWithValue } from '../validationMessage';
import { isDateOfBirthAccepted, type ListingExpiryContext } from './listingExpiry';
import { yearMonthDayRegex } from './patterns';
import { weeksBetween } from './weeksBetween';

const isDateMessage = messageWithValue('field.isDate');
const tooFarInFuture = messageWithParams('field.dateTooFarInFuture');
const tooFarInPast = messageWithParams('field.dateTooFarInThePast');
const beforeTodayMessage: MessageMaker = () => ({
  key: 'field.dateEarlierThan',
  values: { date: new Date().toLocaleDateString() },
});
const dateOfBirthMessage = { key: 'listing.isChangingDobAfterExpiry', transformError: true };

const startOfToday = () => startOfDay(new Date());
const isWithinWeeks = (date: Date, weeks: number) => weeksBetween(new Date(), date, true) < weeks;
const expiryContext = (test: TestContext): ListingExpiryContext => test.options.context ?? {};

// The builder's own date cast takes some time stamps for years ("953596800000" for the year 9535).
const readDate = (value: unknown, input: unknown) =>
  DateTime.toUtcDateTime(value instanceof Date && !DateTime.isTimestamp(input) ? value : input);

export const dateRules = {
  lessThanTodayPlusWeeks: (schema: DateSchema, weeks: number) =>
    schema.test({
      name: 'less-than-today-with-weeks',
      message: tooFarInFuture,
      params: { weeks },
      test: (date) => date !== undefined && isWithinWeeks(new Date(date), weeks),
    }),
  lessThanInYears: (schema: DateSchema, years: number) =>
    schema.test({
      name: 'less-than-in-years',
      message: tooFarInPast,
      params: { years },
      test: (date) => date !== undefined && isBefore(new Date(), add(new Date(date), { years })),
    }),
  isBeforeToday: (schema: DateSchema) =>
    schema.test('is-before-today', beforeTodayMessage, (date) => !!date && isBefore(date, startOfToday())),
  isTimestamp: (schema: DateSchema) =>
    schema
      .transform((date, input) =>
        isValid(date) && !DateTime.isTimestamp(input) ? date : new Date(Number(input)),
      )
      .test('is-timestamp', isDateMessage, (date) => isValid(date) && date?.getTime() !== 0),
  isChangingDateOfBirthAfterListingExpiry: (schema: DateSchema) =>
    schema.test('is-changing-dob-after-listing-exiry', dateOfBirthMessage, function (date) {
      return isDateOfBirthAccepted(Number(date), expiryContext(this));
    }),
  parseAnyDateFormat: (schema: DateSchema) =>
    schema
      .nullable()
      .transform((_, input) => DateTime.toUtcDateTime(input))
      .test('is-timestamp-or-iso-date', isDateMessage, (date) => date !== null),
};

export const textDateRules = {
  isDate: (schema: StringSchema) =>
    schema.test('is-date', messageWithParams('field.isDate'), (text) => yearMonthDayRegex.test(text ?? '')),
  isFormattedOrISODate: (schema: StringSchema) =>
    schema.test(
      'is-date',
      messageWithParams('field.isDate'),
      (text) => yearMonthDayRegex.test(text ?? '') || DateTime.toUtcDateTime(text) !== null,
    ),
  lessThanTodayPlusWeeks: (schema: StringSchema, weeks: number) =>
    schema.test({
      name: 'less-than-today-with-weeks',
      message: tooFarInFuture,
      params: { weeks },
      test: (text) => {
        const date = text ? DateTime.toUtcDateTime(text) : null;
        return date !== null && DateTime.differenceInWeeks(date, DateTime.now()) < weeks;
      },
    }),
  lessThanInYears: (schema: StringSchema, years: number) =>
    schema.test({
      name: 'less-than-in-years',
      message: tooFarInPast,
      params: { years },
      test: (text) => {
        const date = text ? DateTime.toUtcDateTime(text) : null;
        return date !== null && DateTime.differenceInYears(DateTime.now(), date) < years;
      },
    }),
  isBeforeToday: (schema: StringSchema) =>
    schema.test(
      'is-before-today',
      beforeTodayMessage,
      (text) => !!text && isBefore(new Date(text), startOfToday()),
    ),
  isChangingDateOfBirthAfterListingExpiry: (schema: StringSchema) =>
    schema.test('is-changing-dob-after-listing-exiry', dateOfBirthMessage, function (text) {
      return isDateOfBirthAccepted(new Date(text ?? '').getTime(), expiryContext(this));
    }),
  parseAnyDateFormatAsIsoString: (schema: StringSchema) =>
    schema
      .nullable()
      .transform((_, input) => {
        const date = DateTime.toUtcDateTime(input);
        return date && DateTime.toISOString(date);
      })
      .test('is-timestamp-or-iso-date', isDateMessage, (text) => text !== null),
};

/** For schemas of any kind: an empty value passes and stays as it is. */
export const anyKindDateRules = {
  transformTimestamp: (schema: AnySchema) =>
    schema.transform((value, input) => (value ? (readDate(value, input) ?? value) : value)),
  transformTimestampToIsoString: (schema: AnySchema) =>
    schema.transform((value, input) => {
      const date = value ? readDate(value, input) : null;
      return date ? DateTime.toISOString(date) : value;
    }),
  isTimestampOptionally: (schema: AnySchema) =>
    schema.test('is-timestamp-optionally', isDateMessage, (value: unknown) => {
      const date = DateTime.toUtcDateTime(value);
      return !value || Boolean(date?.getTime());
    }),
  isLessThanTodayPlusWeeksOptionally: (schema: AnySchema, weeks: number) =>
    schema.test({
      name: 'is-less-than-today-with-weeks-optionally',
      message: tooFarInFuture,
      params: { weeks },
      test: (value: unknown) => {
        const date = DateTime.toUtcDateTime(value);
        return !value || (date !== null && isWithinWeeks(date, weeks));
      },
    }),
  isChangingDateOfBirthAfterListingExpiryOptionally: (schema: AnySchema) =>
    schema.test(
      'is-changing-dob-after-listing-exiry-optionally',
      dateOfBirthMessage,
      function (value: unknown) {
        return !value || isDateOfBirthAccepted(Number(value), expiryContext(this));
      },
    ),
};
