import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const LARGEST_NUMBER = 999_999_999;

type Names = { fromName: string; toName: string; maxValue?: number };

/** Two numbers in their order. What is no number sets no bound. */
export const makeRangeSchema = ({ fromName, toName, maxValue = LARGEST_NUMBER }: Names) => {
  const bound = schemaBuilder.number().isOptional().max(maxValue);
  return schemaBuilder.object().shape({
    [fromName]: bound.min(0),
    [toName]: bound.when(fromName, ([from], schema) => schema.min(from ?? 0)),
  });
};
