import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import type { Translate } from '@/shared-common/Translate';

/**
 * The text of an option, or of several. What is no option, such as a year, stands as it is stored, unless it is free
 * text with a comma: that has none.
 */
export const getListingAttributeTranslation = (
  { value }: { value?: string | null },
  translate?: Translate,
): string | undefined => {
  if (!value) return undefined;
  if (!translate) return value;
  const options = value.split(',');
  if (options.length > 1 && !options.every((option) => option.includes('.'))) return undefined;
  return options
    .map((option) => translate(makeAttributeOptionKey(option), { defaultValue: option }))
    .join(', ');
};
