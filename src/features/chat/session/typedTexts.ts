import type { ChatClient } from '@/platform/chatClient';

let typed: { userId?: string; texts: Map<string, string> } = { texts: new Map() };

/** A connection takes the texts along that were typed in its conversations, so they are noted before its end. */
export const rememberTypedTexts = ({ userID, activeChannels }: ChatClient) => {
  if (!userID) return;
  const earlier = typed.userId === userID ? typed.texts : [];
  typed = { userId: userID, texts: new Map(earlier) };
  for (const [cid, { messageComposer }] of Object.entries(activeChannels)) {
    const { text } = messageComposer.textComposer;
    if (text) typed.texts.set(cid, text);
  }
};

export const hasRememberedTexts = ({ userID }: ChatClient) => typed.userId === userID && typed.texts.size > 0;

/** Whoever connects again finds in each conversation what they had typed there. */
export const restoreTypedTexts = (client: ChatClient) =>
  client.on('channels.queried', async ({ queriedChannels }) => {
    if (typed.userId !== client.userID) return;
    // The event comes right before the client has its channels.
    await Promise.resolve();
    for (const { channel } of queriedChannels?.channels ?? []) {
      const text = typed.texts.get(channel.cid);
      const composer = client.activeChannels[channel.cid]?.messageComposer.textComposer;
      if (!text || !composer) continue;
      typed.texts.delete(channel.cid);
      if (!composer.text) composer.setText(text);
    }
  });
