import { getListingNavigateScreenByFlag } from '@/features/listing-tile/listingNavigate';
import { LISTINGS_ROUTE, MY_ACCOUNT_ROUTE, STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import type { makePageRouting } from '@/shared-common/urls/clientRouting';
import { extractIdFromUserSlug } from '@/shared-common/urls/userHandle';

type PageRouting = ReturnType<typeof makePageRouting>;

export type LinkedPage =
  | {
      kind: 'screen';
      tab: (typeof TAB_ROUTE)[keyof typeof TAB_ROUTE];
      screen: string;
      params?: object;
    }
  | { kind: 'confirmEmail'; token: string }
  | { kind: 'myAdverts' }
  | { kind: 'createNewListing' };

/** A page of the site, with what stands in the hole of its address, and where it leads in the app. */
type Row = [template: string, makeTarget: (value: string) => LinkedPage];

const listingsScreen = (screen: string, params: object): LinkedPage => ({
  kind: 'screen',
  tab: TAB_ROUTE.Listings,
  screen,
  params,
});
const accountScreen = (screen: string) => (): LinkedPage => ({
  kind: 'screen',
  tab: TAB_ROUTE.MyAccount,
  screen,
});
const openUser = (slug: string) =>
  listingsScreen(LISTINGS_ROUTE.User, { userId: extractIdFromUserSlug(slug) });

const makeRows = (routing: PageRouting, isPetListingSearchEnabled: boolean): Row[] => [
  [routing.petDetails(), (slug) => listingsScreen(LISTINGS_ROUTE.PetListingDetails, { slug })],
  [
    routing.listingDetails(),
    (slug) => listingsScreen(getListingNavigateScreenByFlag(isPetListingSearchEnabled), { slug }),
  ],
  [`${routing.userBase}[slug]`, openUser],
  ...(routing.breederBase ? [[`${routing.breederBase}[slug]`, openUser] satisfies Row] : []),
  [
    routing.chat(),
    () => ({ kind: 'screen', tab: TAB_ROUTE.StreamChat, screen: STREAM_CHAT_ROUTE.StreamChatChannelList }),
  ],
  // The letters name this page in English on every site.
  ['/signup/confirm-email/[token]/', (token) => ({ kind: 'confirmEmail', token })],
  [routing.settings, accountScreen(MY_ACCOUNT_ROUTE.MyAccountMain)],
  [routing.myProfile, accountScreen(MY_ACCOUNT_ROUTE.MyProfile)],
  [routing.myAdverts, () => ({ kind: 'myAdverts' })],
  [routing.myFavoriteAdverts, accountScreen(MY_ACCOUNT_ROUTE.FavoriteListings)],
  [routing.mySavedSearches, accountScreen(MY_ACCOUNT_ROUTE.SavedSearches)],
  [routing.createNewListing(), () => ({ kind: 'createNewListing' })],
];

const toSegments = (path: string) => path.split('/').filter(Boolean);

/** What a path has in the hole of a template, or nothing when it is another page's. It may go on after it. */
const readHole = (template: string, path: string[]): string | undefined => {
  let value = '';
  for (const [index, segment] of toSegments(template).entries()) {
    const given = path[index];
    if (!given) return undefined;
    if (segment.startsWith('[')) value = given;
    else if (segment !== given) return undefined;
  }
  return value;
};

/** Where the path of a link leads: to the first page that it fits. */
export const findLinkedPage = (
  path: string,
  routing: PageRouting,
  isPetListingSearchEnabled: boolean,
): LinkedPage | undefined => {
  const segments = toSegments(path);
  for (const [template, makeTarget] of makeRows(routing, isPetListingSearchEnabled)) {
    const value = readHole(template, segments);
    if (value !== undefined) return makeTarget(value);
  }
  return undefined;
};
