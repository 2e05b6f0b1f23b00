import { useState } from 'react';
import { type PickedFile, type PickerOptions, pickMedia } from '@/platform/mediaPicker';
import type { LocalFile } from '@/platform/postForm';
import { logger } from '../logger/logger';

export type { PickedFile };

type Options = PickerOptions & {
  notification: { errorNotification: (key: string) => void };
  /** Gets each picked file, one after the other. */
  onFile: (file: PickedFile & { filename: string }) => void | Promise<void>;
};

const getFileName = ({ filename, path }: PickedFile) => filename || path.split('/').at(-1) || 'file';

export const toLocalFile = ({ path, filename, mime, size }: PickedFile): LocalFile => ({
  uri: path,
  name: filename || 'file',
  type: mime,
  size,
});

const pickEach = async (options: PickerOptions, onFile: Options['onFile']) => {
  for (const file of await pickMedia(options)) await onFile({ ...file, filename: getFileName(file) });
};

/** Opens the device's photos. Loading lasts until the last picked file has been dealt with. */
export const useMediaPicker = ({ notification, onFile, ...options }: Options) => {
  const [isLoading, setIsLoading] = useState(false);
  const openMediaPicker = async () => {
    setIsLoading(true);
    await pickEach(options, onFile).catch((error) => {
      logger.recordError(error, 'MediaPickerOpenError');
      notification.errorNotification('common:unknownErrorMobile');
    });
    setIsLoading(false);
  };
  return { openMediaPicker, isLoading };
};
