import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import type { ListingCard } from './ListingCard';

let pressed: ListingCard | undefined;

/** Hands a card over to the page that it opens. */
export const keepPressedCard = (card: ListingCard) => {
  pressed = card;
};

/** The card that has led to this page, if one has. */
export const findPressedCard = (kind: 'Listing' | 'PetListing', slug?: string) => {
  if (!pressed || !slug) return undefined;
  const isItsPage = isPetListing(pressed)
    ? kind === 'PetListing' && pressed.petSlug === slug
    : kind === 'Listing' && pressed.slug === slug;
  return isItsPage ? pressed : undefined;
};
