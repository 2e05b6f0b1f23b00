import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { EmailField } from '@/mobile-ui-library/form/EmailField';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { AUTH_ROUTE } from '@/navigation/routes';
import { UserSocialType } from '@/shared-common/enums/UserSocialType';
import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { AuthHeader } from '../frame/AuthHeader';
import { BackButton } from '../frame/BackButton';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';
import { useSignInAttempt } from '../session/useSignInAttempt';
import { sendSignupUserDetailsSeenAmplitudeEvent } from '../tracking/authEvents';
import { AccountFields } from './AccountFields';
import { type AccountField, accountFieldsOf } from './accountFieldsOf';
import { SignUpConsents } from './SignUpConsents';
import { SignupMode, useSignupContext } from './SignupContext';

/** Apple has told the name already. */
const namesFromApple: AccountField[] = ['firstName', 'lastName'];

/** The last step of a sign-up: it registers the user. */
export const AccountDetails = () => {
  const navigation = useNavigation();
  const { form, signupMode, onSignup, isRefused } = useSignupContext();
  const attempt = useSignInAttempt();
  const isSocial = signupMode === SignupMode.Social;
  const [isEmailKnown, setIsEmailKnown] = useState(() => Boolean(form.getValues('email')));
  const [isNameKnown] = useState(() => Boolean(form.getValues('firstName') && form.getValues('lastName')));

  useEffect(() => {
    sendSignupUserDetailsSeenAmplitudeEvent();
  }, []);

  const type = form.watch('type') ?? UserTypeEnum.Individual;
  const isToldByApple = isNameKnown && form.watch('socialType') === UserSocialType.Apple;
  const fields = accountFieldsOf(type).filter((name) => !isToldByApple || !namesFromApple.includes(name));
  const { errors } = form.formState;
  const isWrong = fields.some((name) => errors[name]) || (isSocial && Boolean(errors.email));
  // An address that is refused has to be corrected, whoever has told it.
  if (isEmailKnown && (errors.email || isRefused)) setIsEmailKnown(false);

  const submit = () =>
    onSignup(attempt, (email) =>
      navigation.reset({
        index: 1,
        routes: [{ name: AUTH_ROUTE.Login }, { name: AUTH_ROUTE.ActivateEmail, params: { email } }],
      }),
    );
  const goBack = () => {
    Keyboard.dismiss();
    form.clearErrors('email');
    navigation.goBack();
  };

  return (
    <BaseSignupScreen>
      <ContentBox style={{ alignItems: 'stretch' }}>
        <AuthHeader title={t('signup:accountDetails')} subtitle={t('signup:accountDetailsSubheading')} />
        <TextPStandard className="text-center">
          <RichText
            i18nKey="signup:chosenAccountTypeInfo"
            values={{ accountType: t(makeAccountTypeKey(type)) }}
            components={{ b: TextH6SemiBold }}
          />
        </TextPStandard>
        <View className="gap-250">
          <AccountFields
            form={form}
            fields={fields}
            errors={errors}
            required={fields.filter((name) => name !== 'profileName')}
            validateOnChange
          />
          {isSocial && (
            <EmailField
              {...form}
              placeholder={t('signup:email')}
              error={errors.email}
              disabled={isEmailKnown}
              description={form.watch('email') ? undefined : t('signup:required')}
              validateOnChange
            />
          )}
        </View>
        <SignUpConsents form={form} />
        <Button
          size="large"
          testID="account-details-submit"
          disabled={isWrong}
          loading={attempt.isRunning}
          onPress={submit}
        >
          {t('signup:title')}
        </Button>
        <BackButton onPress={goBack} />
      </ContentBox>
    </BaseSignupScreen>
  );
};
