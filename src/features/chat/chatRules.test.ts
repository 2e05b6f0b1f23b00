import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { customPreUploadMiddleware } from './attachments/checkAttachment';
import { getMessageStatus } from './conversation/getMessageStatus';
import { hasVisibleNews } from './conversation/hasVisibleNews';
import { isAttachmentEqualHandler } from './conversation/isAttachmentEqualHandler';
import { getChannelPreviewData } from './inbox/getChannelPreviewData';
import { StreamChatTracking } from './sending/contactEvents';
import { getDayOpened } from './system-messages/getDayOpened';

const listing = { id: 'l1', slug: 'pups', title: 'Pups', userId: 'seller', price: { value: 90_000 } };
const members = {
  buyer: { user: { id: 'buyer', name: 'Ann', buyerVasMembership: true, idVerified: true } },
  seller: { user: { id: 'seller', name: 'Oak Kennels', idVerified: true } },
};
const makeChannel = (
  data: ChannelSnapshot['data'],
  messages: ChatMessage[] = [],
  last_message_at?: Date,
): ChannelSnapshot => ({
  cid: 'messaging:1',
  data,
  state: { members, messages, read: {}, last_message_at },
  unreadCount: 0,
});

test.each([
  ['the buyer sees the advert', 'buyer', listing, ['Pups', 'Oak Kennels', false, true]],
  ['the seller sees the buyer', 'seller', listing, ['Ann', 'Pups', true, false]],
  ['without an advert one sees the other', 'buyer', undefined, ['Oak Kennels', undefined, false, true]],
])('a row of the inbox: %s', (_name, userID, about, expected) => {
  const preview = getChannelPreviewData(makeChannel({ name: 'Pups', listing: about }), { userID });
  expect([preview.title, preview.subtitle, preview.isPremiumVisible, preview.isIDVBadgeVisible]).toEqual(
    expected,
  );
});

const own = { isMyMessage: true, isLastReceived: true, status: 'received', readBy: 1 };
test.each([
  ['of the other one', { ...own, isMyMessage: false }, undefined],
  ['read', { ...own, readBy: 2 }, 'Read'],
  ['read in a thread', { ...own, readBy: 2, threadList: true }, undefined],
  ['arrived', own, 'Delivered'],
  ['arrived before another', { ...own, isLastReceived: false }, undefined],
  ['on its way', { ...own, status: 'sending' }, 'Sending'],
  ['refused', { ...own, type: 'error' }, undefined],
  ['never sent, while the other one reads on', { ...own, status: 'failed', readBy: 2 }, undefined],
  ['on its way, while the other one reads on', { ...own, status: 'sending', readBy: 2 }, 'Sending'],
])('status under a message: %s', (_name, message, expected) => {
  expect(getMessageStatus(message)).toBe(expected);
});

test('a film is drawn anew when its preview comes, a picture not for another title', () => {
  const film = { type: 'video', asset_url: 'a.mp4', title: 'a' };
  expect(isAttachmentEqualHandler(film, { ...film, thumb_url: 'a.jpg' })).toBe(false);
  const picture = { type: 'image', image_url: 'a.jpg', title: 'a' };
  expect(isAttachmentEqualHandler(picture, { ...picture, title: 'b' })).toBe(true);
});

const introduction = { id: '1', type: 'system', custom_type: 'PetContextSet' };
test.each([
  ['nothing said yet', makeChannel({ customType: 'Listing', listing }), 90_000],
  [
    'a hidden price',
    makeChannel({ customType: 'Listing', listing: { ...listing, hidePrice: true } }),
    undefined,
  ],
  [
    'only the introduction',
    makeChannel({ customType: 'Listing', listing }, [introduction], new Date()),
    90_000,
  ],
])('a first message counts as a contact: %s', (_name, channel, price) => {
  const user = { id: 'buyer', email: 'ann@demo.example' };
  const contact = StreamChatTracking.trackFirstMessage(channel, user, (key) => key);
  expect(contact).toMatchObject({ event: 'Chat_Listing', adv_id: 'l1', adv_price: price, user_id: 'buyer' });
});

test.each([
  ['a conversation that goes on', makeChannel({ customType: 'Listing', listing }, [], new Date())],
  ['one with the marketplace', makeChannel({ customType: 'Official' })],
])('no contact: %s', (_name, channel) => {
  expect(StreamChatTracking.trackFirstMessage(channel, { id: 'buyer', email: '' }, (key) => key)).toBeNull();
});

test.each([
  [undefined, 'blocked'],
  [0, 'blocked'],
  ['1073741824', 'pending'],
  [1073741825, 'blocked'],
])('a file of %s bytes is %s', async (file_size, expected) => {
  const { prepare } = customPreUploadMiddleware({ attachmentManager: {} } as never).handlers;
  let state: unknown;
  const next = async (passedOn: unknown) => {
    state = passedOn;
  };
  // The kit's own record of a step, of which the check reads these members.
  await prepare?.({ state: { attachment: { file_size, localMetadata: {} } }, next } as never);
  expect(state).toMatchObject({ attachment: { localMetadata: { uploadState: expected } } });
});

const lastRead = new Date('2026-05-01T10:00:00Z');
const written = { id: 'm', created_at: '2026-05-01T10:05:00Z', user: { id: 'seller' } };
test.each([
  ['a message', 'buyer', written, true],
  ['one that was read', 'buyer', { ...written, created_at: lastRead }, false],
  ['one of their own', 'seller', written, false],
  [
    'a status for the seller',
    'seller',
    { ...written, user: null, custom_type: 'KycVerificationPassed' },
    true,
  ],
  [
    'the same for the buyer',
    'buyer',
    { ...written, user: null, custom_type: 'KycVerificationPassed' },
    false,
  ],
  ['a request', 'seller', { ...written, user: null, custom_type: 'Requested' }, true],
])('news since the last visit: %s, seen by the %s', (_name, userId, message, isNews) => {
  expect(hasVisibleNews(makeChannel({ listing }, [message]), { lastRead, userId })).toBe(isNews);
});

const [evening, morning, noon] = [
  { id: 'evening', created_at: new Date(2026, 4, 1, 20) },
  { id: 'morning', created_at: new Date(2026, 4, 2, 8), custom_type: 'Requested' },
  { id: 'noon', created_at: new Date(2026, 4, 2, 12) },
];
const hidden = { ...morning, custom_type: 'KycVerificationPassed' };
test.each([
  ['the first card of a day', morning, [evening, morning, noon], morning.created_at],
  ['the first message of all', morning, [morning], morning.created_at],
  ['a later one', noon, [morning, noon], undefined],
  ['one that draws nothing, above others', hidden, [evening, hidden, noon], morning.created_at],
  ['one that draws nothing, alone on its day', hidden, [evening, hidden], undefined],
])('the date above a card: %s', (_name, message, messages, expected) => {
  expect(getDayOpened(message, makeChannel({ listing }, messages), 'buyer')).toEqual(expected);
});
