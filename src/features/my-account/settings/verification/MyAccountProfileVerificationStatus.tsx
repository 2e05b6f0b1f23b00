import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useFetchUserIdentityStatus } from '@/features/id-verification/useFetchUserIdentityStatus';
import { PhoneNumberOtpModal } from '@/features/phone-verification/PhoneNumberOtpModal';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { logger } from '@/services/logger/logger';
import { UserError } from '@/services/user/UserError';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { t } from '@/translations/i18n';
import { MyAccountProfileBox } from '../MyAccountProfileBox';
import { MyAccountProfileVerificationStatusBox } from './MyAccountProfileVerificationStatusBox';
import { isKnownLicenseStatus, makeVerificationRows, type VerificationAction } from './verificationRows';

type Props = {
  user: MinimalUserFragment;
  hasKcLicense: boolean;
  /** Brings the section into sight where the value is edited. */
  onScrollPress: (action: 'Email' | 'KcLicense') => void;
};

export const MyAccountProfileVerificationStatus = ({ user, hasKcLicense, onScrollPress }: Props) => {
  const navigation = useNavigation();
  const { setPhoneNumber } = useUser();
  const { myIdVerificationStatus } = useFetchUserIdentityStatus({ user });
  const [isPhoneChanging, setIsPhoneChanging] = useState(false);

  const licenseStatus = user.kcLicense?.status;
  useEffect(() => {
    if (isKnownLicenseStatus(licenseStatus)) return;
    const error = new UserError(`Could not handle ${licenseStatus} value for kcLicenseStatus`);
    logger.recordError(error, 'KcLicenseStatusError');
  }, [licenseStatus]);

  const act = (action: VerificationAction) => {
    if (action === 'PhoneNumber') setIsPhoneChanging(true);
    else if (action === 'IdVerification')
      navigation.navigate(MY_ACCOUNT_ROUTE.IdVerificationLanding, { ostrell_source: 'user_profile' });
    else onScrollPress(action);
  };

  return (
    <MyAccountProfileBox headerText={t('myAccount:profile.verificationStatus')}>
      {makeVerificationRows({ user, idVerificationStatus: myIdVerificationStatus, hasKcLicense }).map(
        (row) => (
          <MyAccountProfileVerificationStatusBox key={row.title} row={row} onPress={act} />
        ),
      )}
      {isPhoneChanging && (
        <PhoneNumberOtpModal
          visible
          onClose={() => setIsPhoneChanging(false)}
          onSuccess={({ phoneNumber }) => phoneNumber && setPhoneNumber(phoneNumber)}
        />
      )}
    </MyAccountProfileBox>
  );
};
