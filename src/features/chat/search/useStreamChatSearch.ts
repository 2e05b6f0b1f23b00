import { useEffect, useEffectEvent, useState } from 'react';
import type { ChatChannel, ChatClient } from '@/platform/chatClient';
import { findChannels } from './findChannels';

const PAUSE = 300;

type Options = { client: ChatClient; searchQuery: string; onError?: (error: Error) => void };
type Found = { channels: ChatChannel[]; query: string; failure?: unknown };

/** Searches once typing has paused. Only the newest query has a say. */
export const useStreamChatSearch = ({ client, searchQuery, onError }: Options) => {
  const userId = client.userID;
  const hasQuery = Boolean(searchQuery.trim());
  const [found, setFound] = useState<Found>({ channels: [], query: '' });
  const [attempt, setAttempt] = useState(0);
  const key = `${userId} ${attempt} ${searchQuery}`;
  const fail = useEffectEvent((failure: unknown) => {
    if (failure instanceof Error && failure.name !== 'AbortError') onError?.(failure);
    // What was found before stays.
    setFound(({ channels }) => ({ channels, query: key, failure }));
  });

  useEffect(() => {
    if (!hasQuery) return;
    let isWanted = true;
    const search = async () => {
      try {
        const channels = await findChannels(client, searchQuery);
        if (isWanted) setFound({ channels, query: key });
      } catch (error) {
        if (isWanted) fail(error);
      }
    };
    const timer = setTimeout(search, PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [client, searchQuery, hasQuery, key]);

  return {
    channels: hasQuery ? found.channels : [],
    isLoading: hasQuery && found.query !== key,
    failure: hasQuery ? found.failure : undefined,
    retry: () => setAttempt((number) => number + 1),
  };
};
