import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ReserveButtonContainer } from '@/features/pay-by-pin/ReserveButtonContainer';
import { PhoneNumberOtpModal } from '@/features/phone-verification/PhoneNumberOtpModal';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import { useRedirect } from '@/navigation/useRedirect';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import type { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { t } from '@/translations/i18n';
import type { ContactListing } from './actions/ContactListing';
import { PhoneNumberButtonContainer } from './actions/PhoneNumberButtonContainer';
import { StartConversation } from './actions/StartConversation';
import { MentionUsHint } from './MentionUsHint';
import { usePhoneVerification } from './usePhoneVerification';

export type ContactActionsProps = {
  /** Who is to be contacted. */
  userId?: string;
  /** Needed wherever there is no listing to write about. */
  user?: { id: string } | null;
  listing?: ContactListing;
  petId?: string;
  chatSource?: ChatOstrellSource;
  showMessageButton?: boolean;
  showPhoneNumber?: boolean;
  shouldShowReserveButton?: boolean;
  isUserProfile?: boolean;
  testIDSuffix?: string;
  openChatOnMount?: boolean;
  showPhoneNumbersOnMount?: boolean;
};

/** What then goes on by itself. */
type Pressed = { openChatOnMount: true } | { showPhoneNumbersOnMount: true };

/** Where somebody comes back to who had to sign in first. */
const findWayBack = (pressed: Pressed, userId?: string, listing?: ContactListing) => {
  if (!listing) return { previousRoute: LISTINGS_ROUTE.User, params: { userId, ...pressed } };
  return listing.petSlug
    ? { previousRoute: LISTINGS_ROUTE.PetListingDetails, params: { slug: listing.petSlug, ...pressed } }
    : { previousRoute: LISTINGS_ROUTE.ListingDetails, params: { slug: listing.slug, ...pressed } };
};

/** The ways to reach a seller. */
export const ContactActions = ({
  userId,
  user,
  listing,
  petId,
  chatSource,
  showMessageButton = false,
  showPhoneNumber = false,
  shouldShowReserveButton = false,
  isUserProfile = false,
  testIDSuffix = '',
  openChatOnMount = false,
  showPhoneNumbersOnMount = false,
}: ContactActionsProps) => {
  const { welcomePageRedirect } = useRedirect();
  const { proofForMessage, proofForCall, phoneOtpModalKey, phoneOtpModal } = usePhoneVerification();
  const signInFirst = (pressed: Pressed, ostrell_source: AuthOstrellSource) => () =>
    welcomePageRedirect({ ...findWayBack(pressed, userId, listing), ostrell_source });

  const message = showMessageButton && (
    <StartConversation
      {...proofForMessage}
      testID={['start-coversation-message-button', testIDSuffix].filter(Boolean).join('-')}
      title={t('common:message')}
      icon="Messages"
      className="flex-1"
      userId={userId}
      user={user}
      listing={listing}
      pet={petId ? { id: petId } : undefined}
      chatSource={chatSource}
      isUserProfile={isUserProfile}
      autoOpen={openChatOnMount}
      redirectToWelcomePage={signInFirst({ openChatOnMount: true }, AuthOstrellSource.Chat)}
    />
  );
  const phone = showPhoneNumber && userId && (
    <PhoneNumberButtonContainer
      {...proofForCall}
      className="flex-1"
      userId={userId}
      listing={listing}
      autoOpen={showPhoneNumbersOnMount}
      redirectToWelcomePage={signInFirst({ showPhoneNumbersOnMount: true }, AuthOstrellSource.Call)}
      isPrimary={!isUserProfile && !showMessageButton}
    />
  );
  const reserve = shouldShowReserveButton && petId && userId && (
    <ReserveButtonContainer
      size="large"
      className="flex-1"
      variant={phone || message ? 'tertiary' : 'primary'}
      sellerId={userId}
      petId={petId}
      listing={listing}
    />
  );
  const hasTwoRows = message && phone && reserve;

  return (
    <View className="gap-250">
      {hasTwoRows && <Row>{message}</Row>}
      {(message || phone || reserve) && (
        <Row>
          {!hasTwoRows && message}
          {phone}
          {reserve}
        </Row>
      )}
      {!showMessageButton && <MentionUsHint />}
      {phoneOtpModalKey > 0 && <PhoneNumberOtpModal key={phoneOtpModalKey} {...phoneOtpModal} />}
    </View>
  );
};

const Row = ({ children }: { children: ReactNode }) => <View className="flex-row gap-200">{children}</View>;
