import { lazyPart } from '@/navigation/lazyPart';
import { StreamChatLoader } from './session/StreamChatLoader';

/** The chat's ready-made views, which are large: whoever never opens the chat doesn't fetch them. */
export const ChatKitPart = lazyPart(async () => (await import('./kit/ChatKitStack')).ChatKitStack, {
  isFetchedWhenOpened: true,
  fallback: <StreamChatLoader />,
});
