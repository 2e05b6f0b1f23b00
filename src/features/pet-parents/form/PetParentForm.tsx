/*
 * Lays out the fields that adding and editing share, and leaves the saving to the caller. Text
 * fields and the date are tied to the form by bind; photo, breed and category have no such field
 * and are written with setValue once an upload or a choice is done. Save is disabled while a photo
 * is on its way, as the form would still hold the former id, or none. The counter reads the
 * description's length directly, so its value must be a string from the start.
 */
import { subYears } from 'date-fns/subYears';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { DatePickerField } from '@/mobile-ui-library/form/DatePickerField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { MAX_DESCRIPTION } from './AddPetParentSchema';
import { PetParentBreedField } from './PetParentBreedField';
import { PetParentPhotoField } from './PetParentPhotoField';
import type { PetParentFormValues } from './petParentValues';
import type { usePetParentForm } from './usePetParentForm';
import { usePetParentPhotoUpload } from './usePetParentPhotoUpload';

type Props = {
  /**
   * Taken from the hook itself, so that the form's type follows whatever usePetParentForm returns.
   */
  form: ReturnType<typeof usePetParentForm>;
  loading: boolean;
  onSave: () => void;
  /** An animal that exists: its kind stays, and no birthday is suggested. */
  isEditing?: boolean;
  initialPhotoUri?: string;
};

const say = (key: string) => t(`myAccount:profile.tabs.parents.form.${key}`);
/**
 * Values set by code pass no blur, on which this form validates. Without shouldValidate the error
 * of a missing photo or breed would stay after one was chosen.
 */
const byHand = { shouldValidate: true, shouldDirty: true };

export const PetParentForm = ({ form, loading, onSave, isEditing = false, initialPhotoUri }: Props) => {
  const { register, unregister, watch, setValue, requires, formState } = form;
  const { errors } = formState;
  // Kept in state so that the limits are the same dates on every render. A form opened in 2030
  // takes birthdays from 2005 to 2029.
  const [[lastYear, longAgo]] = useState(() => [subYears(new Date(), 1), subYears(new Date(), 25)] as const);
  const photo = usePetParentPhotoUpload({
    initialPhotoUri,
    // The form gets the id of the uploaded file; the path for the preview stays in the hook.
    onUpload: (fileId) => setValue('photo', fileId, byHand),
  });
  // Gathers what a field needs to work on one value of the form. TName keeps the exact name, so
  // that the error and the types belong to that value and not to any of them.
  const bind = <TName extends keyof PetParentFormValues>(name: TName) => ({
    name,
    register,
    unregister,
    watch,
    setValue,
    requires,
    error: errors[name],
  });
  return (
    <ScrollView
      className="flex-1"
      contentContainerClassName="grow justify-between gap-300 p-300"
      keyboardShouldPersistTaps="handled"
    >
      <View className="gap-300">
        <PetParentPhotoField {...photo} error={errors.photo} />
        <PetParentBreedField
          breedKey={watch('breedKey')}
          categoryKey={watch('categoryKey')}
          isCategoryLocked={isEditing}
          error={errors.breedKey}
          onSelect={({ breedKey, categoryKey }) => {
            // Breed and category are set together, since a breed of one category must not be left
            // beside the key of another.
            setValue('breedKey', breedKey, byHand);
            setValue('categoryKey', categoryKey, byHand);
          }}
        />
        <TextField {...bind('name')} placeholder={say('name')} validateOnBlur autoCapitalize="sentences" />
        <View className="flex-row gap-250">
          <View className="flex-1">
            <DatePickerField
              {...bind('dateOfBirth')}
              placeholder={say('dateOfBirth')}
              defaultValue={isEditing ? undefined : lastYear}
              maximumDate={lastYear}
              minimumDate={longAgo}
            />
          </View>
          <View className="flex-1">
            <TextField
              {...bind('height')}
              placeholder={say('height')}
              keyboardType="decimal-pad"
              showInputAccessoryView
              postfix={
                <TextPCaption className="text-content-secondary">{marketplace.units.height}</TextPCaption>
              }
            />
          </View>
        </View>
        <View className="gap-50">
          <TextField
            {...bind('description')}
            placeholder={say('description')}
            multiline
            numberOfLines={4}
            maxLength={MAX_DESCRIPTION}
            isClearable={false}
            style={{ height: 160 }}
          />
          <TextPCaption className="text-right text-content-secondary">
            {watch('description').length}/{MAX_DESCRIPTION}
          </TextPCaption>
        </View>
      </View>
      <Button
        size="large"
        className="w-full"
        testID="save-button"
        loading={loading}
        disabled={photo.isLoading}
        onPress={onSave}
      >
        {t('common:save')}
      </Button>
    </ScrollView>
  );
};
