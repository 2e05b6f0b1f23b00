import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { UserInfoSelector } from '@/mobile-ui-library/user-info/UserInfoSelector';
import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import type { UserTypeEnum } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { AuthHeader } from '../frame/AuthHeader';
import { BackButton } from '../frame/BackButton';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';

/** The questions of a sign-up that are answered by choosing, each under the name of its field. */
const questions = {
  userIntent: {
    title: 'signup:userIntentTitle',
    userInfo: marketplace.userIntentOptions,
    makeTitle: (intent: string) => `userIntent:${intent}.title`,
    makeDescription: (intent: string) => `userIntent:${intent}.description`,
  },
  type: {
    title: 'signup:userTypeTitle',
    userInfo: marketplace.accountTypes,
    makeTitle: (type: string) => makeAccountTypeKey(type as UserTypeEnum), // one of `userInfo`
    makeDescription: (type: string) => `accountTypes:${type}.description`,
  },
};

type Props = {
  form: Pick<FormContract, 'register' | 'watch' | 'setValue'>;
  name: keyof typeof questions;
  testID?: string;
  onContinue: () => void;
  onBack?: () => void;
};

export const ChoiceStep = ({ form, name, testID, onContinue, onBack }: Props) => {
  const { title, ...question } = questions[name];
  const { register, watch, setValue } = form;
  return (
    <BaseSignupScreen>
      <ContentBox style={{ alignItems: 'stretch' }}>
        <AuthHeader title={t(title)} />
        <UserInfoSelector {...question} {...{ register, watch, setValue }} name={name} />
        <View className="gap-400">
          <Button size="large" testID={testID} disabled={!watch(name)} onPress={onContinue}>
            {t('signup:continue')}
          </Button>
          {onBack && <BackButton onPress={onBack} />}
        </View>
      </ContentBox>
    </BaseSignupScreen>
  );
};
