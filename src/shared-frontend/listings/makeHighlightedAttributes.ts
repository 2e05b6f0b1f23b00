import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';
import { findListingAttribute, type WithAttributes } from '@/shared-frontend/listings/findListingAttribute';
import { getFormattedListingAttributeValue } from '@/shared-frontend/listings/getFormattedListingAttributeValue';
import { getHighlightedAttributesByCategory } from '@/shared-frontend/listings/getHighlightedAttributesByCategory';
import {
  type AttributeData,
  type GenderCount,
  PresentationalAttribute,
  presentationalAttributes,
} from '@/shared-frontend/listings/presentationalAttributes';

export type HighlightedValue = string | GenderCount[];
export type HighlightedAttributes = (readonly [key: string, value: HighlightedValue])[];
export type HighlightedListing = WithAttributes & { category?: string | null; petSlug?: string | null };
export type ListingDetail = { key: string; value: HighlightedValue };

/** An age short enough for a card. */
export const petAgeDistanceOptions = {
  namespace: 'common',
  onlyFirstUnit: true,
  emptyDistanceTranslationKey: 'justBorn',
  negativePrefixTranslationKey: 'dueIn',
  includeAgeLabel: false,
  showDobAndAge: false,
};

/** The name of what is offered: it stands under the title, everything else in the row of facts. */
const headlineKeys: string[] = [
  PresentationalAttribute.BreedLineage,
  Attribute.breed,
  Attribute['sub-category'],
];

export const makeHighlightedAttributes = ({
  listing,
  t,
  marketplace,
  today,
}: {
  listing: HighlightedListing;
  t: Translate;
  marketplace: MarketplaceConfig;
  today: number;
}): HighlightedAttributes => {
  const config = { marketplace, translate: t, today, petAgeDistanceOptions, source: 'listing-tile' } as const;

  const read = (name: string): AttributeData[] => {
    const attribute = findListingAttribute(listing, name);
    if (!attribute) return [];
    const { value: original } = attribute;
    return [
      { key: name, original, value: getFormattedListingAttributeValue({ name, value: original, config }) },
    ];
  };

  const makeValue = (name: string): HighlightedValue | undefined => {
    const { numberOfPets, breedLineage } = presentationalAttributes;
    if (name === numberOfPets.key)
      return numberOfPets.createValue(numberOfPets.dependencies.flatMap(read), t, true);
    if (name === breedLineage.key)
      return breedLineage.createValue(breedLineage.dependencies.flatMap(read), t);
    return read(name)[0]?.value;
  };

  return getHighlightedAttributesByCategory({ listing }).flatMap((name) => {
    const value = makeValue(name);
    return value ? [[name, value] as const] : [];
  });
};

export const getListingsSearchTileHighlightedAttribute = (attributes: HighlightedAttributes) =>
  attributes.find(([key]) => headlineKeys.includes(key))?.[1];

export const makeListingsSearchTileDetails = (
  attributes: HighlightedAttributes,
  price?: string,
): ListingDetail[] => [
  ...attributes.filter(([key]) => !headlineKeys.includes(key)).map(([key, value]) => ({ key, value })),
  ...(price ? [{ key: Attribute.price, value: price }] : []),
];
