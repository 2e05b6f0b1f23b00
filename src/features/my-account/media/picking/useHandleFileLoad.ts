import { MediaUploadError } from '@/services/uploads/MediaUploadError';
import { FileType } from '@/shared-common/enums/FileType';
import { IMAGE_HEIC_TYPE } from '@/shared-common/uploadLimits';
import { type FileSource, FileState, type MediaItem, type MediaValue, type PickedMedia } from '../MediaItem';
import { checkPickedFile } from './checkPickedFile';
import { startImagesCompressionSync } from './compression';

const PREVIEW = { maxWidth: 300, maxHeight: 300 };

type Convert = (image: PickedMedia, index: number) => Promise<PickedMedia>;
type Options = {
  /** The media as they are by then: much can happen while a picker is open. */
  getMedia: () => MediaValue;
  fileSource: FileSource;
  onFileUpload: (items: MediaItem[]) => void;
  generateInternalId: () => string;
  /** Where a new video can be seen. */
  makeResult: (video: PickedMedia) => string;
  errorNotification: (key: string, options: { i18nVariables?: Record<string, unknown> }) => void;
  /** Turns compression on: gets each image once it is smaller, or as it was when that has failed. */
  onFileUpdate?: (file: PickedMedia, preview: string) => void;
  /** With it, a picture that can't be compressed is told and reported. */
  captureException?: (error: Error) => void;
  convertHEICImageFactory?: () => Promise<Convert>;
  onFileLoadStart?: () => void;
  onFileLoadEnd?: () => void;
};

const isOf = (type: string) => (file: PickedMedia) => Boolean(file.type?.includes(type));

/** Makes items of picked files, and says why others are none. What is neither photo nor film is left out. */
export const useHandleFileLoad = ({
  getMedia,
  fileSource,
  onFileUpload,
  generateInternalId,
  makeResult,
  errorNotification,
  onFileUpdate,
  captureException,
  convertHEICImageFactory,
  onFileLoadStart,
  onFileLoadEnd,
}: Options) => {
  const isAccepted = (type: FileType, held: MediaValue) => (file: PickedMedia) => {
    const refusal = checkPickedFile(file, type, held);
    if (refusal) errorNotification(refusal.key, { i18nVariables: refusal.i18nVariables });
    return !refusal;
  };
  const makeItem = (file: PickedMedia) => ({
    file,
    fileSource,
    fileState: FileState.Selected,
    internalId: generateInternalId(),
  });
  const convert: Convert = async (image, index) =>
    convertHEICImageFactory && image.type === IMAGE_HEIC_TYPE
      ? (await convertHEICImageFactory())(image, index)
      : image;
  const onError = ({ name, message }: Error, image: PickedMedia, address: string) => {
    if (captureException) {
      const i18nVariables = { fileName: image.name };
      errorNotification('mediaUpload:error.imageTypeNotSupported', { i18nVariables });
      captureException(
        new MediaUploadError(`Error while uploading a file: ${JSON.stringify({ name, message })}`),
      );
    }
    onFileUpdate?.(image, address);
  };

  const handleFileLoad = async (files: PickedMedia[]) => {
    onFileLoadStart?.();
    const converted = await Promise.all(files.filter(isOf('image')).map(convert));
    const held = getMedia();
    const images = converted.filter(isAccepted(FileType.Image, held));
    const videos = files.filter(isOf('video')).filter(isAccepted(FileType.Video, held));
    onFileUpload([
      ...images.map((file) => ({ ...makeItem(file), fileType: FileType.Image, compressingMedia: true })),
      ...videos.map((file) => ({ ...makeItem(file), fileType: FileType.Video, result: makeResult(file) })),
    ]);
    // It goes on by itself while people go on.
    startImagesCompressionSync(images, { previewOptions: PREVIEW, onComplete: onFileUpdate, onError });
    onFileLoadEnd?.();
  };
  return { handleFileLoad };
};
