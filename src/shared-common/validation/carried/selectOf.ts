import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

export const selectOf = (choices: Readonly<Record<string, string>>) => {
  const values = Object.values(choices);
  return schemaBuilder
    .string()
    .oneOf(values)
    .config({ inputType: 'select', options: values.map((value) => ({ value, label: value })) });
};
