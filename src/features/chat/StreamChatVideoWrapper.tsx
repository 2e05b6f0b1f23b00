import type { PropsWithChildren } from 'react';
import { lazyPart } from '@/navigation/lazyPart';
import { useStreamVideoContext } from './calls/useStreamVideoContext';

const StreamChatVideoModal = lazyPart(
  async () => (await import('./calls/StreamChatVideoModal')).StreamChatVideoModal,
  { isFetchedWhenOpened: true },
);

/** Lets a call show over whatever is open, as soon as this person can be called. */
export const StreamChatVideoWrapper = ({ children }: PropsWithChildren) => {
  const { videoClient } = useStreamVideoContext();
  return (
    <>
      {children}
      {videoClient && <StreamChatVideoModal client={videoClient} />}
    </>
  );
};
