import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { PhoneNumberOtpModal } from '@/features/phone-verification/PhoneNumberOtpModal';
import { Button } from '@/mobile-ui-library/button/Button';
import type { KnownLocation } from '@/mobile-ui-library/location-search/useLocationSearch';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { useUser } from '@/services/user/useUser';
import { t } from '@/translations/i18n';
import type { LocationSearchParams } from '../myAccountParams';
import { useFormUnsavedChanges } from '../useFormUnsavedChanges';
import type { GetImageUrl } from './fields/useUploadField';
import {
  isShown,
  type MyAccountProfileFormField,
  type ProfileFormData,
  type ProfileFormHandle,
} from './MyAccountProfileFormField';
import { MyAccountProfileFormFieldRenderer } from './MyAccountProfileFormFieldRenderer';
import { usePickedLocation } from './usePickedLocation';

type Props<TData extends ProfileFormData> = {
  fields: MyAccountProfileFormField<TData>[];
  form: ProfileFormHandle;
  data?: TData;
  onSubmit?: () => void;
  loading?: boolean;
  disableSubmit?: boolean;
  hiddenSubmitButton?: boolean;
  /** The address of a stored file that a field holds by its id. */
  getImageUrl?: GetImageUrl;
  /** The user wants to enter a second phone number. */
  onRevealPress?: () => void;
  /** The user wants to have the stored one deleted. */
  onDeletePhoneNumberPress?: () => void;
};

/** Draws a form of the account from the list of its fields. */
export const MyAccountProfileForm = <TData extends ProfileFormData>({
  fields,
  form,
  data,
  onSubmit,
  loading,
  disableSubmit,
  hiddenSubmitButton = false,
  getImageUrl,
  onRevealPress,
  onDeletePhoneNumberPress,
}: Props<TData>) => {
  const navigation = useNavigation();
  const { setPhoneNumber } = useUser();
  const [isPhoneChanging, setIsPhoneChanging] = useState(false);
  // The form doesn't hold the picked file yet.
  const [isUploading, setIsUploading] = useState(false);
  // Whoever leaves would lose it, and whoever wants it saved has to wait.
  useFormUnsavedChanges({ isChanged: isUploading, validate: async () => false, save: async () => {} });
  usePickedLocation({ fields, form });

  const openPlaces = (name: string) => {
    const params: LocationSearchParams = {
      location: form.watch(name) as KnownLocation | undefined, // what the place field holds
      onBlur: () => form.trigger(name),
    };
    navigation.navigate(MY_ACCOUNT_ROUTE.LocationSearch, params);
  };
  return (
    <View className="gap-300">
      {fields
        .filter((field) => isShown(field, data))
        .map((field) => (
          <MyAccountProfileFormFieldRenderer
            key={field.name}
            field={field}
            form={form}
            data={data}
            getImageUrl={getImageUrl}
            onPlacePress={openPlaces}
            onPhoneChangePress={() => setIsPhoneChanging(true)}
            onRevealPress={onRevealPress}
            onDeletePhoneNumberPress={onDeletePhoneNumberPress}
            onUploadingChange={setIsUploading}
          />
        ))}
      {!hiddenSubmitButton && (
        <Button
          size="large"
          className="min-w-[50%] self-start"
          loading={loading}
          disabled={disableSubmit || isUploading}
          testID="confirm-button"
          onPress={onSubmit}
        >
          {t('myAccount:profile.confirmChanges')}
        </Button>
      )}
      {isPhoneChanging && !data?.isMarketerBreederUser && (
        <PhoneNumberOtpModal
          visible
          onClose={() => setIsPhoneChanging(false)}
          onSuccess={({ phoneNumber }) => phoneNumber && setPhoneNumber(phoneNumber)}
        />
      )}
    </View>
  );
};
