import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { showAlert } from '@/platform/showAlert';
import { storeReview } from '@/platform/storeReview';
import { logger } from '@/services/logger/logger';
import { UserStateContext } from '@/services/user/userContexts';
import { capitalize } from '@/shared-frontend/search/capitalize';
import { t } from '@/translations/i18n';
import { sendFeedback } from './sendFeedback';

type Props = {
  canQueryUser: boolean;
  isModalVisible: boolean;
  /** Shows or hides the feedback form. */
  onShowModal: (isVisible: boolean) => void;
  /** Once for each time that the question is put. */
  onQueryUser: () => void;
};

const requestReview = () =>
  storeReview.request().catch((error: unknown) => logger.recordError(error, 'InAppReviewRequestError'));

/** Asks whether people enjoy the app: those who do may rate it, the others may say why. */
export const AppStoreRatingModal = ({ canQueryUser, isModalVisible, onShowModal, onQueryUser }: Props) => {
  const { user } = useContext(UserStateContext);
  const { errorNotification } = useNotification();
  const { getValues, ...form } = useForm({ defaultValues: { message: '' } });
  const [isSent, setIsSent] = useState(false);

  const ask = useEffectEvent(() => {
    onQueryUser();
    showAlert(t('appStoreRatingFeedback:initialQuestion'), '', [
      { text: t('common:no'), onPress: () => onShowModal(true) },
      { text: t('common:yes'), onPress: requestReview },
    ]);
  });
  useEffect(() => {
    if (canQueryUser) ask();
  }, [canQueryUser]);

  const send = () =>
    sendFeedback(getValues('message'), user).then(
      () => setIsSent(true),
      (error: unknown) => {
        logger.recordError(error, 'AppFeedbackEmailSendError');
        errorNotification('common:unknownErrorMobile');
      },
    );

  return (
    <BaseModal
      visible={isModalVisible}
      title={t('appStoreRatingFeedback:title')}
      onRequestClose={() => onShowModal(false)}
      footer={
        !isSent && (
          <View className="mt-300 px-300">
            <Button onPress={send}>{capitalize(t('common:submit'))}</Button>
          </View>
        )
      }
    >
      {isSent ? (
        <TextPStandard className="text-center">
          {t('appStoreRatingFeedback:form.feedbackSentMessage')}
        </TextPStandard>
      ) : (
        <>
          <TextPStandard className="mb-300">{t('appStoreRatingFeedback:form.header')}</TextPStandard>
          <TextField
            name="message"
            {...form}
            multiline
            numberOfLines={4}
            isClearable={false}
            style={{ height: 120 }}
            placeholder={t('appStoreRatingFeedback:form.messageField')}
          />
        </>
      )}
    </BaseModal>
  );
};
