import { get } from 'react-hook-form';
import { View } from 'react-native';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import { ErrorMessage } from '../form/fields/ErrorMessage';
import type { MyAccountProfileFormField, ProfileFormHandle } from '../form/MyAccountProfileFormField';
import { FormStepTip } from './FormStepTip';
import { type MediaValue, noMedia } from './MediaItem';
import { moveImage } from './mediaMoves';
import { addFile, removeFile } from './mediaOperations';
import { UploadMedia } from './UploadMedia';

type Props = {
  field: MyAccountProfileFormField;
  form: ProfileFormHandle;
  onUploadingChange: (isUploading: boolean) => void;
};

/** The photos and films of the profile. They are uploaded when the form is saved. */
export const MyAccountProfileFormUploadBreederMediaField = ({ field, form, onUploadingChange }: Props) => {
  const { name, info = {}, isLoading } = field;
  useRegisterFormField({ name, register: form.register, unregister: form.unregister });
  const getMedia = () => (form.watch(name) as MediaValue | undefined) ?? noMedia;
  const write = (media: MediaValue) => {
    form.setValue(name, media, { shouldDirty: true });
    form.trigger();
  };
  const errors = get(form.formState.errors, name) ?? {};
  return (
    <View className="gap-250">
      <View>
        {info.title && <TextH6SemiBold role="heading">{t(info.title)}</TextH6SemiBold>}
        {info.description && <TextPStandard>{t(info.description)}</TextPStandard>}
      </View>
      {info.tip && <FormStepTip text={t(info.tip)} />}
      <UploadMedia
        media={getMedia()}
        isLoading={isLoading}
        getMedia={getMedia}
        onPickingChange={onUploadingChange}
        onFileUpload={(files) => write(addFile(getMedia(), files))}
        onFileRemove={(file) => write(removeFile(getMedia(), file))}
        onMove={(from, to) => form.setValue(name, moveImage(getMedia(), from, to), { shouldDirty: true })}
      />
      <View>
        <ErrorMessage name="images" errors={errors} />
        <ErrorMessage name="videos" errors={errors} />
      </View>
    </View>
  );
};
