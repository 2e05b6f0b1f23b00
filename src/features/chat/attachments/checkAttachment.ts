import type { AttachmentPreUploadMiddleware, MessageComposer } from '@/platform/chatClient';
import { ONE_GIGABYTE_IN_BYTES } from '@/shared-common/uploadLimits';

const getUploadPermissionCheck = (size: unknown) =>
  Number(size) > 0 && Number(size) <= ONE_GIGABYTE_IN_BYTES
    ? { uploadBlocked: false }
    : { uploadBlocked: true, reason: 'size_limit' as const };

/** Lets every kind of file through that has a size, up to one gigabyte. */
export const customPreUploadMiddleware = (
  composer: Pick<MessageComposer, 'attachmentManager'>,
): AttachmentPreUploadMiddleware => ({
  // The name of the check that this takes the place of.
  id: 'stream-io/attachment-manager-middleware/file-upload-config-check',
  handlers: {
    prepare: async ({ state, next, discard }) => {
      const { attachment } = state;
      if (!composer.attachmentManager || !attachment) return discard();
      const uploadPermissionCheck = getUploadPermissionCheck(attachment.file_size);
      const uploadState = uploadPermissionCheck.uploadBlocked ? 'blocked' : 'pending';
      return next({
        ...state,
        attachment: {
          ...attachment,
          localMetadata: { ...attachment.localMetadata, uploadPermissionCheck, uploadState },
        },
      });
    },
  },
});
