/*
 * Asks what a new user came for and chooses the next step from the answer. Whoever wants to home a
 * pet goes on to the choice of account type, and others go straight to the name step.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { AUTH_ROUTE } from '@/navigation/routes';
import { UserIntentTypeEnum, UserTypeEnum } from '@/shared-common/schema.generated';
import { ChoiceStep } from '../registration/ChoiceStep';
import { trackUserIntentProperty } from '../tracking/userProperties';
import type { CodeSignUpParams } from './codeParams';

export const NewLoginUserIntent = () => {
  const navigation = useNavigation();
  const params = useRoute().params as CodeSignUpParams; // the code screen gives them
  const form = useForm<{ userIntent: UserIntentTypeEnum }>();

  const goOn = () => {
    const selectedIntent = form.watch('userIntent');
    trackUserIntentProperty(selectedIntent);
    // Only who advertises pets can be anything but a private person.
    if (selectedIntent === UserIntentTypeEnum.HomeAPet) {
      // The old parameters are spread first, so the registration token travels on and the new
      // choice wins over an earlier one.
      navigation.navigate(AUTH_ROUTE.NewLoginUserType, { ...params, selectedIntent });
    } else {
      // The type step is skipped on this path, so its answer is filled in here for the name step.
      const selectedType = UserTypeEnum.Individual;
      navigation.navigate(AUTH_ROUTE.NewLoginNameCollection, { ...params, selectedIntent, selectedType });
    }
  };

  return (
    <ChoiceStep form={form} name="userIntent" testID="new-login-user-intent-continue" onContinue={goOn} />
  );
};
