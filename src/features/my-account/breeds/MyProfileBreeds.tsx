import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { MyAccountProfileForm } from '../form/MyAccountProfileForm';
import { useMyAccountProfileBreeds } from './useMyAccountProfileBreeds';

export const MyProfileBreeds = () => {
  const { form, fields, isCovered, isBusy } = useMyAccountProfileBreeds();
  return (
    <View className="overflow-hidden rounded-[8px] bg-surface-primary p-300 pb-0">
      <MyAccountProfileForm form={form} fields={fields} hiddenSubmitButton />
      {isCovered && (
        <View className="absolute inset-0 items-center justify-center bg-surface-primary opacity-90">
          {isBusy && <Spinner size="large" />}
        </View>
      )}
    </View>
  );
};
