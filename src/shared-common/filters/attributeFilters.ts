import type { Attribute } from '@/shared-common/catalogue/Attribute';
import {
  makeFilterCheckboxListChips,
  makeFilterCheckboxListOptions,
} from '@/shared-common/filters/checkboxList';
import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { makeAttributeKey } from '@/shared-common/keys/makeAttributeKey';
import { makeSearchUrlAttributeOptionTranslation } from '@/shared-common/urls/searchUrlWords';

type Settings = {
  title?: string;
  /** The catalogue's order means something: sizes, levels, generations. */
  inCatalogueOrder?: boolean;
  visibleOptions?: number;
  searchable?: boolean;
  /** A saved search brings the choice of a category's main attribute back as one text. */
  isMainSomewhere?: boolean;
  /** Offered only once one of these kinds of equipment is chosen. */
  onlyFor?: string[];
};

const equipment = (group: 'horse' | 'rider', ...kinds: string[]) =>
  kinds.map((kind) => `accessories.${group}Equipment.sub-category.${kind}`);

const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : [value]);

const attributeFilter = (
  name: Attribute,
  { title, inCatalogueOrder, isMainSomewhere, onlyFor, ...presentation }: Settings = {},
) =>
  ({
    name,
    renderAs: FilterRenderAs.CheckboxList,
    title: title ?? makeAttributeKey(name),
    makeOptions: makeFilterCheckboxListOptions(name, { withSort: !inCatalogueOrder }),
    ...presentation,
    showCondition:
      onlyFor &&
      ((filters) => toList(filters['sub-category']).some((kind) => onlyFor.includes(String(kind)))),
    transformFilterToUrl: (value, translate) => {
      const options = isMainSomewhere && typeof value === 'string' ? [value] : value;
      return Array.isArray(options)
        ? options.map((option) => makeSearchUrlAttributeOptionTranslation(translate, option))
        : [];
    },
    transformFilterToChips: makeFilterCheckboxListChips(name),
  }) satisfies FilterDefinition;

/** The filters whose choices are the options of a catalogue attribute. */
export const attributeFilters = {
  breed: attributeFilter('breed', { visibleOptions: 10, isMainSomewhere: true }),
  generation: attributeFilter('generation', { inCatalogueOrder: true, searchable: false }),
  registered: attributeFilter('registered', {
    // The attribute's own text asks about cats, which have this among the popular filters instead.
    title: 'listingDetails:attributes.registered',
    inCatalogueOrder: true,
    searchable: false,
  }),
  'sub-category': attributeFilter('sub-category', { visibleOptions: 10, isMainSomewhere: true }),
  sex: attributeFilter('sex', { title: 'attributes:sex' }),
  gender: attributeFilter('gender', { title: 'attributes:sex' }),
  countryOfOrigin: attributeFilter('countryOfOrigin', {
    title: 'attributes:countryOfOrigin',
    visibleOptions: 2,
  }),
  condition: attributeFilter('condition'),
  mainCategory: attributeFilter('mainCategory', { isMainSomewhere: true }),
  additionalCategory: attributeFilter('additionalCategory'),
  levelDressage: attributeFilter('levelDressage', {
    inCatalogueOrder: true,
    visibleOptions: 2,
    searchable: false,
  }),
  levelJumping: attributeFilter('levelJumping', {
    inCatalogueOrder: true,
    visibleOptions: 2,
    searchable: false,
  }),
  bitSize: attributeFilter('bitSize', { onlyFor: equipment('horse', 'bit') }),
  saddleSize: attributeFilter('saddleSize', {
    inCatalogueOrder: true,
    onlyFor: equipment('horse', 'saddles'),
  }),
  genericSize: attributeFilter('genericSize', {
    inCatalogueOrder: true,
    onlyFor: [
      ...equipment('horse', 'shinGuard', 'stirrups'),
      ...equipment('rider', 'coats', 'pants', 'securityVests'),
    ],
  }),
  bridleCaparisonSize: attributeFilter('bridleCaparisonSize', {
    onlyFor: equipment('horse', 'bridle', 'caparison'),
  }),
  quiltSize: attributeFilter('quiltSize', { inCatalogueOrder: true, onlyFor: equipment('horse', 'quilts') }),
  bootSize: attributeFilter('bootSize', { onlyFor: equipment('rider', 'boots') }),
  helmetSize: attributeFilter('helmetSize', { onlyFor: equipment('rider', 'helmets') }),
  saddleCaparisonType: attributeFilter('saddleCaparisonType', {
    onlyFor: equipment('horse', 'saddles', 'caparison'),
  }),
  quiltType: attributeFilter('quiltType', { onlyFor: equipment('horse', 'quilts') }),
  bitType: attributeFilter('bitType', { onlyFor: equipment('horse', 'bit') }),
  saddleWidth: attributeFilter('saddleWidth', {
    inCatalogueOrder: true,
    onlyFor: equipment('horse', 'saddles'),
  }),
};
