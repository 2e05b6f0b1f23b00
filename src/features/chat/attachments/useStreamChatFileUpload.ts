import { makeFastlyImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { FileLike, FileReference } from '@/platform/chatClient';
import { logger } from '@/services/logger/logger';
import { MediaUploadError } from '@/services/uploads/MediaUploadError';
import { useFileUpload } from '@/services/uploads/useFileUpload';
import { waitUntilOnline } from '@/services/uploads/waitForBrowserOnline';
import { UploadType } from '@/shared-common/schema.generated';

const kindOf = (type = '') => (/^(image|video)\//.exec(type)?.[1] ?? 'file') as 'image' | 'video' | 'file';

/** A film can do without its preview. */
const makeThumbnail = (src?: string | null) => {
  if (!src) return {};
  try {
    return { thumb_url: makeFastlyImageUrl({ src, width: 192, fit: 'cover' }) };
  } catch (error) {
    logger.recordError(error, '[Chat] Failed to generate Fastly image URL for video thumbnail');
    return {};
  }
};

/** Keeps what people attach with the operator, never with the chat. */
export const useStreamChatFileUpload = () => {
  const { uploadFile } = useFileUpload({
    uploadType: UploadType.ChatMedia,
    notification: useNotification(),
    waitUntilOnline,
    captureException: (error) => logger.recordError(error, 'StreamChatFileUploadError'),
  });

  const handleFileUpload = async (file: FileReference | FileLike) => {
    const kind = kindOf(file.type);
    if (!('uri' in file)) throw new MediaUploadError(`[Chat] The ${kind} attachment has no address`);
    const uploaded = await uploadFile(file);
    if (!uploaded?.fileUrl) throw new MediaUploadError(`[Chat] Failed to upload ${kind} attachment`);
    return { file: uploaded.fileUrl, ...(kind === 'video' && makeThumbnail(uploaded.filePreviewUrl)) };
  };
  return { handleFileUpload };
};
