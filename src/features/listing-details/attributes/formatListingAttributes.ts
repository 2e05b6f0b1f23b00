import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { getFormattedListingAttributeValue } from '@/shared-frontend/listings/getFormattedListingAttributeValue';
import {
  presentationalAttributes,
  presentationalAttributesDependencies,
} from '@/shared-frontend/listings/presentationalAttributes';
import type { Translate } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';

export type FormattedAttribute = {
  key: string;
  label: string;
  /** `true` and `false` are drawn as a tick and a cross. */
  value: string | boolean;
  /** The address behind a value that is a link. */
  href?: string;
  /** What the listing stores. */
  original?: string;
};

type Options = {
  listing: Pick<ListingRecord, 'attributes'>;
  marketplace: MarketplaceConfig;
  t: Translate;
  today: number;
};

const AKC = 'pets.dogs.registered.akc';
/** The catalogue of horses calls its link "linkTDB". */
const LINKS: string[] = [Attribute.externalLink, Attribute.linkTDP, 'linkTDB', Attribute.linkEstateBroker];

const petAgeDistanceOptions = {
  namespace: 'common',
  emptyDistanceTranslationKey: 'justBornToday',
  negativePrefixTranslationKey: 'dueIn',
  includeAgeLabel: false,
};

export const makeListingAttributeLabel = (key: string, translate: Translate) =>
  key ? translate(`listingDetails:attributes.${key}`) : undefined;

/** What a listing says of itself, with labels: first what is made of several attributes, then the rest. */
export const formatListingAttributes = ({
  listing,
  marketplace,
  t,
  today,
}: Options): FormattedAttribute[] => {
  const config = { marketplace, translate: t, today, petAgeDistanceOptions };
  const isAkcRegistered = listing.attributes.some((entry) => entry?.value === AKC);
  const excluded: string[] = [Attribute.neutered, ...(isAkcRegistered ? [Attribute.kennelRegistered] : [])];

  const format = (key: string, original: string): FormattedAttribute | undefined => {
    const isLink = LINKS.includes(key);
    // An address is no option to look up: one with a comma in it would count as a broken list of them.
    const text = isLink
      ? original || undefined
      : getFormattedListingAttributeValue({ name: key, value: original, config });
    const isRegistration = key === Attribute.registered;
    const ownLabel = makeListingAttributeLabel(key, t);
    const label = isRegistration && original ? [text, ownLabel].filter(Boolean).join(' ') : ownLabel;
    const value = isRegistration ? original !== '' : (toBoolean(original) ?? text);
    if (!label || value === undefined) return undefined;
    return {
      key,
      label,
      value,
      ...(isLink && { href: original }),
      ...(presentationalAttributesDependencies.includes(key) && { original }),
    };
  };

  // A key that comes twice keeps its first place and its last value.
  const entries = new Map<string, FormattedAttribute>();
  for (const attribute of listing.attributes) {
    if (!attribute?.key || excluded.includes(attribute.key)) continue;
    const entry = format(attribute.key, attribute.value ?? '');
    if (entry) entries.set(entry.key, entry);
  }

  const computed = Object.values(presentationalAttributes).flatMap(({ key, dependencies, createValue }) => {
    const data = dependencies.flatMap((name) => {
      const entry = entries.get(name);
      return entry ? [{ key: name, original: entry.original, value: String(entry.value) }] : [];
    });
    const value = createValue(data, t);
    const label = makeListingAttributeLabel(key, t);
    return value && label ? [{ key, label, value }] : [];
  });
  const own = [...entries.values()].filter(({ key }) => !presentationalAttributesDependencies.includes(key));
  return [...computed, ...own];
};

const toBoolean = (value: string) => ({ true: true, false: false })[value];
