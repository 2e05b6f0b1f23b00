import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IdVerificationBadge } from '@/mobile-ui-library/IdVerificationBadge';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { useUserFromToken } from '@/services/session/userFromToken';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import { isLicenseApproved } from '@/shared-frontend/users/sellerStanding';
import { t } from '@/translations/i18n';

const Fact = ({ label, children, testID }: { label: string; children: ReactNode; testID?: string }) => (
  <View className="gap-50" testID={testID}>
    <TextPCaption className="text-content-secondary">{t(label)}</TextPCaption>
    {children}
  </View>
);

type Props = {
  user: MinimalUserFragment;
  idVerification: {
    identityVerificationEnabled?: boolean | null;
    identityVerified: boolean;
    identityVerificationPending: boolean;
  };
  onChangeType: () => void;
};

/** What the account is, beside the user's picture. */
export const AccountSummary = ({ user, idVerification, onChangeType }: Props) => {
  const pin = useUserFromToken()?.pin;
  const type = user.generalInformations?.userType?.type;
  return (
    <View className="flex-1 gap-300">
      {idVerification.identityVerificationEnabled && (
        <Fact label="myAccount:profile.idVerificationStatus">
          <IdVerificationBadge
            verified={idVerification.identityVerified}
            pending={idVerification.identityVerificationPending}
            badgeType="block"
          />
        </Fact>
      )}
      {pin && (
        <Fact label="payByPin:transactionPinLabel" testID="general-info-pin-display">
          <TextH6SemiBold>{pin}</TextH6SemiBold>
        </Fact>
      )}
      <Fact label="myAccount:profile.accountType">
        <View className="flex-row flex-wrap items-center justify-between gap-x-200">
          <TextH6SemiBold className="shrink">
            {type ? t(makeAccountTypeKey(type, { isLicenseApproved: isLicenseApproved(user) })) : '-'}
          </TextH6SemiBold>
          <TouchableOpacity
            role="button"
            aria-label={`${t('myAccount:profile.change')}: ${t('myAccount:profile.accountType')}`}
            onPress={onChangeType}
          >
            <TextH6SemiBold className="text-action-primary">{t('myAccount:profile.change')}</TextH6SemiBold>
          </TouchableOpacity>
        </View>
      </Fact>
    </View>
  );
};
