import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import type { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { t } from '@/translations/i18n';
import { MentionUsHint } from './MentionUsHint';

export type ContactActionsProps = {
  /** Who is to be contacted. */
  userId?: string;
  user?: { id: string } | null;
  listing?: { id: string; slug?: string | null; petSlug?: string | null };
  petId?: string;
  chatSource?: ChatOstrellSource;
  showMessageButton?: boolean;
  showPhoneNumber?: boolean;
  shouldShowReserveButton?: boolean;
  isUserProfile?: boolean;
  testIDSuffix?: string;
  openChatOnMount?: boolean;
};

/** The ways to reach a seller. They are shown, and wait for the conversations to be built. */
export const ContactActions = ({
  petId,
  showMessageButton = false,
  showPhoneNumber = false,
  shouldShowReserveButton = false,
  testIDSuffix = '',
}: ContactActionsProps) => {
  const buttons = [
    {
      isShown: showMessageButton,
      icon: 'Messages',
      text: t('common:message'),
      testID: ['start-coversation-message-button', testIDSuffix].filter(Boolean).join('-'),
    },
    { isShown: showPhoneNumber, icon: 'Phone', text: t('phoneNumber:showPhoneNumber') },
    { isShown: shouldShowReserveButton && Boolean(petId), icon: 'Pin', text: t('payByPin:reserve') },
  ].filter(({ isShown }) => isShown);

  return (
    <View className="gap-250">
      {buttons.map(({ icon, text, testID }, index) => (
        <Button
          key={icon}
          disabled
          size="large"
          variant={index ? 'tertiary' : 'primary'}
          testID={testID}
          icon={({ color, size }) => <BaseIcon name={icon} style={{ color, fontSize: size }} />}
        >
          {text}
        </Button>
      ))}
      {!showMessageButton && <MentionUsHint />}
    </View>
  );
};
