import { useEffect } from 'react';
import type { ChatClient } from '@/platform/chatClient';
import { customPreUploadMiddleware } from './checkAttachment';

/** Has every message that is written from now on checked by our own rules for files. */
export const useStreamChatUploadMiddleware = (client?: ChatClient) => {
  useEffect(() => {
    client?.setMessageComposerSetupFunction(({ composer }) => {
      composer.attachmentManager.preUploadMiddlewareExecutor.replace([customPreUploadMiddleware(composer)]);
    });
  }, [client]);
};
