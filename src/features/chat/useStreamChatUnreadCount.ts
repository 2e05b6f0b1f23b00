import { useEffect, useState } from 'react';
import type { ChatClient, ChatEvent } from '@/platform/chatClient';

const readTotal = ({ me, total_unread_count }: ChatEvent): number | undefined =>
  me?.total_unread_count ?? total_unread_count;

/** How many messages wait for the connected person, as the chat's events tell it. */
export const useStreamChatUnreadCount = ({ client }: { client?: ChatClient }) => {
  const userId = client?.userID;
  const [held, setHeld] = useState<{ userId?: string; count: number }>({ count: 0 });

  useEffect(() => {
    if (!client || !userId) return;
    const take = (count?: number) => {
      if (count !== undefined) setHeld({ userId, count });
    };
    const { user } = client;
    take(user && 'total_unread_count' in user ? user.total_unread_count : undefined);
    const { unsubscribe } = client.on((event) => take(readTotal(event)));
    return unsubscribe;
  }, [client, userId]);

  return { unreadCount: userId && held.userId === userId ? held.count : 0 };
};
