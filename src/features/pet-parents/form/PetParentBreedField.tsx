/*
 * Shows the chosen breed as a field that opens the breed screen when pressed. It stores nothing:
 * the breed comes in as a key, and the choice goes back to the form through the callback among the
 * route params. The field's accessibility props and the note below it both come from
 * useControlDescription, which ties them together by notesId.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { ControlBorder } from '@/mobile-ui-library/base/ControlBorder';
import { ControlNotes } from '@/mobile-ui-library/base/ControlNotes';
import { useControlDescription } from '@/mobile-ui-library/base/useControlDescription';
import type { FieldError } from '@/mobile-ui-library/form/FormContract';
import { fieldErrorText } from '@/mobile-ui-library/form/fieldErrorText';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { getBreedName } from '../list/petParentFormats';
import type { PetParentSelectBreedRouteParams } from '../petParentParams';

/**
 * All but breedKey and error are the params of the breed screen, and they are passed on untouched.
 */
type Props = PetParentSelectBreedRouteParams & { breedKey: string; error?: FieldError };

export const PetParentBreedField = ({ breedKey, error, ...params }: Props) => {
  const navigation = useNavigation();
  const placeholder = t('myAccount:profile.tabs.parents.form.breed');
  // Without a name for the key the field counts as empty: the placeholder is shown and isFilled is
  // false.
  const breed = getBreedName({ breedKey });
  // A chosen breed keeps its normal colour even when there is an error; the border and the note
  // still show it then. Only the placeholder turns red.
  const color = breed ? 'text-content-primary' : error ? 'text-red-500' : 'text-content-secondary';
  const errorMessage = fieldErrorText(error);
  const { notesId, described } = useControlDescription({
    isRequired: true,
    hasError: Boolean(error),
    errorMessage,
    isFilled: Boolean(breed),
  });
  return (
    <View>
      <TouchableOpacity
        {...described}
        role="button"
        aria-label={[placeholder, breed].filter(Boolean).join(', ')}
        testID="breed-field-pressable"
        className="h-[52px] flex-row items-center justify-between gap-200 rounded-[8px] px-300"
        onPress={() => navigation.navigate(MY_ACCOUNT_ROUTE.PetParentSelectBreed, params)}
      >
        <TextPStandard numberOfLines={1} className={`shrink ${color}`}>
          {breed || placeholder}
        </TextPStandard>
        <BaseIcon name="ArrowDown" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
        <ControlBorder hasError={Boolean(error)} />
      </TouchableOpacity>
      <View testID="breed-field-error">
        <ControlNotes id={notesId} errorMessage={errorMessage} />
      </View>
    </View>
  );
};
