import { useState } from 'react';
import { type PickedFile, type PickerOptions, pickMedia } from '@/platform/mediaPicker';
import type { LocalFile } from '@/platform/postForm';
import { logger } from '../logger/logger';

export type { PickedFile };

type Options = PickerOptions & {
  notification: {
    errorNotification: (key: string, options?: { i18nVariables: Record<string, unknown> }) => void;
  };
  /** Gets each picked file, one after the other. What is no picture is refused before. */
  onFile: (file: PickedFile & { filename: string }) => void | Promise<void>;
};

const getFileName = ({ filename, path }: PickedFile) => filename || path.split('/').at(-1) || 'file';

export const toLocalFile = ({ path, filename, mime, size }: PickedFile): LocalFile => ({
  uri: path,
  name: filename || 'file',
  type: mime,
  size,
});

const pickEach = async ({ notification, onFile, ...options }: Options) => {
  for (const file of await pickMedia(options)) {
    const filename = getFileName(file);
    if (file.isReadable) await onFile({ ...file, filename });
    else {
      const i18nVariables = { fileName: filename };
      notification.errorNotification('mediaUpload:error.imageTypeNotSupported', { i18nVariables });
    }
  }
};

/** Opens the device's photos. Loading lasts until the last picked file has been dealt with. */
export const useMediaPicker = (options: Options) => {
  const [isLoading, setIsLoading] = useState(false);
  const openMediaPicker = async () => {
    setIsLoading(true);
    await pickEach(options).catch((error) => {
      logger.recordError(error, 'MediaPickerOpenError');
      options.notification.errorNotification('common:unknownErrorMobile');
    });
    setIsLoading(false);
  };
  return { openMediaPicker, isLoading };
};
