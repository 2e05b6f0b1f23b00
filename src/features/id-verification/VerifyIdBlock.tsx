import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { IdVerificationEducationModal } from './IdVerificationEducationModal';
import {
  IdVerificationOstrellSource,
  OnfidoIdvOstrellSource,
  sendOnfidoIdvStartedAmplitudeEvent,
} from './identityEvents';
import { useIdVerification } from './useIdVerification';

type Props = { isPending?: boolean; getMyIdVerificationStatus?: () => Promise<unknown> };

/** Invites a person to have their identity checked. */
export const VerifyIdBlock = ({ isPending = false, getMyIdVerificationStatus }: Props) => {
  const navigation = useNavigation();
  const [visible, setVisible] = useState(false);
  const { loading, runIDVerification } = useIdVerification({
    getMyIdVerificationStatus,
    onSuccess: () => navigation.navigate(MY_ACCOUNT_ROUTE.IdVerificationConfirmation),
  });
  const start = () => {
    setVisible(false);
    sendOnfidoIdvStartedAmplitudeEvent({ ostrell_source: OnfidoIdvOstrellSource.MyAccountPage });
    runIDVerification();
  };
  const learnMore = () =>
    navigation.navigate(MY_ACCOUNT_ROUTE.IdVerificationLanding, {
      ostrell_source: IdVerificationOstrellSource.UserProfile,
    });

  return (
    <View className="items-start rounded-[8px] bg-info-light p-300">
      <BaseIcon svg name="IdCard" />
      <TextH5SemiBold role="heading" className="mt-250">
        {t('myAccount:profile.trustedUserHeader')}
      </TextH5SemiBold>
      <TextPStandard className="text-content-secondary">
        {t('myAccount:profile.trustedUserDescription')}
      </TextPStandard>
      <View className="mt-250 flex-row flex-wrap items-center gap-300">
        <Button disabled={isPending || loading} onPress={() => setVisible(true)}>
          {t(
            isPending ? 'myAccount:profile.trustedUserActionWaiting' : 'myAccount:profile.trustedUserAction',
          )}
        </Button>
        {!isPending && <BaseLink text={t('myAccount:profile.trustedUserLearnMore')} onPress={learnMore} />}
      </View>
      <IdVerificationEducationModal
        visible={visible}
        loading={loading}
        onClose={() => setVisible(false)}
        onConfirm={start}
      />
    </View>
  );
};
