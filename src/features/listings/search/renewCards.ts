/*
 * Carries what an advert's page knows into the cards of search results, without changing the old
 * objects. `renewCards` passes both kinds of feed to `renewFeed`, which goes through boosted and
 * regular cards alike, as an advert may stand in both. Identity tells whether there was news: from
 * the card over the feed to the whole data, what has none is returned as it came.
 */
import { takeOverNews } from '@/features/listing-tile/advertNews';
import { getListingIdentifier } from '@/features/listing-tile/ListingCard';
import type { FeedData } from '../searchAnswers';

type Page = { id: string } & Parameters<typeof takeOverNews>[1];
type Card = Page | null;
type Feed = { boostedListings?: Card[] | null; regularListings?: Card[] | null } | null;

const renewFeed = <TFeed extends Feed | undefined>(feed: TFeed, page: Page): TFeed => {
  const id = getListingIdentifier(page);
  let hasNews = false;
  const renew = (cards?: Card[] | null) =>
    cards?.map((card) => {
      // Cards of other listings, and null entries, pass through untouched. `takeOverNews` must
      // return the same card when it finds nothing new, or every page would count as news.
      const renewed = card && getListingIdentifier(card) === id ? takeOverNews(card, page) : card;
      hasNews ||= renewed !== card;
      return renewed;
    });
  const renewed = {
    ...feed,
    boostedListings: renew(feed?.boostedListings),
    regularListings: renew(feed?.regularListings),
  };
  // A missing feed has no cards and therefore no news, so it stays undefined or null and the
  // object built above is dropped.
  return hasNews ? renewed : feed;
};

/** Results whose cards know what the page of their advert has learned. The very same ones when that is nothing new. */
export const renewCards = (data: FeedData, page: Page): FeedData => {
  const { getListingsForSearch: litters, getPetListingsForSearch: pets } = data;
  const renewed = {
    ...data,
    getListingsForSearch: renewFeed(litters, page),
    getPetListingsForSearch: renewFeed(pets, page),
  };
  // `makeAnswersRenewer` stores and announces any data that is another object, so a copy without
  // news would tell its subscribers for nothing.
  const isSame = renewed.getListingsForSearch === litters && renewed.getPetListingsForSearch === pets;
  return isSame ? data : renewed;
};
