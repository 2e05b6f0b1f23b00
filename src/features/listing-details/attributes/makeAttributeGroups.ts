import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { type AttributeGroup, attributeGroups } from './attributeGroups';
import { formatListingAttributes } from './formatListingAttributes';
import { makeCounterRows, makeLocationRows } from './viewsAndPlaceRows';

type Options = { listing: ListingRecord; t: Translate; marketplace: MarketplaceConfig; today: number };

export const makeAttributeGroups = ({ listing, t, marketplace, today }: Options): AttributeGroup[] => {
  const entries = formatListingAttributes({ listing, marketplace, t, today });
  const firstRows: Record<string, AttributeGroup['attributes']> = {
    litter: makeLocationRows(listing, t, marketplace),
    info: makeCounterRows(listing, t),
  };
  return attributeGroups.map(({ allowedAttributes, key, ...group }) => ({
    ...group,
    key,
    label: t(`listingDetails:attributesGroups.${key}`),
    attributes: [
      ...(firstRows[key] ?? []),
      ...entries.filter((entry) => allowedAttributes.includes(entry.key)),
    ],
  }));
};
