import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { UserStateContext } from '@/services/user/userContexts';
import { t } from '@/translations/i18n';
import { useHandleMyOwnListingContactActions } from './useHandleMyOwnListingContactActions';
import { useStreamChatChannelEnhancedOpener } from './useStreamChatChannelEnhancedOpener';

type Props = {
  userId?: string;
  user?: { id: string } | null;
  /** Absent while it isn't known yet. */
  isAuthorized?: boolean;
  redirectToWelcomePage: () => void;
  /** Presses itself, once. */
  autoOpen?: boolean;
  showIsPhoneOtpModal: () => void;
  isSetPhoneOtpSuccess: boolean;
};

/** A public profile's message button. */
export const UserChat = ({
  userId,
  user,
  isAuthorized,
  redirectToWelcomePage,
  autoOpen,
  showIsPhoneOtpModal,
  isSetPhoneOtpSuccess,
}: Props) => {
  const { user: me } = useContext(UserStateContext);
  const isMyself = userId === me?.id;
  const { handleMessageButtonClick } = useHandleMyOwnListingContactActions({
    notifications: useNotification(),
  });
  const { openChannel, loading } = useStreamChatChannelEnhancedOpener({
    user,
    showIsPhoneOtpModal,
    // The phone button may have asked for the proof: what stops a press stops this too.
    isSetPhoneOtpSuccess: isSetPhoneOtpSuccess && isAuthorized !== false && !isMyself,
  });

  const press = () => {
    if (isAuthorized === false) redirectToWelcomePage();
    else if (isMyself) handleMessageButtonClick();
    else if (userId) openChannel();
  };

  const hasOpened = useRef(false);
  const openByItself = useEffectEvent(() => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    press();
  });
  const isReady = Boolean(autoOpen && isAuthorized && userId && me);
  useEffect(() => {
    if (isReady) openByItself();
  }, [isReady]);

  return (
    <Button
      variant="ghost-primary"
      testID="user-chat-message-button"
      disabled={loading}
      icon={({ color, size }) => <BaseIcon name="Messages" style={{ color, fontSize: size }} />}
      onPress={press}
    >
      {t('common:message')}
    </Button>
  );
};
