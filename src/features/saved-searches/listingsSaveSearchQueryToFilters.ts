import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryMainAttribute } from '@/shared-common/catalogue/findCategoryAttributes';
import { ListingsFilterSupport } from '@/shared-common/enums/ListingsFilterSupport';
import { isRecord } from '@/shared-common/filters/isRecord';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { isSupportFilterAttributeOption } from '@/shared-common/filters/supportFilter';

type Query = Record<string, unknown>;
type SavedAttribute = Query & { key: string };

const isAttribute = (value: unknown): value is SavedAttribute =>
  isRecord(value) && typeof value.key === 'string';
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const firstOf = (value: unknown) => (Array.isArray(value) ? value[0] : value);

/** Members that the search holds under another name, or in another form. */
const named: Record<string, (value: unknown) => ListingsFilters> = {
  category: (value) => ({ category: String(value) }),
  price_value: (value) => ({ price: value as ListingsFilters['price'] }), // saved as the search holds it
  freeText: (value) => ({ keyword: String(value) }),
  includeMixWithPureParent: (value) => ({ includeMixWithPureParent: Boolean(value) }),
  isTransportAllowed: () => ({ transportation: ['included'] }),
  petStatus: (value) => ({ petStatus: listOf(value).filter(Boolean) as ListingsFilters['petStatus'] }),
  searchLocationV3: (value) => ({ location: value as ListingsFilters['location'] }), // a full place replaces it
};

const sexes: Partial<Record<string, string>> = {
  [Attribute.numberOfMales]: 'male',
  [Attribute.numberOfFemales]: 'female',
};

const convert = ({ key, value, integer, ages }: SavedAttribute, mainAttribute?: string): unknown => {
  if (key === Attribute.listingType) return firstOf(value);
  if (key === mainAttribute) return Array.isArray(value) && value.length > 1 ? value : firstOf(value);
  if (integer) return { integer };
  return ages ? { ages: listOf(ages).filter(Boolean) } : value;
};

/** Turns what a saved search holds, which is the server's input, back into the filters of the search. */
export const listingsSaveSearchQueryToFilters = ({
  query,
  categoriesInfo,
}: {
  query: Query;
  categoriesInfo: CategoriesInfo;
}): { filters: ListingsFilters } => {
  const category = typeof query.category === 'string' ? query.category : undefined;
  const mainAttribute = findCategoryMainAttribute(categoriesInfo, category)?.name;
  const filters: ListingsFilters = {};
  const support: string[] = [];
  const sex: string[] = [];

  for (const attribute of listOf(query.attributes).filter(isAttribute)) {
    const { key } = attribute;
    if (isSupportFilterAttributeOption(key, category)) support.push(key);
    else if (sexes[key]) sex.push(`${category}.sex.${sexes[key]}`);
    else filters[key] = convert(attribute, mainAttribute);
  }
  for (const [key, toFilter] of Object.entries(named)) {
    if (query[key]) Object.assign(filters, toFilter(query[key]));
  }
  support.push(...Object.values(ListingsFilterSupport).filter((flag) => query[flag]));
  if (sex.length > 0) filters.sex = sex;
  if (support.length > 0) filters.support = support;
  return { filters };
};
