import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { Button } from '@/mobile-ui-library/button/Button';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { UserStateContext } from '@/services/user/userContexts';
import { t } from '@/translations/i18n';
import {
  IdVerificationOstrellSource,
  OnfidoIdvOstrellSource,
  sendIdVerificationStartedAmplitudeEvent,
  sendOnfidoIdvStartedAmplitudeEvent,
} from './identityEvents';
import { IdVerificationHeader } from './landing/IdVerificationHeader';
import { IdVerificationHowItWorks } from './landing/IdVerificationHowItWorks';
import { IdVerificationPros } from './landing/IdVerificationPros';
import { useFetchUserIdentityStatus } from './useFetchUserIdentityStatus';
import { useIdVerification } from './useIdVerification';

/** What the check brings and how it goes, with the way into it. */
export const IdVerificationLandingScreen = () => {
  const navigation = useNavigation();
  const { ostrell_source = IdVerificationOstrellSource.UserProfile } = useUnwrapParams<{
    ostrell_source: IdVerificationOstrellSource;
  }>();
  const { user } = useContext(UserStateContext);
  const { getMyIdVerificationStatus } = useFetchUserIdentityStatus({ user });
  const { loading, runIDVerification } = useIdVerification({
    getMyIdVerificationStatus,
    onSuccess: () => navigation.navigate(MY_ACCOUNT_ROUTE.IdVerificationConfirmation),
  });

  useEffect(() => {
    sendIdVerificationStartedAmplitudeEvent({ ostrell_source });
  }, [ostrell_source]);

  const verify = () => {
    sendOnfidoIdvStartedAmplitudeEvent({ ostrell_source: OnfidoIdvOstrellSource.IdVerificationPage });
    return runIDVerification();
  };

  return (
    <BaseScreen>
      <ScrollView className="flex-1" contentContainerClassName="pb-300">
        <IdVerificationHeader loading={loading} onVerifyPress={verify} />
        <IdVerificationPros />
        <IdVerificationHowItWorks />
      </ScrollView>
      <View className="flex-row gap-200 rounded-t-[16px] border border-border-secondary border-b-0 bg-surface-primary px-300 py-250">
        <Button variant="tertiary" className="flex-1" onPress={() => navigation.goBack()}>
          {t('idVerification:footer.cancel')}
        </Button>
        <Button className="flex-1" loading={loading} onPress={verify}>
          {t('idVerification:footer.primary')}
        </Button>
      </View>
    </BaseScreen>
  );
};
