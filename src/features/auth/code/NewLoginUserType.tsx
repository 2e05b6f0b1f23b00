/*
 * Asks for the type of account and passes it to the name step, along with the parameters received
 * so far.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { AUTH_ROUTE } from '@/navigation/routes';
import type { UserTypeEnum } from '@/shared-common/schema.generated';
import { ChoiceStep } from '../registration/ChoiceStep';
import { trackUserTypeProperty } from '../tracking/userProperties';
import type { CodeSignUpParams } from './codeParams';

export const NewLoginUserType = () => {
  const navigation = useNavigation();
  const params = useRoute().params as CodeSignUpParams; // the step before gives them
  const form = useForm<{ type: UserTypeEnum }>();

  const goOn = () => {
    const selectedType = form.watch('type');
    trackUserTypeProperty(selectedType);
    // Spreading `params` keeps the registration token and any intent chosen before. Where this was
    // the first question, `selectedIntent` simply stays absent.
    navigation.navigate(AUTH_ROUTE.NewLoginNameCollection, { ...params, selectedType });
  };

  return <ChoiceStep form={form} name="type" testID="new-login-user-type-continue" onContinue={goOn} />;
};
