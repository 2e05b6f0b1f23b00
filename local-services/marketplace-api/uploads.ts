import { randomUUID } from 'node:crypto';
import type {
  Image,
  MutationConfirmFileUploadArgs,
  MutationCreateUploadFormArgs,
} from '@/shared-common/schema.generated';
import type { World } from '../world/World';
import { ApiError } from './ApiError';
import { type Answer, type Call, signedIn } from './Call';

const addressOf = (world: World, id: string) => {
  const file = world.files.get(id);
  if (!file?.bytes.length) throw new ApiError('fileUpload.notFound');
  return file.type.startsWith('image/')
    ? `/images/originalImages/upload-${id}/original.jpg`
    : `/storage/${id}`;
};

export const fileImage = (world: World, id: string): Image => ({ id, originalImage: addressOf(world, id) });

/** A film gets a drawn still, since nothing here can look into it. */
const preview = '/images/originalImages/dog.labrador.portrait.studio.film/original.jpg';

export const fileVideo = (world: World, id: string) => ({
  id,
  type: 'video/mp4',
  url: addressOf(world, id),
  thumbs: preview,
});

export const uploadAnswers = {
  createUploadForm: ({ input: { uploadType, contentType } }: MutationCreateUploadFormArgs, call: Call) => {
    signedIn(call);
    if (!/^(image|video|application)\//.test(contentType)) throw new ApiError('file.invalidContentType');
    const mediaId = randomUUID();
    call.world.files.set(mediaId, { type: contentType, bytes: new Uint8Array(), uploadType });
    return {
      mediaId,
      form: {
        url: '/storage/upload',
        fields: { key: mediaId, 'Content-Type': contentType, policy: 'local' },
      },
    };
  },
  confirmFileUpload: ({ input: { mediaId } }: MutationConfirmFileUploadArgs, call: Call) => {
    signedIn(call);
    const isFilm = call.world.files.get(mediaId)?.type.startsWith('video/');
    return {
      fileId: mediaId,
      fileUrl: addressOf(call.world, mediaId),
      filePreviewUrl: isFilm ? preview : null,
    };
  },
} satisfies Record<string, Answer>;
