/*
 * Collects the account details and consents, then hands them to `useOtpSignup` for registration.
 * The account type chosen earlier decides which fields are shown, and that same list decides when
 * the form counts as complete, so the two can't drift apart.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { t } from '@/translations/i18n';
import { AuthHeader } from '../frame/AuthHeader';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';
import { AccountFields } from '../registration/AccountFields';
import { accountFieldsOf } from '../registration/accountFieldsOf';
import { SignUpConsents } from '../registration/SignUpConsents';
import { useAfterSignIn } from '../session/useAfterSignIn';
import type { CodeSignUpParams } from './codeParams';
import { useOtpSignup } from './useOtpSignup';

/** The last step of a sign-up by code. */
export const NewLoginNameCollection = () => {
  const navigation = useNavigation();
  // The cast checks nothing at run time, and `selectedType` is optional in it, so a route leading
  // here has to set the type: the fields depend on it.
  const params = useRoute().params as CodeSignUpParams; // the step before gives them
  const { form, isSubmitting, onSubmit } = useOtpSignup(params);
  useAfterSignIn();

  const fields = accountFieldsOf(params.selectedType);
  const { errors } = form.formState;
  // A field must be filled and free of errors, since an untouched empty one may have no error yet.
  // With 'Ann' as `firstName` and '' as `lastName`, the second test fails and the button stays
  // disabled.
  const isComplete = fields.every((name) => form.watch(name) && !errors[name]);

  return (
    <BaseSignupScreen>
      <ContentBox style={{ alignItems: 'stretch' }}>
        <AuthHeader title={t('signup:accountDetails')} subtitle={t('signup:accountDetailsSubheading')} />
        <View className="gap-250">
          <AccountFields form={form} fields={fields} errors={errors} validateOnBlur />
        </View>
        <SignUpConsents form={form} />
        <View className="gap-200">
          <Button size="large" disabled={!isComplete} loading={isSubmitting} onPress={onSubmit}>
            {t('signup:continue')}
          </Button>
          <Button variant="ghost-primary" onPress={() => navigation.goBack()}>
            {t('common:goBack')}
          </Button>
        </View>
      </ContentBox>
    </BaseSignupScreen>
  );
};
