import { useEffect } from 'react';
import { logger } from '@/services/logger/logger';
import { ChatSkeleton } from '../ChatSkeleton';

const PATIENCE = 3000;

export const StreamChatLoader = () => {
  useEffect(() => {
    const timer = setTimeout(() => {
      const name = 'StreamChatLoaderTimeout';
      logger.recordError(new Error(name), name);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return <ChatSkeleton />;
};
