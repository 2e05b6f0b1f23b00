/*
 * Shows a stored or freshly chosen picture with a button to pick another. `useUploadField` does
 * the picking and uploading and reports the progress and the address of the picture. The component
 * draws from that and passes the progress on to its owner.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { Button } from '@/mobile-ui-library/button/Button';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import type { UploadType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import type { MyAccountProfileFormField } from '../MyAccountProfileFormField';
import { ErrorMessage } from './ErrorMessage';
import { type GetImageUrl, useUploadField } from './useUploadField';

type Props = FormContract & {
  field: MyAccountProfileFormField;
  uploadType: UploadType;
  /**
   * Handed on to `useUploadField` together with the upload type.
   */
  getImageUrl?: GetImageUrl;
  onUploadingChange: (isUploading: boolean) => void;
};

/**
 * Shared by spinner and picture, so the row keeps its size when one replaces the other.
 */
const frame = 'h-[72px] w-[96px] rounded-[8px] border border-border-secondary';

export const MyAccountProfileFormUploadField = ({
  field,
  uploadType,
  getImageUrl,
  onUploadingChange,
  ...form
}: Props) => {
  const { openMediaPicker, isLoading, imageUrl } = useUploadField({ ...form, uploadType, getImageUrl });
  // Lets the effect call the latest callback without depending on it. As a dependency, a callback
  // created anew on each render would run the effect each time.
  const tell = useEffectEvent(onUploadingChange);
  // Reports once after mounting, then on each change of `isLoading`.
  useEffect(() => tell(isLoading), [isLoading]);
  return (
    <View className="gap-200">
      {field.label && <TextH6SemiBold>{t(field.label)}</TextH6SemiBold>}
      <View className="flex-row items-center gap-300">
        {isLoading ? (
          <View className={`${frame} items-center justify-center`}>
            <Spinner />
          </View>
        ) : (
          imageUrl && <BaseImage className={frame} source={{ uri: imageUrl }} />
        )}
        <Button disabled={field.disabled || isLoading} onPress={openMediaPicker}>
          {t('common:addMedia')}
        </Button>
      </View>
      <ErrorMessage name={form.name} errors={{ [form.name]: form.error }} />
    </View>
  );
};
