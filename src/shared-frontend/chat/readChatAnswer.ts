import {
  type Read,
  readFlag,
  readList,
  readMap,
  readNumber,
  readRecord,
  readText,
  readTime,
} from '@/shared-common/readers';
import type { ChatMember, ChatMemberUser, ChatMessage, ChatMessageKind } from './ChannelSnapshot';
import { readChannelData } from './readChannelData';

/** What is only passed on, or asked for nothing but whether it is there. */
const readAny: Read<unknown> = (value) => value ?? undefined;

const readUser = readRecord<ChatMemberUser & { username?: string }>(
  {
    id: readText,
    name: readText,
    username: readText,
    image: readText,
    online: readFlag,
    idVerified: readFlag,
    buyerVasMembership: readAny,
    kycVerified: readFlag,
    isPayByPinEligible: readFlag,
    marketerId: readText,
  },
  ['id'],
);

const readMember = readRecord<ChatMember>({ user: readUser, user_id: readText, shadow_banned: readFlag });

const readPlain: Read<boolean | number | string> = (value) =>
  typeof value === 'boolean' ? value : typeof value === 'number' ? value : readText(value);

type Entry = NonNullable<ChatMessageKind['sorted_metaarray']>[number];
const readEntry = readRecord<Entry>(
  { key: readText, value: (value) => readList(readPlain)(value) ?? readPlain(value) },
  ['key'],
);

const readPixels: Read<number> = (value) => {
  const number = readNumber(value);
  return number !== undefined && number > 0 ? number : undefined;
};

type Film = { url: string; width: string; height: string };
const readFilm = readRecord<Film>({ url: readText, width: readText, height: readText }, [
  'url',
  'width',
  'height',
]);

// What the chat kit draws of each.
type Attachment = Partial<
  Record<
    | 'asset_url'
    | 'author_name'
    | 'fallback'
    | 'image_url'
    | 'mime_type'
    | 'og_scrape_url'
    | 'text'
    | 'thumb_url'
    | 'title'
    | 'title_link'
    | 'type',
    string
  > &
    Record<'duration' | 'file_size' | 'original_height' | 'original_width', number>
> & {
  actions?: { name: string; text: string; value?: string }[];
  giphy?: { fixed_height: Film };
  waveform_data?: number[];
};
const readAttachment = readRecord<Attachment>({
  asset_url: readText,
  author_name: readText,
  fallback: readText,
  image_url: readText,
  mime_type: readText,
  og_scrape_url: readText,
  text: readText,
  thumb_url: readText,
  title: readText,
  title_link: readText,
  type: readText,
  duration: readNumber,
  file_size: readNumber,
  original_height: readPixels,
  original_width: readPixels,
  actions: readList(
    readRecord<{ name: string; text: string; value?: string }>(
      { name: readText, text: readText, value: readText },
      ['name', 'text'],
    ),
  ),
  giphy: readRecord<{ fixed_height: Film }>({ fixed_height: readFilm }, ['fixed_height']),
  waveform_data: readList(readNumber),
});

type Reaction = { type: string; user?: ChatMemberUser; user_id?: string; created_at?: Date | string };
const readReaction = readRecord<Reaction>(
  { type: readText, user: readUser, user_id: readText, created_at: readTime },
  ['type'],
);

type ReactionGroup = {
  count: number;
  first_reaction_at?: Date | string;
  last_reaction_at?: Date | string;
};
const readReactionGroup = readRecord<ReactionGroup>(
  { count: readNumber, first_reaction_at: readTime, last_reaction_at: readTime },
  ['count'],
);

type Message = ChatMessage &
  Partial<
    Record<'deleted_at' | 'message_text_updated_at' | 'pinned_at' | 'updated_at', Date | string> &
      Record<'cid' | 'command' | 'parent_id' | 'quoted_message_id', string>
  > & {
    i18n?: Record<string, string>;
    latest_reactions?: Reaction[];
    mentioned_users?: ChatMemberUser[];
    own_reactions?: Reaction[];
    pinned_by?: ChatMemberUser;
    quoted_message?: Message;
    reaction_groups?: Record<string, ReactionGroup>;
    reply_count?: number;
    thread_participants?: ChatMemberUser[];
  };
const readMessage: Read<Message> = readRecord<Message>(
  {
    id: readText,
    type: readText,
    text: readText,
    status: readText,
    user: readUser,
    attachments: readList(readAttachment),
    custom_type: readText,
    sorted_metaarray: readList(readEntry),
    cid: readText,
    command: readText,
    parent_id: readText,
    created_at: readTime,
    deleted_at: readTime,
    message_text_updated_at: readTime,
    pinned_at: readTime,
    updated_at: readTime,
    i18n: readMap(readText),
    latest_reactions: readList(readReaction),
    own_reactions: readList(readReaction),
    reaction_groups: readMap(readReactionGroup),
    mentioned_users: readList(readUser),
    pinned_by: readUser,
    quoted_message: (value) => readMessage(value),
    quoted_message_id: readText,
    reply_count: readNumber,
    thread_participants: readList(readUser),
  },
  ['id'],
);

type Progress = { user: ChatMemberUser; last_read?: Date | string; last_read_message_id?: string };

/** What an answer or an event of the chat service may hold, at whatever depth. */
type ChatAnswer = {
  channel?: object;
  channels?: ChatAnswer[];
  me?: ChatMemberUser;
  member?: ChatMember;
  members?: ChatMember[];
  membership?: ChatMember;
  message?: Message;
  messages?: Message[];
  pinned_messages?: Message[];
  reaction?: Reaction;
  reactions?: Reaction[];
  read?: Progress[];
  results?: ChatAnswer[];
  user?: ChatMemberUser;
};

/**
 * Other people's apps may write anything into their messages, conversations and own records, and one value of another
 * kind would end this app. All that the chat service sends passes here, so that nobody else has to check.
 */
export const readChatAnswer: Read<ChatAnswer> = readRecord<ChatAnswer>({
  channel: readChannelData,
  channels: (value) => readList(readChatAnswer)(value),
  me: readUser,
  member: readMember,
  members: readList(readMember),
  membership: readMember,
  message: readMessage,
  messages: readList(readMessage),
  pinned_messages: readList(readMessage),
  reaction: readReaction,
  reactions: readList(readReaction),
  read: readList(
    readRecord<Progress>({ user: readUser, last_read: readTime, last_read_message_id: readText }, ['user']),
  ),
  results: (value) => readList(readChatAnswer)(value),
  user: readUser,
});
