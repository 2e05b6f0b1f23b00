/*
 * Decides whether one hit of a search passes the filters. matches turns each filter into a yes or
 * no, where a filter that isn't set counts as yes, and requires them all. It draws on the advert
 * and pet in the hit, on the seller, and on the current time for ages.
 */
import {
  KcLicenseStatus,
  LicenseStatus,
  type ListingAttributeFilterInput,
  type ListingsSearchFiltersInput,
  type User,
} from '@/shared-common/schema.generated';
import { optionText } from '../../demo-data/adverts/optionText';
import { isWithin, satisfies } from './attributes';
import { attributeOf, type Hit, priceOf } from './Hit';

type Filters = ListingsSearchFiltersInput;
type Situation = { seller?: User; now: number };

/**
 * The dot keeps the match to whole levels: pets takes in pets.dogs but not petshop.
 */
const isIn = (category: string, wanted: string) => category === wanted || category.startsWith(`${wanted}.`);

const saysAll = (hit: Hit, words: string) => {
  const { generalInformation, mainAttribute, locationV3 } = hit.advert.listing;
  const text = [
    generalInformation?.title,
    generalInformation?.description,
    mainAttribute?.value && optionText(mainAttribute.value),
    locationV3?.postalTown,
  ]
    .join(' ')
    .toLowerCase();
  // Each word must occur somewhere in the text, in any order and also inside a longer word, so pup
  // finds puppies.
  return words
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word));
};

const hasAttribute = (hit: Hit, condition: ListingAttributeFilterInput, filters: Filters, now: number) => {
  const isOfBreed = satisfies(attributeOf(hit, condition.key), condition, now);
  // Only a failed breed condition gets a second chance, and only when mixes are included: it then
  // passes if either parent is of the breed.
  if (condition.key !== 'breed' || isOfBreed || !filters.includeMixWithPureParent) return isOfBreed;
  return ['motherBreed', 'fatherBreed'].some((parent) => satisfies(attributeOf(hit, parent), condition, now));
};

/** A cross whose parents are both of another, pure breed. */
const hasPureParents = (hit: Hit) => {
  const [breed, ...parents] = ['breed', 'motherBreed', 'fatherBreed'].map((key) => attributeOf(hit, key));
  // An unknown parent makes this false, so excludePureBredParents keeps a hit unless both parents
  // are known.
  return parents.every((parent) => parent !== undefined && parent !== breed);
};

export const matches = (hit: Hit, filters: Filters, { seller, now }: Situation): boolean => {
  const { listing } = hit.advert;
  const rating = seller?.sellerReviewsAverageRating;
  const price = priceOf(hit);
  // A missing price or rating becomes NaN, which isWithin refuses, so a hit without a price drops
  // out as soon as a price filter is set. Likewise a missing seller fails each seller filter that
  // is switched on. Attribute conditions are added to the same list, so they must all hold as
  // well.
  return [
    !filters.category || isIn(listing.category ?? '', filters.category),
    !filters.status?.length || (listing.status != null && filters.status.includes(listing.status)),
    !filters.freeText?.trim() || saysAll(hit, filters.freeText.trim()),
    !filters.price_value || isWithin(price ?? Number.NaN, filters.price_value),
    !filters.isLicensedBreeder || seller?.license?.status === LicenseStatus.Approved,
    !filters.isKcLicensedBreeder || seller?.kcLicense?.status === KcLicenseStatus.Approved,
    !filters.hasIdentityVerified || Boolean(seller?.isUserIdentityVerified),
    !filters.sellerReviewsAverageRating || isWithin(rating ?? Number.NaN, filters.sellerReviewsAverageRating),
    !filters.isTransportAllowed || Boolean(seller?.isTransportAllowed),
    !filters.excludePureBredParents || !hasPureParents(hit),
    ...(filters.attributes ?? []).map((condition) => hasAttribute(hit, condition, filters, now)),
  ].every(Boolean);
};
