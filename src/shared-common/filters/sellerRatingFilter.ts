import { Category } from '@/shared-common/enums/Category';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import {
  FilterCheckboxLabel,
  type FilterDefinition,
  FilterRenderAs,
} from '@/shared-common/filters/FilterDefinition';
import { integerOf } from '@/shared-common/filters/ranges';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

export const isSellerRatingFilterAvailable = (
  category?: string,
  listingType?: string,
  marketplace?: Pick<MarketplaceConfig, 'filters'>,
) =>
  category?.startsWith(Category.Pets) === true &&
  listingType === PetsListingType.ForSale &&
  marketplace?.filters.sellerRating.enabled === true;

export const sellerRating = {
  name: 'sellerRating',
  renderAs: FilterRenderAs.CheckboxList,
  title: 'listings:sellerRating.title',
  visibleOptions: 1,
  checkboxLabel: FilterCheckboxLabel.Rating,
  showCondition: ({ category, listingType }, marketplace) =>
    isSellerRatingFilterAvailable(category, listingType, marketplace),
  makeOptions: ({ translate, marketplace }) =>
    marketplace.filters.sellerRating.enabled
      ? [{ label: translate('listings:sellerRating.fourStarsAndAbove'), value: '4' }]
      : [],

  // An address holds the open range "4,", which is read here as well.
  valueToFilter: (value) => {
    const rating =
      Array.isArray(value) && value[0] ? Number(String(value[0]).replace(/,+$/, '')) : Number.NaN;
    return Number.isNaN(rating) ? undefined : { integer: { gte: rating } };
  },
  filterToValue: (value) => {
    const gte = integerOf(value)?.gte;
    return gte === undefined ? [] : [String(gte)];
  },
  transformFilterToUrl: (value) => {
    const gte = integerOf(value)?.gte;
    return gte === undefined ? undefined : `${gte},`;
  },
  transformFilterToChips: (value, translate) => {
    const gte = integerOf(value)?.gte;
    return gte === undefined || Number.isNaN(Number(gte))
      ? []
      : [
          {
            key: `sellerRating-${gte}`,
            label: `${gte}+ ${translate('listings:sellerRating.rating')}`,
            filterName: 'sellerRating',
          },
        ];
  },
} satisfies FilterDefinition;
