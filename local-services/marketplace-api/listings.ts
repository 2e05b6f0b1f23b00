import {
  type GetListingsForSearchInput,
  type ListingStatus,
  type Maybe,
  type MutationBumpListingViewCounterArgs,
  type MutationBumpPetListingViewCounterArgs,
  PetStatus,
  type QueryGetListingArgs,
  type QueryGetListingBySlugArgs,
  type QueryGetListingPetsBySlugArgs,
  type QueryGetListingsArgs,
  type QueryGetListingsForSearchArgs,
  type QueryGetPetListingBySlugArgs,
  type QueryGetPetListingsArgs,
  type QueryGetPetListingsForSearchArgs,
  type QueryGetSimilarListingsArgs,
} from '@/shared-common/schema.generated';
import { nowIn, type World } from '../world/World';
import type { Answer, Call } from './Call';
import { listingView, petListingView } from './listingViews';
import { paged } from './paged';
import { type Hit, petHits } from './search/Hit';
import { matches } from './search/matches';
import { nearby } from './search/nearby';
import { ordered } from './search/order';

export const advertHits = ({ adverts }: World): Hit[] => [...adverts.values()].map((advert) => ({ advert }));
export const allPetHits = ({ adverts }: World): Hit[] => [...adverts.values()].flatMap(petHits);

const offered: Maybe<PetStatus>[] = [PetStatus.Available, PetStatus.Reserved];

/** Every hit that satisfies the filters, wherever the page ends. */
export const searched = (
  world: World,
  hits: Hit[],
  { filters, petFilters }: GetListingsForSearchInput,
): Hit[] => {
  const statuses = petFilters?.petStatus?.length ? petFilters.petStatus : offered;
  const found = hits.filter(({ advert, pet }) => {
    if (pet && !statuses.some((status) => status === pet.status)) return false;
    const seller = world.accounts.get(advert.sellerId)?.user;
    return matches({ advert, pet }, filters ?? {}, { seller, now: nowIn(world) });
  });
  return nearby(world, found, filters?.searchLocationV3);
};

const feed = <View>(
  input: GetListingsForSearchInput,
  { world }: Call,
  hits: Hit[],
  view: (hit: Hit) => View,
) => {
  const found = ordered(searched(world, hits, input), input.sorting);
  const boosted = found
    .filter(({ advert }) => advert.listing.isBoosted)
    .slice(0, input.filters?.numberOfBoostedListings ?? 0);
  const { items, metadata } = paged(
    found.filter((hit) => !boosted.includes(hit)),
    input.pagination,
  );
  return {
    boostedListings: boosted.map(view),
    regularListings: items.map(view),
    metadata: { ...metadata, total: found.length },
    aggregations: [],
    experiments: [],
  };
};

const bySlug = (world: World, slug: string) =>
  advertHits(world).find(({ advert }) => advert.listing.slug === slug);

const ofSeller = (hits: Hit[], userId?: Maybe<string>, statuses?: Maybe<ListingStatus[]>) =>
  hits.filter(
    ({ advert: { sellerId, listing } }) =>
      (!userId || sellerId === userId) &&
      (!statuses?.length || (listing.status != null && statuses.includes(listing.status))),
  );

export const listingAnswers = {
  getListing: ({ id }: QueryGetListingArgs, { world }: Call) => {
    const advert = world.adverts.get(id);
    return advert && listingView({ advert });
  },
  getListingBySlug: ({ slug }: QueryGetListingBySlugArgs, { world }: Call) => {
    const hit = bySlug(world, slug);
    return hit && listingView(hit);
  },
  getPetListingBySlug: ({ slug }: QueryGetPetListingBySlugArgs, { world }: Call) => {
    const hit = allPetHits(world).find(({ pet }) => pet?.slug === slug);
    return hit && petListingView(hit);
  },
  getListingPetsBySlug: ({ slug }: QueryGetListingPetsBySlugArgs, { world }: Call) => ({
    items: bySlug(world, slug)?.advert.pets ?? [],
  }),
  getListingsForSearch: ({ input }: QueryGetListingsForSearchArgs, call: Call) =>
    feed(input, call, advertHits(call.world), listingView),
  getPetListingsForSearch: ({ input }: QueryGetPetListingsForSearchArgs, call: Call) =>
    feed(input, call, allPetHits(call.world), petListingView),
  getListings: ({ input: { filters, sorting, pagination } }: QueryGetListingsArgs, { world }: Call) => {
    const found = ofSeller(advertHits(world), filters?.userId, filters?.status);
    const { items, metadata } = paged(ordered(found, sorting), pagination);
    return { items: items.map(listingView), metadata };
  },
  getPetListings: ({ input: { filters, sorting, pagination } }: QueryGetPetListingsArgs, { world }: Call) => {
    const statuses = filters?.petStatus?.length ? filters.petStatus : offered;
    const found = ofSeller(allPetHits(world), filters?.userId, filters?.status).filter(({ pet }) =>
      statuses.some((status) => status === pet?.status),
    );
    const { items, metadata } = paged(ordered(found, sorting), pagination);
    return { items: items.map(petListingView), metadata };
  },
  getSimilarListings: ({ input: { slug, limit } }: QueryGetSimilarListingsArgs, { world }: Call) => {
    const advert = bySlug(world, slug)?.advert;
    const alike = advertHits(world).filter(
      (hit) => hit.advert !== advert && hit.advert.listing.category === advert?.listing.category,
    );
    const isSameBreed = ({ advert: { listing } }: Hit) =>
      Number(listing.mainAttribute?.value === advert?.listing.mainAttribute?.value);
    return ordered(alike)
      .sort((a, b) => isSameBreed(b) - isSameBreed(a))
      .slice(0, limit ?? 3)
      .map(listingView);
  },
  bumpListingViewCounter: ({ listingId }: MutationBumpListingViewCounterArgs, { world }: Call) => {
    const advert = world.adverts.get(listingId);
    if (advert) advert.listing.viewsCount += 1;
    return Boolean(advert);
  },
  bumpPetListingViewCounter: ({ petId }: MutationBumpPetListingViewCounterArgs, { world }: Call) => {
    const advert = allPetHits(world).find(({ pet }) => pet?.id === petId)?.advert;
    if (advert) advert.listing.viewsCount += 1;
    return Boolean(advert);
  },
} satisfies Record<string, Answer>;
