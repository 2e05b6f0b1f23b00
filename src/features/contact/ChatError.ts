/** A conversation, or the connection to the chat, that isn't to be had. */
export class ChatError extends Error {
  override readonly name = 'ChatError';
}
