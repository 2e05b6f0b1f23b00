/*
 * Shows the photo of a mother or father, or a dashed box that asks for one. It has no state: the
 * preview, the loading flag and openPicker come from usePetParentPhotoUpload, and the error from
 * the form. Both views open the same picker, so a photo can be replaced as well as added.
 */
import { View } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { ControlNotes } from '@/mobile-ui-library/base/ControlNotes';
import { Button } from '@/mobile-ui-library/button/Button';
import type { FieldError } from '@/mobile-ui-library/form/FormContract';
import { fieldErrorText } from '@/mobile-ui-library/form/fieldErrorText';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = { previewUri?: string; isLoading: boolean; openPicker: () => void; error?: FieldError };

export const PetParentPhotoField = ({ previewUri, isLoading, openPicker, error }: Props) => {
  // A photo that is still being sent has a preview too. The veil then lies over it, and the edit
  // button is disabled so that no second upload starts meanwhile.
  if (previewUri) {
    return (
      <View className="h-[200px] overflow-hidden rounded-[16px]">
        <BaseImage className="size-full" contentFit="cover" source={{ uri: previewUri }} />
        {isLoading && <BusyVeil />}
        <TouchableOpacity
          role="button"
          aria-label={t('common:edit')}
          disabled={isLoading}
          className="absolute right-250 bottom-250 size-[48px] items-center justify-center rounded-full bg-surface-primary"
          onPress={openPicker}
        >
          <BaseIcon name="Edit" style={{ fontSize: 24, color: colors['color-action-primary'] }} />
        </TouchableOpacity>
      </View>
    );
  }
  // Nothing to show yet: the button carries the loading state itself, and a missing photo turns
  // the border red and thicker, with the message below the box.
  return (
    <View>
      <View
        className={`h-[200px] items-center justify-center gap-300 rounded-[16px] border-dashed ${
          error ? 'border-2 border-red-500' : 'border border-grey-300'
        }`}
      >
        <BaseIcon name="Photo" style={{ fontSize: 40, color: colors['color-content-secondary'] }} />
        <Button loading={isLoading} onPress={openPicker}>
          {t('common:addPhoto')}
        </Button>
      </View>
      <ControlNotes errorMessage={fieldErrorText(error)} />
    </View>
  );
};
