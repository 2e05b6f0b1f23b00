/*
 * Flattens a listing into the properties that analytics events carry. Some are read from its own
 * fields, others are looked up among its attributes, and the euro price is converted from the
 * currency of the current site. Missing values get empty defaults, so the required properties are
 * there even when no listing is given.
 */
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { findListingAttribute, type WithAttributes } from '@/shared-frontend/listings/findListingAttribute';
import { marketplace } from '@/sites/index';
import { convertAnalyticsPriceToEur } from './convertAnalyticsPriceToEur';

export type TrackingAdvertProperties = {
  'Ad Category': string;
  'Ad Location': string;
  'Ad Pet Breed': string;
  'Ad Pet DOB': string;
  'Ad Subcategory': string;
  'Ad Type': string;
  'Ad ID': string;
  'Ad Price': string;
  'Ad Price EUR': number;
  'Ad Price Local': number;
  'Female Pets Count'?: number;
  'Male Pets Count'?: number;
  'Pet ID'?: string;
  'Ad Pet Sex'?: string;
};

type TrackedListing = WithAttributes & {
  id: string;
  petId?: string;
  category?: string | null;
  generalInformation?: {
    price?: { amount?: number | null } | null;
    location?: { city?: string | null } | null;
  } | null;
};

/**
 * This same object is returned whenever there is no listing, so it must not be changed in place.
 */
export const emptyTrackingAdvertProperties: TrackingAdvertProperties = {
  'Ad Category': '',
  'Ad Location': '',
  'Ad Pet Breed': '',
  'Ad Pet DOB': '',
  'Ad Subcategory': '',
  'Ad Type': '',
  'Ad ID': '',
  'Ad Price': '',
  'Ad Price EUR': 0,
  'Ad Price Local': 0,
};

/** What analytics events say about the listing that they are about. */
export const getTrackingAdvertProperties = (listing?: TrackedListing | null): TrackingAdvertProperties => {
  if (!listing) return emptyTrackingAdvertProperties;
  // `'pets.dogs'` gives `pets` and `dogs`. Deeper levels are dropped, and a missing category
  // leaves both empty.
  const [category = '', subcategory = ''] = listing.category?.split('.') ?? [];
  const amount = listing.generalInformation?.price?.amount;
  const read = (name: Attribute) => findListingAttribute(listing, name)?.value ?? '';
  // `Number('')` is 0 and `Number('x')` is NaN, so a missing, zero or unreadable count becomes
  // undefined.
  const count = (name: Attribute) => Number(read(name)) || undefined;
  // A price of 0 reads "0", while an unknown one is empty as text and 0 in the two numeric fields.
  // The sex is cut to its last segment, so `pets.dogs.sex.male` becomes `male`, but the breed
  // keeps its whole key.
  return {
    'Ad Category': category,
    'Ad Location': listing.generalInformation?.location?.city ?? '',
    'Ad Pet Breed': read(Attribute.breed),
    'Ad Pet DOB': read(Attribute.dateOfBirth),
    'Ad Subcategory': subcategory,
    'Ad Type': read(Attribute.listingType),
    'Ad ID': listing.id,
    'Ad Price': amount == null ? '' : String(amount),
    'Ad Price EUR': convertAnalyticsPriceToEur(marketplace, amount),
    'Ad Price Local': amount ?? 0,
    'Female Pets Count': count(Attribute.numberOfFemales),
    'Male Pets Count': count(Attribute.numberOfMales),
    'Pet ID': listing.petId,
    'Ad Pet Sex': read(Attribute.sex).split('.').pop() ?? '',
  };
};
