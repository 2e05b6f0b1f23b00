import { View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { Button } from '@/mobile-ui-library/button/Button';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { LocationField } from '@/mobile-ui-library/form/LocationField';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { withLogic } from '@/navigation/withLogic';
import type { LocationRecord } from '@/services/places/LocationRecord';
import { withoutCountryCode } from '@/shared-common/validation/readPhoneNumber';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { usePayByPinHeader } from '../usePayByPinHeader';
import { usePayByPinContactDetailsScreenLogic } from './usePayByPinContactDetailsScreenLogic';

const ContactDetails = ({
  location,
  setLocation,
  countryCode,
  phoneNumber,
  setPhoneNumber,
  hasAddress,
  hasPhoneNumber,
  isLoading,
  isSaveDisabled,
  handleSave,
  handleCancel,
  handleLocationPress,
}: ReturnType<typeof usePayByPinContactDetailsScreenLogic>) => {
  usePayByPinHeader('payByPin:pinModal.title', { onClose: handleCancel });
  return (
    <View className="flex-1 bg-surface-primary">
      <FormScrollView contentContainerClassName="gap-300 px-300 pt-400 pb-300">
        <TextH2PalmBig role="heading">{t('payByPin:contactDetails.title')}</TextH2PalmBig>
        <TextPStandard className="text-content-secondary">
          {t('payByPin:contactDetails.description')}
        </TextPStandard>
        {!hasPhoneNumber && (
          <View className="gap-200">
            <TextH6SemiBold>{t('payByPin:contactDetails.phoneInputLabel')}</TextH6SemiBold>
            <BaseInput
              testID="phone-input"
              accessibilityLabel={t('payByPin:contactDetails.phoneInputLabel')}
              keyboardType="phone-pad"
              textContentType="telephoneNumber"
              autoComplete="tel-national"
              mask={marketplace.payByPin?.phoneNumberMaskRN}
              prepareText={(text) => withoutCountryCode(text, countryCode)}
              value={phoneNumber}
              onChangeText={setPhoneNumber}
            />
          </View>
        )}
        {!hasAddress && (
          <View className="gap-200">
            <TextH6SemiBold>{t('payByPin:contactDetails.address')}</TextH6SemiBold>
            <LocationField
              name="location"
              placeholder={t('payByPin:contactDetails.address')}
              watch={() => location}
              // The field writes nothing but the place where the phone is.
              setValue={(_name, value) => setLocation(value as LocationRecord)}
              onPress={handleLocationPress}
            />
          </View>
        )}
        <View className="flex-row items-center gap-100">
          <BaseIcon svg name="Tooltip" width={16} height={16} />
          <TextPCaption className="flex-1 text-content-secondary">
            {t('payByPin:contactDetails.note')}
          </TextPCaption>
        </View>
      </FormScrollView>
      <ButtonBar>
        <Button
          size="large"
          className="flex-1"
          testID="continue-button"
          loading={isLoading}
          disabled={isSaveDisabled}
          onPress={handleSave}
        >
          {t('payByPin:contactDetails.continueAction')}
        </Button>
      </ButtonBar>
    </View>
  );
};

/** Asks for what is missing before somebody can pay. */
export const PayByPinContactDetailsScreen = withLogic(usePayByPinContactDetailsScreenLogic, ContactDetails);
