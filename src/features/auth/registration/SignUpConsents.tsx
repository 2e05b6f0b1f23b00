import { StackActions, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { links, StaticRoute } from '@/features/menu/staticPages';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { CheckboxField } from '@/mobile-ui-library/form/CheckboxField';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { MENU_ROUTE, ROOT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';

/** The newsletter, and the terms that a new account accepts. They open over the sign-up. */
export const SignUpConsents = ({ form }: { form: Omit<FormContract, 'name' | 'error'> }) => {
  const navigation = useNavigation();
  const openTerms = () =>
    navigation.dispatch(
      StackActions.push(ROOT_ROUTE.Menu, {
        screen: MENU_ROUTE.StaticPage,
        params: { url: links[StaticRoute.terms]?.url },
      }),
    );
  return (
    <View className="gap-300">
      <CheckboxField
        {...form}
        name="receiveNewsletter"
        label={t('signup:newsletterAgreement')}
        style={{ paddingBottom: 0 }}
      />
      <TextPStandard className="text-content-secondary">
        <RichText
          i18nKey="signup:termsAndConditionsNotice"
          components={{ 'terms-link': <BaseLink onPress={openTerms} /> }}
        />
      </TextPStandard>
    </View>
  );
};
