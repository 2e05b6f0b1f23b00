/*
 * Turns the flat listing of a chat into the nested shape that reservations use, with the price
 * converted from cents.
 */
import type { ChatChannelListing } from '@/shared-common/ChatChannelCustomData';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';
import type { ReserveListing } from '../payByPinRoutes';

/**
 * Each key is looked up on the listing. A missing one stays in the list with an undefined value; a
 * count of 3 becomes '3'.
 */
const readAttributes = [
  Attribute.breed,
  Attribute.dateOfBirth,
  Attribute.numberOfMales,
  Attribute.numberOfFemales,
] as const;

/** The conversation's listing in the shape that a listing's page has. */
export const transformListingForPayByPin = (listing: ChatChannelListing): ReserveListing => ({
  id: listing.id,
  category: listing.category,
  generalInformation: { price: listing.price && { amount: transformPriceFromCents(listing.price.value) } },
  attributes: readAttributes.map((key) => ({ key, value: listing[key]?.toString() })),
  user: { id: listing.userId },
});
