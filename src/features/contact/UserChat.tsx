import { useContext } from 'react';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { UserStateContext } from '@/services/user/userContexts';
import { t } from '@/translations/i18n';
import { useHandleMyOwnListingContactActions } from './useHandleMyOwnListingContactActions';
import { usePressByItself } from './usePressByItself';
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
  const { handleMessageButtonClick } = useHandleMyOwnListingContactActions({
    notifications: useNotification(),
  });
  const { openChannel, loading } = useStreamChatChannelEnhancedOpener({
    user,
    showIsPhoneOtpModal,
    isSetPhoneOtpSuccess,
  });

  const press = () => {
    if (isAuthorized === false) redirectToWelcomePage();
    else if (userId === me?.id) handleMessageButtonClick();
    else if (userId) openChannel();
  };
  usePressByItself('openChatOnMount', Boolean(autoOpen && isAuthorized && userId && me), press);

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
