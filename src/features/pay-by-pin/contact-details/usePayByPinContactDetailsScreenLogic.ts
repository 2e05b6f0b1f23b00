import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { amplitude } from '@/services/analytics/amplitude';
import { logger } from '@/services/logger/logger';
import type { LocationRecord } from '@/services/places/LocationRecord';
import { useUser } from '@/services/user/useUser';
import { marketplace } from '@/sites';
import { useAddMyContactInformationMutation } from '../payByPin.generated';
import { type ContactDetailsParams, PAY_BY_PIN_ROUTE } from '../payByPinRoutes';
import { usePayByPinNavigation } from '../usePayByPinNavigation';

type Missing = { isAddressMissing: boolean; isPhoneMissing: boolean };

export const sendPayByPinUserInfoSubmittedAmplitudeEvent = ({
  isAddressMissing,
  isPhoneMissing,
}: Missing) => {
  const only = isAddressMissing ? ('Address' as const) : isPhoneMissing ? ('Phone' as const) : undefined;
  const provided = isAddressMissing && isPhoneMissing ? ('Phone and Address' as const) : only;
  amplitude.payByPinUserInfoSubmitted({ 'Buyer Additional Info Provided': provided });
};

export const usePayByPinContactDetailsScreenLogic = () => {
  const navigation = useNavigation();
  const dismiss = useDismissModalScreen();
  const isMounted = useIsMounted();
  const { navigateToCheckout } = usePayByPinNavigation();
  const { setLocation: keepLocation } = useUser();
  const params = useUnwrapParams<ContactDetailsParams>();
  const { sellerId = '', petId = '', pin = '', chatConversationId } = params;
  const { hasAddress = true, hasPhoneNumber = true, location: found } = params;
  const [addContactInformation] = useAddMyContactInformationMutation();
  const [location, setLocation] = useState<LocationRecord | undefined>(found);
  const [lastFound, setLastFound] = useState(found);
  if (found !== lastFound) {
    setLastFound(found);
    if (found) setLocation(found);
  }
  const [phoneNumber, setPhoneNumber] = useState('');
  const [countryCode, setCountryCode] = useState(marketplace.phoneNumberCountryCodes[0]?.code ?? '');
  const [isLoading, setIsLoading] = useState(false);

  const missing = { isAddressMissing: !hasAddress, isPhoneMissing: !hasPhoneNumber };
  const number = phoneNumber.replace(/\D/g, '');
  const minDigits = marketplace.payByPin?.phoneNumberMinDigits ?? 0;

  const save = async () => {
    const input = {
      ...(!hasAddress && { address: location }),
      ...(!hasPhoneNumber && { phoneNumber: { countryCode, number } }),
    };
    await addContactInformation({ variables: { input } });
    if (location) keepLocation(location);
  };

  return {
    location,
    setLocation,
    phoneNumber,
    setPhoneNumber,
    countryCode,
    setCountryCode,
    hasAddress,
    hasPhoneNumber,
    isLoading,
    isSaveDisabled:
      isLoading || (!hasAddress && !location?.postalCode) || (!hasPhoneNumber && number.length < minDigits),
    handleSave: async () => {
      if ((!hasAddress && !location) || (!hasPhoneNumber && !phoneNumber)) return;
      setIsLoading(true);
      // The payment tells of what it can't do without.
      await save().catch((error) =>
        logger.recordError(error, '[PayByPin][SaveContactDetails]', { petId, sellerId }),
      );
      setIsLoading(false);
      sendPayByPinUserInfoSubmittedAmplitudeEvent(missing);
      if (isMounted()) navigateToCheckout({ sellerId, petId, pin, chatConversationId });
    },
    handleCancel: dismiss,
    handleLocationPress: () => {
      Keyboard.dismiss();
      navigation.dispatch(StackActions.push(PAY_BY_PIN_ROUTE.PayByPinLocationSearch, { location }));
    },
  };
};
