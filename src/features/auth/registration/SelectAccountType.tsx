import { useNavigation } from '@react-navigation/native';
import { AUTH_ROUTE } from '@/navigation/routes';
import { trackUserTypeProperty } from '../tracking/userProperties';
import { ChoiceStep } from './ChoiceStep';
import { useSignupContext } from './SignupContext';
import { useSocialDefaults } from './useSocialDefaults';

export const SelectAccountType = () => {
  const navigation = useNavigation();
  const { form } = useSignupContext();
  useSocialDefaults();

  const goOn = () => {
    trackUserTypeProperty(form.watch('type') ?? '');
    navigation.navigate(AUTH_ROUTE.AccountDetails);
  };
  return <ChoiceStep form={form} name="type" onContinue={goOn} onBack={() => navigation.goBack()} />;
};
