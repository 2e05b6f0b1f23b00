import { useNavigation } from '@react-navigation/native';
import { AUTH_ROUTE } from '@/navigation/routes';
import { UserIntentTypeEnum, UserTypeEnum } from '@/shared-common/schema.generated';
import { trackUserIntentProperty, trackUserTypeProperty } from '../tracking/userProperties';
import { ChoiceStep } from './ChoiceStep';
import { useSignupContext } from './SignupContext';
import { useSocialDefaults } from './useSocialDefaults';

export const SelectUserIntent = () => {
  const navigation = useNavigation();
  const { form } = useSignupContext();
  useSocialDefaults();

  const goOn = () => {
    const intent = form.watch('userIntent');
    if (intent) trackUserIntentProperty(intent);
    // Only who advertises pets can be anything but a private person.
    if (intent === UserIntentTypeEnum.HomeAPet) return navigation.navigate(AUTH_ROUTE.SelectAccountType);
    form.setValue('type', UserTypeEnum.Individual);
    trackUserTypeProperty(UserTypeEnum.Individual);
    navigation.navigate(AUTH_ROUTE.AccountDetails);
  };
  const goBack = () => {
    form.unregister('userIntent', { keepValue: false });
    navigation.goBack();
  };

  return <ChoiceStep form={form} name="userIntent" onContinue={goOn} onBack={goBack} />;
};
