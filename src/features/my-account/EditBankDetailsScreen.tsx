import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { BankDetailsForm } from '@/features/payments/BankDetailsForm';
import { AlertText } from '@/mobile-ui-library/AlertText';
import { Button } from '@/mobile-ui-library/button/Button';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { useEditBankDetailsScreenLogic } from './bank-details/useEditBankDetailsScreenLogic';

const EditBankDetails = ({
  state,
  defaultAccountDetails,
}: ReturnType<typeof useEditBankDetailsScreenLogic>) => {
  const scrollView = useRef<ScrollView>(null);
  return (
    <FormScrollView
      ref={scrollView}
      className="flex-1 bg-surface-primary"
      contentContainerClassName="gap-300 p-300"
    >
      <TextH2PalmBig role="heading">{t('petPayment:bankDetails.pageTitle')}</TextH2PalmBig>
      {state.name === 'fetching-data' && <Spinner size="large" className="p-500" />}
      {state.name === 'fetching-data-failed' && (
        <View className="items-center gap-300 py-500">
          <AlertText className="text-center text-error-dark" text={state.error} />
          <Button variant="secondary" onPress={state.action}>
            {t('common:tryAgain')}
          </Button>
        </View>
      )}
      {(state.name === 'editing' || state.name === 'submitting') && (
        <>
          <TextPStandard>{t('petPayment:bankDetails.editDescription')}</TextPStandard>
          <BankDetailsForm
            defaultValues={defaultAccountDetails}
            onSubmit={state.name === 'editing' ? state.action : undefined}
            isLoading={state.name === 'submitting'}
            scrollViewRef={scrollView}
          />
        </>
      )}
    </FormScrollView>
  );
};

/** Exchanges the account to which buyers' payments go. */
export const EditBankDetailsScreen = withLogic(useEditBankDetailsScreenLogic, EditBankDetails);
