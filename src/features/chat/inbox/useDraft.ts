import type { ChatChannel } from '@/platform/chatClient';
import { useStateStore, useTranslationContext } from '@/platform/chatKit';

const selectText = ({ text }: { text: string }) => ({ text });
const selectCount = ({ attachments }: { attachments: readonly unknown[] }) => ({ count: attachments.length });

/** What was begun in a conversation and not sent, in one line. */
export const useDraft = ({ messageComposer }: ChatChannel): string | undefined => {
  const { t } = useTranslationContext();
  const { text } = useStateStore(messageComposer.textComposer.state, selectText);
  const { count } = useStateStore(messageComposer.attachmentManager.state, selectCount);
  return text.trim().replace(/\s+/g, ' ') || (count > 0 ? t('🏙 Attachment...') : undefined);
};
