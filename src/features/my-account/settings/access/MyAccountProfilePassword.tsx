import { useState } from 'react';
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useResetPasswordMutation } from '@/services/session/session.generated';
import { useUserFromToken } from '@/services/session/userFromToken';
import { t } from '@/translations/i18n';
import { MyAccountProfileBox } from '../MyAccountProfileBox';

/** Sends a link with which the password can be changed. */
export const MyAccountProfilePassword = () => {
  const notification = useNotification();
  // A new address counts once it is confirmed, and the token knows it then.
  const email = useUserFromToken()?.email ?? '';
  const [resetPassword, { loading }] = useResetPasswordMutation();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);

  const sendLink = async () => {
    if (!email) {
      notification.errorNotification('common:somethingWentWrong');
      close();
      return;
    }
    await resetPassword({ variables: { email } }).then(() => {
      notification.successNotification('myAccount:profile.passwordResetSuccessTitle');
      close();
    }, notification.graphqlErrorNotification);
  };

  return (
    <MyAccountProfileBox headerText={t('myAccount:profile.password')}>
      <View className="gap-300">
        <TextPStandard>{t('myAccount:profile.passwordResetExplanation')}</TextPStandard>
        <Button
          size="large"
          className="min-w-[50%] self-start"
          disabled={loading}
          onPress={() => setIsAsking(true)}
        >
          {t('myAccount:profile.requestPasswordResetLink')}
        </Button>
      </View>
      <BaseModal
        visible={isAsking}
        title={t('myAccount:profile.needNewPassword')}
        onRequestClose={close}
        footer={
          <View className="flex-row gap-200 px-300 pt-400">
            <Button variant="tertiary" className="flex-1" disabled={loading} onPress={close}>
              {t('common:cancel')}
            </Button>
            <Button className="flex-1" loading={loading} onPress={sendLink}>
              {t('common:confirm')}
            </Button>
          </View>
        }
      >
        <TextPStandard>{t('myAccount:profile.passwordResetExplanation')}</TextPStandard>
        <TextH6SemiBold>{email}</TextH6SemiBold>
      </BaseModal>
    </MyAccountProfileBox>
  );
};
