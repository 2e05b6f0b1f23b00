import type { ChatChannel } from '@/platform/chatClient';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { belongsToList, selectConversations } from './belongsToList';
import { getLastLine } from './getLastLine';

const buyer = { user: { id: 'buyer' } };
const own: ChatMessage = { id: '1', text: 'Hello', status: 'received', user: { id: 'me' } };
const makeSnapshot = (messages: ChatMessage[], unreadCount = 0): ChannelSnapshot => ({
  cid: 'messaging:1',
  state: { members: { buyer, me: { user: { id: 'me' } } }, messages, lastMessage: messages.at(-1), read: {} },
  unreadCount,
});

type Row = { draft?: string; unreadCount?: number };
type Case = [name: string, messages: ChatMessage[], row: Row, expected: unknown[]];
test.each<Case>([
  ['one’s own message with its ticks', [own], {}, ['Hello', 'Delivered', false]],
  ['the other’s without', [{ ...own, user: { id: 'buyer' } }], {}, ['Hello', undefined, false]],
  ['a picture', [{ ...own, text: '', attachments: [{}] }], {}, ['Attachment', 'Delivered', false]],
  ['several lines', [{ ...own, text: 'Hello\n\nthere' }], {}, ['Hello there', 'Delivered', false]],
  ['a draft is never sent', [own], { draft: 'Yes' }, ['Yes', undefined, true]],
  [
    'what came meanwhile before a draft',
    [own],
    { draft: 'Yes', unreadCount: 1 },
    ['Hello', 'Delivered', false],
  ],
  ['one that couldn’t be sent', [{ ...own, status: 'failed' }], {}, ['Hello', undefined, false, true]],
  ['a deleted one', [own, { id: '2', type: 'deleted', user: { id: 'me' } }], {}, ['Gone', undefined, false]],
  ['nothing', [], {}, ['', undefined, false]],
])('a conversation’s last line: %s', (_name, messages, { unreadCount, ...texts }, expected) => {
  const line = getLastLine(
    makeSnapshot(messages, unreadCount),
    { userID: 'me' },
    { attachment: 'Attachment', deleted: 'Gone', ...texts },
    String,
  );
  const [text, status, isDraft, isUnsent = false] = expected;
  expect(line).toMatchObject({ text, isDraft, isUnsent });
  expect(line.status).toBe(status);
});

type Talk = { hasMessages?: boolean; unsentAt?: number; unread?: number; negotiation?: object; at?: number };
const makeChannel = ({ hasMessages = true, unsentAt, unread = 0, negotiation, at = 0 }: Talk) =>
  // What is asked of a channel here.
  ({
    id: 'one',
    data: { negotiation },
    state: {
      last_message_at: hasMessages ? new Date(at) : null,
      latestMessages: unsentAt ? [{ status: 'failed', created_at: new Date(unsentAt) }] : [],
    },
    countUnread: () => unread,
  }) as unknown as ChatChannel;

const unreadOnly = { showUnreadOnly: true };
const unsent = { hasMessages: false, unsentAt: 2 };
const payments = { showUnreadOnly: false, activeTab: StreamChatChannelTab.Payments };
test.each([
  ['any in which something was said', {}, { showUnreadOnly: false }, true],
  ['one without a word', { hasMessages: false }, { showUnreadOnly: false }, false],
  ['the same while it is open', { hasMessages: false }, { showUnreadOnly: false, openId: 'one' }, true],
  ['one whose first message couldn’t be sent', unsent, { showUnreadOnly: false }, true],
  ['the same, among the unread', unsent, { ...unreadOnly, openId: 'one' }, false],
  ['read, among the unread', {}, unreadOnly, false],
  ['unread', { unread: 1 }, unreadOnly, true],
  ['just read there', {}, { ...unreadOnly, openId: 'one' }, true],
  ['without a payment, among payments', { unread: 1 }, { ...payments, openId: 'one' }, false],
  ['with one', { negotiation: {} }, payments, true],
])('a conversation belongs to a list: %s', (_name, talk, list, expected) => {
  expect(belongsToList(makeChannel(talk), list)).toBe(expected);
});

test('what was just read keeps its place among the unread when the server’s next answer leaves it out', () => {
  const [newer, justRead, older] = [
    makeChannel({ unread: 1, at: 3 }),
    makeChannel({ at: 2 }),
    makeChannel({ unread: 1, at: 1 }),
  ];
  const list = { ...unreadOnly, openId: 'one', kept: [justRead] };
  expect(selectConversations([newer, older], list)).toEqual([newer, justRead, older]);
  expect(selectConversations([newer], list)).toEqual([newer, justRead]);
  expect(selectConversations([newer, justRead], list)).toHaveLength(2);
  expect(selectConversations([newer], { ...list, ...payments })).toEqual([]);
});

test('a first message that couldn’t be sent stands where it would if it had been', () => {
  const [newer, unheard, older] = [makeChannel({ at: 3 }), makeChannel(unsent), makeChannel({ at: 1 })];
  const list = { showUnreadOnly: false, kept: [unheard] };
  expect(selectConversations([newer, older], list)).toEqual([newer, unheard, older]);
  expect(selectConversations([newer, older, unheard], list)).toEqual([newer, unheard, older]);
});
