import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { t } from '@/translations/i18n';
import { useResendActivationLinkMutation } from '../auth.generated';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';

/** After a sign-up with a password: the link that activates the account has been sent. */
export const ActivateEmail = () => {
  const navigation = useNavigation();
  const { email = '' } = useUnwrapParams<{ email: string }>();
  const { successNotification, graphqlErrorNotification } = useNotification();
  const [resend, { loading }] = useResendActivationLinkMutation({
    onError: graphqlErrorNotification,
    onCompleted: () => successNotification('signup:activationMailResendSuccess'),
  });

  return (
    <BaseSignupScreen>
      <ContentBox>
        <BaseIcon svg name="EmailLock" width={160} height={160} />
        <View className="w-full items-center gap-200">
          <TextH4Small role="heading">{t('signup:checkYourEmail').trim()}</TextH4Small>
          <TextPStandard className="text-center text-content-secondary">
            {t('signup:checkYourEmailDetails')}
          </TextPStandard>
          <TextH6SemiBold className="w-full text-center">{email}</TextH6SemiBold>
        </View>
        <Button
          size="large"
          className="w-full"
          loading={loading}
          onPress={() => resend({ variables: { email } })}
        >
          {t('signup:requestNewEmailActivation')}
        </Button>
        <BaseLink text={t('login:backToLogin')} onPress={() => navigation.goBack()} />
      </ContentBox>
    </BaseSignupScreen>
  );
};
