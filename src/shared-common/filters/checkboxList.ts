import type { Attribute } from '@/shared-common/catalogue/Attribute';
import { findCategoryAttributes } from '@/shared-common/catalogue/findCategoryAttributes';
import type { FilterChip } from '@/shared-common/filters/FilterDefinition';
import { oncePerCategory } from '@/shared-common/filters/oncePerCategory';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import type { Translate } from '@/shared-common/Translate';

/** The options of a catalogue attribute by their labels, or in catalogue order where that means something. */
export const makeFilterCheckboxListOptions = (attribute: Attribute, { withSort } = { withSort: true }) =>
  oncePerCategory(({ category, categoriesInfo, translate, marketplace }) => {
    const found = findCategoryAttributes(categoriesInfo, category).find(({ name }) => name === attribute);
    const options = (found?.options ?? []).map((value) => ({
      label: translate(makeAttributeOptionKey(value)),
      value,
    }));
    const { compare } = new Intl.Collator(marketplace.locale);
    return withSort ? options.sort((a, b) => compare(a.label, b.label)) : options;
  });

export const makeFilterCheckboxListChips =
  (filterName: string) =>
  (value: unknown, translate: Translate): FilterChip[] =>
    (Array.isArray(value) ? value : []).map((option) => ({
      key: `${filterName}-${option}`,
      label: translate(makeAttributeOptionKey(option)),
      filterName,
      value: option,
    }));
