import type { ListingDisplayDescriptionArgs, ListingImagesArgs } from '@/shared-common/schema.generated';
import type { Call } from './Call';
import type { ListingView } from './listingViews';
import { userView } from './userView';

const milesPerKilometre = 1 / 1.609344;
const tenth = (number: number) => Math.round(number * 10) / 10;

const shortened = (text: string, length?: number | null) =>
  length && text.length > length ? `${text.slice(0, length).replace(/\s+\S*$/, '')}…` : text;

const sellerOf = ({ hit }: ListingView, { world }: Call) => world.accounts.get(hit.advert.sellerId);

/** The fields that depend on the seller, the reader or the search. */
export const listingFields = {
  user: (view: ListingView, _: object, call: Call) => {
    const seller = sellerOf(view, call);
    return seller && userView(seller, call);
  },
  isUserIdentityVerified: (view: ListingView, _: object, call: Call) =>
    Boolean(sellerOf(view, call)?.user.isUserIdentityVerified),
  isFavorite: ({ hit }: ListingView, _: object, { account }: Call) =>
    Boolean(
      hit.pet
        ? account?.favouritePets.has(hit.pet.id)
        : account?.favouriteListings.has(hit.advert.listing.id),
    ),
  displayDescription: (view: ListingView, { length, boostedLength }: ListingDisplayDescriptionArgs) =>
    shortened(view.generalInformation?.description ?? '', view.isBoosted ? boostedLength : length),
  images: ({ images }: ListingView, { length }: ListingImagesArgs) => images?.slice(0, length ?? undefined),
  searchLocationDistance: ({ hit: { distance } }: ListingView) =>
    distance === undefined
      ? null
      : { kilometers: tenth(distance), miles: tenth(distance * milesPerKilometre) },
};
