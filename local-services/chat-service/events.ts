import { withOrigin } from '../http/ownAddresses';
import { nowIn, type World } from '../world/World';
import { unreadTotals } from './conversations';
import type { ChatConnection, ChatMessage, Conversation } from './records';
import { channelSeenBy, messageView, userView } from './views';

export const send = ({ socket, origin }: ChatConnection, event: object) =>
  socket.send(JSON.stringify(event, (_, value) => withOrigin(value, origin)));

type Event = { type: string; [field: string]: unknown };

/** Tells the members' apps what has happened; each may see it its own way, or not at all. */
export const tell = (
  world: World,
  conversation: Conversation,
  makeEvent: (connection: ChatConnection, isWatching: boolean) => Event | undefined,
) => {
  const { id, members } = conversation;
  const common = {
    created_at: new Date(nowIn(world)).toISOString(),
    cid: `messaging:${id}`,
    channel_id: id,
    channel_type: 'messaging',
  };
  for (const connection of world.chat.connections) {
    if (!members.has(connection.userId)) continue;
    const event = makeEvent(connection, connection.watched.has(id));
    if (event) send(connection, { ...common, ...event });
  }
};

export const tellOfMessage = (world: World, conversation: Conversation, message: ChatMessage) =>
  tell(world, conversation, ({ userId }, isWatching) => {
    if (message.isForAuthorOnly && userId !== message.userId) return undefined;
    return {
      type: isWatching ? 'message.new' : 'notification.message_new',
      created_at: new Date(message.createdAt).toISOString(),
      message: messageView(world, conversation, message, userId),
      user: userView(world, message.userId),
      ...(!isWatching && { channel: channelSeenBy(conversation, userId) }),
      ...unreadTotals(world, userId),
    };
  });

/** The client replaces a channel's data by what it gets here, so it is always whole. */
export const tellOfChannel = (world: World, conversation: Conversation) =>
  tell(world, conversation, ({ userId }, isWatching) =>
    isWatching ? { type: 'channel.updated', channel: channelSeenBy(conversation, userId) } : undefined,
  );
