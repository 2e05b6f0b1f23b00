import type { ChatChannel } from '@/platform/chatClient';
import { findOutcome } from '@/services/lost-answers/findOutcome';
import { redrawConversation } from '../redrawConversation';

type Message = Parameters<ChatChannel['sendMessage']>[0];
type Options = Parameters<ChatChannel['sendMessage']>[1];
type Sent = Awaited<ReturnType<ChatChannel['sendMessage']>>;

/**
 * Sends a message, also one that was sent before. After a failure it is looked for: only the answer may have been lost,
 * and the service takes no message a second time.
 */
export const sendMessage = async (
  channel: ChatChannel,
  message: Message,
  options?: Options,
): Promise<Sent> => {
  const client = channel.getClient();
  const { id = '' } = message;
  const redraw = () => redrawConversation(client, channel.cid);
  /** The service tells of it by itself, or when a new connection asks for what has happened. */
  const getArrived = () => {
    const held = channel.state.findMessage(id);
    return held?.status === 'received' ? held : undefined;
  };
  const early = getArrived();
  if (early) {
    // The kit takes one that is sent again for one that has arrived.
    channel.state.addMessageSorted({ ...early, status: 'sending' }, true);
    redraw();
  }
  const find = async () => {
    const search = async () => (await client.getMessage(id).catch(() => undefined))?.message;
    const found = getArrived() ?? (await search()) ?? getArrived();
    // The kit takes a message of its own as well, which differs by the type of its dates.
    return found && { message: found as Sent['message'], duration: '' };
  };
  return findOutcome(() => channel.sendMessage(message, options), find).finally(() => {
    // The kit notes the end next, and tells only the view from which it was sent: that may have been left meanwhile.
    setTimeout(redraw);
  });
};
