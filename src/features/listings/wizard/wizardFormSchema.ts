/*
 * Validates the two typed fields of the search form. A location given as plain text is first
 * wrapped as an object, so one test covers both shapes.
 */
import { isRecord } from '@/shared-common/filters/isRecord';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { messageWithParams } from '@/shared-common/validation/validationMessage';

const { mixed, object, string } = schemaBuilder;

/**
 * Text without a urlTree fails, as { value: 'Deal' } does; null or an empty value passes.
 */
const isTextAlone = (location: unknown) =>
  isRecord(location) && !('urlTree' in location) && Boolean(location.value);

/** A place from the list of suggestions. One that was only typed can't be searched. */
export const SearchLocationV3AutocompleteSchema = mixed()
  .nullable()
  .transform((value: unknown) => (typeof value === 'string' ? { value } : value))
  .test('onlyLocation', messageWithParams('field.onlyLocation'), (location) => !isTextAlone(location));

/**
 * An empty keyword turns into undefined, which the minimum of 3 doesn't apply to.
 */
export const wizardFormSchema = object({
  location: SearchLocationV3AutocompleteSchema,
  keyword: string()
    .transform((text?: string) => text || undefined)
    .min(3)
    .max(100),
});
