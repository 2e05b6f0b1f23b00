// The chat's ready-made views. Whoever imports this loads all of them.
export * from 'stream-chat-expo';
