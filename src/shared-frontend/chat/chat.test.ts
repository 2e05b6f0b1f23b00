import { enGB } from 'date-fns/locale/en-GB';
import { Config } from '@/config/Config';
import type { ChatMessage } from './ChannelSnapshot';
import { hasSellerRegularMessages } from './carried/hasSellerRegularMessages';
import { getChannelMember, isBlockedUser, isFirstSellerMessage } from './channelMembers';
import { getChannelPets, hasMultiplePetsInListing, hasOngoingNegotiation } from './channelSubject';
import { getLastMessageDeliveryStatus } from './deliveryStatus';
import { formatLastMessageAt } from './formatLastMessageAt';
import { formatLatestMessage } from './formatLatestMessage';
import { isTrustedDomain } from './isTrustedDomain';
import { splitLinks } from './splitLinks';

const translate = (key: string, values?: Record<string, unknown>) =>
  [key.replace('chat:', '').replace('adminMessage.', ''), ...Object.values(values ?? {})].join(' ');

const messageOf = (custom_type?: string, meta: Record<string, number | string> = {}) => ({
  custom_type,
  sorted_metaarray: Object.entries(meta).map(([key, value]) => ({ key, value })),
});

test.each([
  ['ordinary', undefined, {}, 'Hello'],
  ['of no known kind', 'Announcement', {}, 'Hello'],
  ['buyer application', 'BuyerApplicationSubmitted', {}, 'applicationPreview'],
  ['a pet is chosen', 'PetContextSet', { PetName: 'Bella' }, 'petContextSetPreview Bella'],
  ['a nameless pet is chosen', 'PetContextSet', {}, 'petContextSetPreviewWithoutName'],
  [
    'first several pets',
    'PetContextChanged',
    { NumberOfPets: 3 },
    'petContextChangedSingleToMultiplePreview',
  ],
  [
    'several pets to one',
    'PetContextChanged',
    { NumberOfPets: 1, PreviousNumberOfPets: '2' },
    'petContextChangedLitterToSinglePreview',
  ],
  [
    'several pets to others',
    'PetContextChanged',
    { NumberOfPets: 2, PreviousNumberOfPets: 3 },
    'petContextChangedLitterToMultiplePreview',
  ],
  ['one pet to another', 'PetContextChanged', {}, 'petContextChangedSingleToSinglePreview'],
  ['spoken', 'CallConducted', { callType: 'audio_call' }, 'audio.callConductedPreview'],
  ['missed with picture', 'CallMissed', { callType: 'default' }, 'video.callMissedPreview'],
  ['payment', 'DepositPaymentConfirmed', {}, 'negotiationPreview'],
  ['viewing', 'ViewingRequestDeclined', {}, 'viewingRequestPreview'],
])('preview of a message: %s', (_name, type, meta, expected) => {
  expect(formatLatestMessage(messageOf(type, meta), 'Hello', translate).message).toBe(expected);
});

const members = { buyer: { user: { id: 'buyer' } }, seller: { user: { id: 'seller' }, shadow_banned: true } };

test.each([
  ['no message', undefined, undefined, undefined],
  ['without a state', { id: '7' }, undefined, 'Sent'],
  ['on its way', { id: '7', status: 'sending' }, undefined, undefined],
  ['received, nothing read yet', { id: '7', status: 'received' }, undefined, 'Delivered'],
  ['an older one read', { id: '7', status: 'received' }, '6', 'Delivered'],
  ['read', { id: '7', status: 'received' }, '7', 'Read'],
])('delivery status: %s', (_name, message, last_read_message_id, expected) => {
  const read = { seller: { last_read_message_id } };
  expect(getLastMessageDeliveryStatus({ state: { read } }, message, members.seller)).toBe(expected);
});

describe('the time of the last message', () => {
  test.each([
    [undefined, undefined],
    ['unreadable', undefined],
    ['2026-03-10T14:05:00Z', '02:05 PM'],
    ['2026-03-09T18:05:00Z', '06:05 PM'],
    ['2026-03-09T08:05:00Z', 'yesterday'],
    ['2026-03-01T08:05:00Z', '01/03/2026'],
  ])('%s is written as %s', (time, expected) => {
    const site = { dateFormat: 'dd/MM/yyyy', dateLocale: enGB };
    expect(formatLastMessageAt(time, translate, site, Date.parse('2026-03-10T14:05:00Z'))).toBe(expected);
  });
});

test.each([
  ['https://brindlewick.example/pets', true],
  ['https://WWW.Kestova.example', true],
  ['http://support.olvane.example', true],
  ['https://shop.kestova.example', false],
  ['https://kestova.example.evil.test', false],
  ['https://kestova.example@evil.test', false],
  ['intent://www.google.com/#Intent;scheme=app;end', false],
  ['www.google.com', false],
  ['https://pets.test/terms', true],
  ['https://www.pets.test/terms', true],
  ['https://shop.pets.test', false],
])('%s is trusted: %s', (url, expected) => {
  jest.replaceProperty(Config, 'SITE_URL', 'https://www.pets.test/');
  expect(isTrustedDomain(url)).toBe(expected);
});

test.each([
  ['5*4*3 metres, #1 _choice_\n\n  > 5 months', [], []],
  ['at www.a.com/x, or b.com.', ['www.a.com/x', 'b.com'], ['http://www.a.com/x', 'http://b.com']],
  ['https://a.com/x is a.com', ['https://a.com/x', 'a.com'], ['https://a.com/x', 'http://a.com']],
  ['[our shop](https://evil.com/a)', ['https://evil.com/a'], ['https://evil.com/a']],
  ['ann@a.com', ['ann@a.com'], ['mailto:ann@a.com']],
])('links in "%s"', (text, words, addresses) => {
  const pieces = splitLinks(text);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
  const links = pieces.filter(({ address }) => address);
  expect(links.map((piece) => piece.text)).toEqual(words);
  expect(links.map(({ address }) => address)).toEqual(addresses);
});

const listing = { id: '1', slug: 'a', title: 'A', userId: 'seller' };
const talk = (...messages: [userId: string, type: string][]) => ({
  data: { listing },
  state: { members, messages: messages.map(([id, type]): ChatMessage => ({ id: type, type, user: { id } })) },
});

test.each([
  ['nobody has written', talk(), false, true],
  ['only the buyer has', talk(['buyer', 'regular']), false, true],
  ['the seller took it back', talk(['seller', 'deleted']), false, true],
  ['the seller has done something', talk(['seller', 'system']), false, false],
  ['the seller has answered', talk(['seller', 'regular']), true, false],
])('first words: %s', (_name, channel, hasAnswered, isFirst) => {
  expect(hasSellerRegularMessages(channel)).toBe(hasAnswered);
  expect(isFirstSellerMessage(channel, { userID: 'seller' })).toBe(isFirst);
  expect(isFirstSellerMessage(channel, { userID: 'buyer' })).toBe(false);
});

test('the other one of the two, who may be blocked', () => {
  const other = getChannelMember(talk(), { userID: 'buyer' });
  expect(other).toBe(members.seller);
  expect(isBlockedUser(talk(), other)).toBe(true);
  expect(isBlockedUser(talk(), members.buyer)).toBe(false);
  expect(isBlockedUser({}, undefined)).toBe(false);
});

test('what the conversation is about', () => {
  const [bella, max] = [{ id: 'bella' }, { id: 'max' }];
  expect(getChannelPets({ pet: bella, pets: [max] })).toEqual([max]);
  expect(getChannelPets({ pet: bella, pets: [] })).toEqual([bella]);
  expect(getChannelPets()).toEqual([]);
  expect(hasMultiplePetsInListing({ numberOfFemales: 2 })).toBe(false);
  expect(hasMultiplePetsInListing({ numberOfFemales: 2, numberOfMales: 0 })).toBe(true);
});

test.each([
  ['none', undefined, false],
  ['not begun', { details: { status: 'Requested' } }, false],
  ['without a status', { startedAt: '2026-03-01' }, false],
  ['asked for', { startedAt: '2026-03-01', details: { status: 'Requested' } }, true],
  ['paid back', { startedAt: '2026-03-01', details: { status: 'Refunded' } }, false],
] as const)('ongoing negotiation: %s', (_name, negotiation, expected) => {
  expect(hasOngoingNegotiation({ data: { negotiation } })).toBe(expected);
});
