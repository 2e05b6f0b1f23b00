import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import type { Translate } from '@/shared-common/Translate';

const breedSwitch = (name: string, title: string, label: string) => ({
  name,
  renderAs: FilterRenderAs.Switch,
  title,
  label,
  transformFilterToChips: (value: unknown, translate: Translate) =>
    value ? [{ key: name, label: translate(label), filterName: name }] : [],
});

export const includeMixWithPureParent = {
  ...breedSwitch(
    'includeMixWithPureParent',
    'filters:pureParentSwitchTitle',
    'filters:pureParentSwitchLabel',
  ),
  showCondition: ({ category }, { filters }) =>
    (category === PetsSubcategory.Dogs || category === PetsSubcategory.Cats) &&
    filters.pureParent?.enabled === true,
  transformFilterToUrl: (value) => value === true || undefined,
} satisfies FilterDefinition;

export const excludePureBredParents = {
  ...breedSwitch(
    'excludePureBredParents',
    'filters:excludePureBredParentsTitle',
    'filters:excludePureBredParentsLabel',
  ),
  showCondition: ({ category, breed }, { filters }) =>
    category === PetsSubcategory.Dogs &&
    (Array.isArray(breed) || typeof breed === 'string') &&
    breed.length > 0 &&
    filters.excludePureBredParents.enabled,
  // Unlike the other switch, "off" is a choice that an address carries.
  transformFilterToUrl: (value) => value === true,
} satisfies FilterDefinition;
