import { Config } from '@/config/Config';
import { makePageRouting, type RouteWords } from '@/shared-common/urls/clientRouting';
import { routes as kestova } from '@/sites/kestova/routes';
import { routes as olvane } from '@/sites/olvane/routes';
import { routes as quarvit } from '@/sites/quarvit/routes';
import { routes as zelmora } from '@/sites/zelmora/routes';
import { getOpenAppLink } from './carried/getOpenAppLink';
import { getPath } from './linkAddresses';
import { findLinkedPage } from './linkedPages';

const web = `https://${Config.APP_LINK_URL}`;
const id = '0b9d2c4e-1f7a-4a53-9d0e-5f6a7b8c9d0e';

test.each([
  ['a web link', `${web}/classifieds/calm-beagle/?ostrell_source=share`, 'classifieds/calm-beagle'],
  ['one with a fragment', `${web}/account/settings/#top`, 'account/settings'],
  ['a link of the app itself', getOpenAppLink('account/saved-searches/'), 'account/saved-searches'],
  ['the bare site', `${web}/`, ''],
  ['another site', 'https://elsewhere.example/chat/', 'https://elsewhere.example/chat'],
])('the path of %s', (_name, link, path) => expect(getPath(link)).toBe(path));

const sites: Record<string, RouteWords> = {
  Brindlewick: {},
  Olvane: olvane,
  Kestova: kestova,
  Quarvit: quarvit,
  Zelmora: zelmora,
};
const listing = (screen: string, slug: string) => ({ tab: 'Listings', screen, params: { slug } });
const user = { tab: 'Listings', screen: 'User', params: { userId: id } };
const account = (screen: string) => ({ tab: 'MyAccount', screen });
const chat = { tab: 'StreamChat', screen: 'StreamChatChannelList' };

test.each<[string, string, object | undefined]>([
  ['Brindlewick', 'classifieds/calm-beagle', listing('ListingDetails', 'calm-beagle')],
  ['Brindlewick', 'classifieds/chat-loving-cat', listing('ListingDetails', 'chat-loving-cat')],
  ['Brindlewick', 'classifieds/calm-beagle/photos', listing('ListingDetails', 'calm-beagle')],
  ['Brindlewick', 'classifieds', undefined],
  ['Brindlewick', 'classifieds/pets/biscuit', listing('PetListingDetails', 'biscuit')],
  ['Brindlewick', `user/hazel-c-${id}`, user],
  ['Brindlewick', `breeder/hazel-combe-kennels-${id}`, user],
  ['Brindlewick', 'chat', chat],
  ['Brindlewick', 'signup/confirm-email/t-1', { kind: 'confirmEmail', token: 't-1' }],
  ['Brindlewick', 'signup/confirm-email', undefined],
  ['Brindlewick', 'account/settings', account('MyAccountMain')],
  ['Brindlewick', 'account/my-profile', account('MyProfile')],
  ['Brindlewick', 'account/my-adverts', { kind: 'myAdverts' }],
  ['Brindlewick', 'account/favorite-adverts', account('FavoriteListings')],
  ['Brindlewick', 'account/saved-searches', account('SavedSearches')],
  ['Brindlewick', 'create-new-listing', { kind: 'createNewListing' }],
  ['Brindlewick', 'account', undefined],
  ['Brindlewick', 'my/account/settings', undefined],
  ['Brindlewick', '', undefined],
  ['Olvane', 'annonser/lugn-hast', listing('ListingDetails', 'lugn-hast')],
  ['Olvane', 'annonser/hastar/bella', listing('PetListingDetails', 'bella')],
  ['Olvane', `anvandare/hazel-${id}`, user],
  ['Olvane', `breeder/hazel-${id}`, undefined],
  ['Olvane', 'mitt-konto/mina-annonser', { kind: 'myAdverts' }],
  ['Olvane', 'mitt-konto/favoritannonser', account('FavoriteListings')],
  ['Olvane', 'signup/confirm-email/t-1', { kind: 'confirmEmail', token: 't-1' }],
  ['Kestova', 'account/favoriete-advertenties', account('FavoriteListings')],
  ['Kestova', `fokker/hazel-${id}`, user],
  ['Quarvit', 'cuenta/mis-anuncios', { kind: 'myAdverts' }],
  ['Quarvit', 'anuncios/mascotas/bella', listing('PetListingDetails', 'bella')],
  ['Zelmora', 'account/annunci', { kind: 'myAdverts' }],
  ['Zelmora', 'account/ricerche', account('SavedSearches')],
])('on %s "%s" leads to one place', (site, path, expected) => {
  const target = findLinkedPage(path, makePageRouting(sites[site] ?? {}), false);
  if (expected) expect(target).toMatchObject(expected);
  else expect(target).toBeUndefined();
});

test('a classic address opens the kind of listing that the search shows', () => {
  const target = findLinkedPage('classifieds/calm-beagle', makePageRouting({}), true);
  expect(target).toMatchObject(listing('PetListingDetails', 'calm-beagle'));
});
