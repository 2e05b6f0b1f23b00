import { Share, View } from 'react-native';
import { UserChat } from '@/features/contact/UserChat';
import { UserPhoneNumberContainer } from '@/features/contact/UserPhoneNumberContainer';
import { usePhoneVerification } from '@/features/contact/usePhoneVerification';
import { PhoneNumberOtpModal } from '@/features/phone-verification/PhoneNumberOtpModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { makeSharableUserUrl } from '@/navigation/makeSharableUserUrl';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import { useRedirect } from '@/navigation/useRedirect';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { logger } from '@/services/logger/logger';
import { useAuth } from '@/services/session/useAuth';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import {
  BreederProfileShareSourceEnum,
  sendBreederProfileSharedAmplitudeEvent,
} from '../breederProfileEvents';
import type { ProfileUser } from '../ProfileUser';
import type { UserDetailsRouteParams } from '../UserDetailsRouteParams';
import { shouldShowPhoneNumberOnUserDetails } from './shouldShowPhoneNumberOnUserDetails';

const share = async (user: ProfileUser) => {
  try {
    const message = makeSharableUserUrl(user);
    if (!message) return;
    await Share.share({ message });
    sendBreederProfileSharedAmplitudeEvent({ eventSource: BreederProfileShareSourceEnum.PublicView });
  } catch (error) {
    logger.recordError(error, 'UserContactShareError');
  }
};

type Props = { user: ProfileUser; openChatOnMount?: boolean };

export const UserContactAndShare = ({ user, openChatOnMount }: Props) => {
  const { isAuthorized, isAuthorizing } = useAuth();
  const { welcomePageRedirect } = useRedirect();
  const { showPhoneNumbersOnMount } = useUnwrapParams<UserDetailsRouteParams>();
  const { proofForMessage, proofForCall, phoneOtpModalKey, phoneOtpModal } = usePhoneVerification();
  const signInFirst = (params: Partial<UserDetailsRouteParams>, ostrell_source: AuthOstrellSource) => () =>
    welcomePageRedirect({
      previousRoute: LISTINGS_ROUTE.User,
      params: { userId: user.id, ...params },
      ostrell_source,
    });
  return (
    <View className="flex-row flex-wrap items-center justify-evenly border-t border-border-secondary py-200">
      {!user.contactDetails?.phoneCallsOnly && (
        <UserChat
          {...proofForMessage}
          userId={user.id}
          user={user}
          isAuthorized={isAuthorizing ? undefined : isAuthorized}
          autoOpen={openChatOnMount}
          redirectToWelcomePage={signInFirst({ openChatOnMount: true }, AuthOstrellSource.Chat)}
        />
      )}
      <UserPhoneNumberContainer
        {...proofForCall}
        userId={user.id}
        autoOpen={showPhoneNumbersOnMount}
        redirectToWelcomePage={signInFirst({ showPhoneNumbersOnMount: true }, AuthOstrellSource.Call)}
        showPhoneNumber={shouldShowPhoneNumberOnUserDetails({
          user,
          shouldShowPhoneNumberForRescue: marketplace.shouldShowPhoneNumberForRescue,
        })}
      />
      <Button
        variant="ghost-primary"
        testID="share-user-button"
        icon={({ color, size }) => <BaseIcon name="Share" style={{ color, fontSize: size }} />}
        onPress={() => share(user)}
      >
        {t('userDetails:information.shareUser')}
      </Button>
      {phoneOtpModalKey > 0 && <PhoneNumberOtpModal key={phoneOtpModalKey} {...phoneOtpModal} />}
    </View>
  );
};
