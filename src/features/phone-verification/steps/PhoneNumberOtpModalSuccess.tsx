import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { CheckboxField } from '@/mobile-ui-library/form/CheckboxField';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { t } from '@/translations/i18n';
import {
  use2faField,
  useMyAccountProfileTwoFactorAuthentication,
} from '../useMyAccountProfileTwoFactorAuthentication';

/** A number that has just been proved can secure the sign-in at once. */
export const PhoneNumberOtpModalSuccess = ({ onSuccessClose }: { onSuccessClose: () => void }) => {
  const canSecure = useFeatureFlag(FeatureFlags.TwoFactorAuthenticationSettingsEnabled);
  const { form, use2faFieldDefaultValue, loading, handleSubmit } =
    useMyAccountProfileTwoFactorAuthentication();
  const { register, unregister, watch, setValue } = form;
  const isChanged = watch('use2fa') !== use2faFieldDefaultValue;
  const confirm = async () => {
    if (await handleSubmit()) onSuccessClose();
  };
  return (
    <>
      <View className="gap-100">
        <TextH4Small role="heading" className="text-center">
          {t('otp:successTitle')}
        </TextH4Small>
        <TextPStandard className="text-center text-content-secondary">
          {t('otp:successDescription')}
        </TextPStandard>
      </View>
      {canSecure && !use2faFieldDefaultValue && (
        <CheckboxField
          {...{ register, unregister, watch, setValue }}
          name={use2faField.name}
          label={t(use2faField.label)}
          // On a phone a long text would run out of a place as wide as itself.
          style={{ paddingBottom: 0, alignSelf: 'stretch' }}
        />
      )}
      <Button
        size="large"
        className="w-full"
        loading={loading}
        onPress={isChanged ? confirm : onSuccessClose}
      >
        {t(isChanged ? 'common:confirm' : 'otp:successButton')}
      </Button>
    </>
  );
};
