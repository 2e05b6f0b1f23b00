import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { IdVerificationBanner, onHeaderBackground } from '@/features/id-verification/IdVerificationBanner';
import { useGetPetPaymentParticipantQuery } from '@/features/payments/payments.generated';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { ListHeaderBackground } from '@/mobile-ui-library/ListHeaderBackground';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { isBreeder } from '@/services/user/isBreeder';
import { type MinimalUserFragment, useGetUserKycStatusQuery } from '@/services/user/user.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { useGetMembershipQuery } from './myAccount.generated';
import { MyAccountProfileCloseAccount } from './settings/access/MyAccountProfileCloseAccount';
import { MyAccountProfilePassword } from './settings/access/MyAccountProfilePassword';
import { MyAccountProfileContactDetails } from './settings/contact-details/MyAccountProfileContactDetails';
import { MyAccountProfileDetails } from './settings/general/MyAccountProfileDetails';
import { MyAccountProfileKCLicense } from './settings/licenses/MyAccountProfileKCLicense';
import { MyAccountProfileLicense } from './settings/licenses/MyAccountProfileLicense';
import { MyAccountBankDetails } from './settings/MyAccountBankDetails';
import { MyAccountProfileMembership } from './settings/MyAccountProfileMembership';
import { MyAccountTwoFactorAuthenticationSettings } from './settings/MyAccountTwoFactorAuthenticationSettings';
import { MyAccountProfileVerificationStatus } from './settings/verification/MyAccountProfileVerificationStatus';
import { UnsavedChangesGuard } from './UnsavedChangesGuard';
import { useFreshRecord } from './useFreshRecord';
import { useLastUser } from './useLastUser';

/** All that concerns the own account, a box for each matter. */
export const MyAccountScreen = () => {
  const user = useLastUser();
  const scrollView = useRef<ScrollView>(null);
  return (
    <UnsavedChangesGuard>
      <FormScrollView ref={scrollView} className="flex-1 bg-surface-primary">
        <IdVerificationBanner containerStyle={onHeaderBackground} />
        <ListHeaderBackground />
        {user ? (
          <Settings
            key={user.id}
            user={user}
            scrollTo={(y) => scrollView.current?.scrollTo({ y, animated: true })}
            scrollToEnd={() => scrollView.current?.scrollToEnd({ animated: true })}
          />
        ) : (
          <Spinner size="large" className="p-500" />
        )}
      </FormScrollView>
    </UnsavedChangesGuard>
  );
};

/** What only some people have. Known before the boxes below are drawn, so that none is moved later. */
const useExtras = (userId: string) => {
  const membership = useGetMembershipQuery();
  const participant = useGetPetPaymentParticipantQuery();
  // Decides whether the first box has a button.
  const kycStatus = useGetUserKycStatusQuery({ variables: { input: { userId } } });
  const isFresh = useFreshRecord();
  const [isKnown, setIsKnown] = useState(false);
  const hasAnswered = [membership, participant, kycStatus].every(({ data, error }) => data || error);
  if (hasAnswered && isFresh && !isKnown) setIsKnown(true);
  return {
    isKnown,
    membership: membership.data?.getMembership,
    hasBankDetails: Boolean(participant.data?.getPetPaymentParticipant),
  };
};

type SettingsProps = {
  user: MinimalUserFragment;
  scrollTo: (y: number) => void;
  scrollToEnd: () => void;
};

const Settings = ({ user, scrollTo, scrollToEnd }: SettingsProps) => {
  const isLicensable = isBreeder(user);
  const hasKcLicense = useFeatureFlag(FeatureFlags.KCLicenceEnabled) && isLicensable;
  const hasTwoFactor = useFeatureFlag(FeatureFlags.TwoFactorAuthenticationSettingsEnabled);
  const { isKnown, membership, hasBankDetails } = useExtras(user.id);
  const top = useRef(0);
  const places = useRef({ Email: 0, KcLicense: 0 });
  return (
    <View
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <TextH2PalmBig role="heading" className="px-300 pt-400 pb-100">
        {t('myAccount:settings.header')}
      </TextH2PalmBig>
      <MyAccountProfileDetails user={user} />
      {isKnown ? (
        <>
          {membership && <MyAccountProfileMembership membership={membership} />}
          {hasBankDetails && <MyAccountBankDetails />}
          <MyAccountProfileVerificationStatus
            user={user}
            hasKcLicense={hasKcLicense}
            onScrollPress={(section) => scrollTo(top.current + places.current[section])}
          />
          {hasKcLicense && (
            <View
              onLayout={({ nativeEvent }) => {
                places.current.KcLicense = nativeEvent.layout.y;
              }}
            >
              <MyAccountProfileKCLicense user={user} />
            </View>
          )}
          {marketplace.breedersLicense.enabled && isLicensable && <MyAccountProfileLicense user={user} />}
          <View
            onLayout={({ nativeEvent }) => {
              places.current.Email = nativeEvent.layout.y;
            }}
          >
            <MyAccountProfileContactDetails user={user} />
          </View>
          {hasTwoFactor && <MyAccountTwoFactorAuthenticationSettings user={user} />}
          <MyAccountProfilePassword />
          <MyAccountProfileCloseAccount onOpen={scrollToEnd} />
        </>
      ) : (
        <Spinner size="large" className="p-500" />
      )}
    </View>
  );
};
