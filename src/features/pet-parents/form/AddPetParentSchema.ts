/*
 * Holds the rules that a pet parent's form must meet, and the reading of a typed height that the
 * rules share with the code that sends it. The height stays text in the form, so '12,5' is checked
 * and sent as 12.5, while letters and nought both read as undefined.
 */
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

export const MAX_DESCRIPTION = 1500;

/** Half of the sites write the comma. */
export const readHeight = (text: string) => Number.parseFloat(text.replace(',', '.')) || undefined;

const { date, object, string } = schemaBuilder;

export const makeAddPetParentSchema = () =>
  object({
    name: string().trim().required().max(255),
    height: string().test(
      'positive-number',
      () => ({ key: 'field.minValue', values: { min: 1 } }),
      (text) => !text || (readHeight(text) ?? 0) > 0,
    ),
    description: string().max(MAX_DESCRIPTION),
    dateOfBirth: date().notRequired(),
    photo: string().required(),
    breedKey: string().required(),
    categoryKey: string().required(),
  });
