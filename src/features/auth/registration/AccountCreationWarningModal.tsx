import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { BottomModal } from '@/mobile-ui-library/base/BottomModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { AUTH_ROUTE } from '@/navigation/routes';
import { setInitialSignupStep } from '@/navigation/setInitialSignupStep';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { t } from '@/translations/i18n';
import type { SocialSignupParams } from '../social/SocialSignupParams';
import { sendNewAccountWarningSeenAmplitudeEvent } from '../tracking/authEvents';

const text = (key: string, values?: Record<string, unknown>) =>
  t(`login:accountCreationWarningModal.${key}`, values);

/** Asks whoever signs up with a social account that has no user yet whether they have another account. */
export const AccountCreationWarningModal = () => {
  const navigation = useNavigation();
  const account = useUnwrapParams<SocialSignupParams>();
  const { email, socialType, ostrell_source } = account;

  useEffect(() => {
    if (socialType && ostrell_source) {
      sendNewAccountWarningSeenAmplitudeEvent({ loginMethod: socialType, ostrell_source });
    }
  }, [socialType, ostrell_source]);

  const replaceWith = (route: string, params: object) => () =>
    navigation.dispatch(StackActions.replace(route, params));
  const openLogin = replaceWith(AUTH_ROUTE.Login, { previousRoute: undefined });

  return (
    <BottomModal visible title={text('title')} onRequestClose={openLogin}>
      <View testID="account-creation-warning-modal" className="gap-300">
        <View className="items-center">
          <BaseIcon svg name="Feedback" width={120} height={120} />
        </View>
        <TextH4Small role="heading" className="text-center">
          {text('info')}
        </TextH4Small>
        {email ? (
          <View className="gap-100">
            <TextH6SemiBold>{text('email')}</TextH6SemiBold>
            <View className="rounded-[8px] bg-surface-background p-250">
              <TextPStandard numberOfLines={2} ellipsizeMode="middle">
                {email}
              </TextPStandard>
            </View>
            <TextPCaption className="text-content-secondary">
              {text('informationProvidedBy', { loginProvider: socialType })}
            </TextPCaption>
          </View>
        ) : null}
        <TextPStandard className="text-content-secondary">{text('description')}</TextPStandard>
        <View className="flex-row gap-200">
          <Button
            className="flex-1"
            variant="secondary"
            testID="account-creation-warning-modal-login-button"
            onPress={openLogin}
          >
            {text('goToLogin')}
          </Button>
          <Button
            className="flex-1"
            testID="account-creation-warning-modal-continue-button"
            onPress={replaceWith(setInitialSignupStep(), account)}
          >
            {text('continue')}
          </Button>
        </View>
      </View>
    </BottomModal>
  );
};
