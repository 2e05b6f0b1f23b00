import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNavigationOptions } from '@/navigation/useNavigationOptions';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { BankDetailsForm } from '../BankDetailsForm';
import { type AddBankDetailsRouteParams, BankDetailsOstrellSource } from '../paymentsRoutes';
import { InstantPayoutWarning } from './InstantPayoutWarning';
import { useAddBankDetailsScreenLogic } from './useAddBankDetailsScreenLogic';

const useRouteLogic = () => {
  const { pageEntryRoute = BankDetailsOstrellSource.DirectNavigation } =
    useUnwrapParams<AddBankDetailsRouteParams>();
  return useAddBankDetailsScreenLogic({ pageEntryRoute });
};

const AddBankDetailsView = ({ loading, action, shouldShowWarning }: ReturnType<typeof useRouteLogic>) => {
  useNavigationOptions({ backButton: 'regular' });
  const scrollViewRef = useRef<ScrollView>(null);
  return (
    <FormScrollView
      ref={scrollViewRef}
      className="flex-1 bg-surface-primary"
      contentContainerClassName="px-300 pt-200 pb-400"
    >
      <TextH2PalmBig role="heading">{t('petPayment:bankDetails.header')}</TextH2PalmBig>
      <TextPStandard className="mt-200 mb-400 text-content-secondary">
        {t('petPayment:bankDetails.description')}
      </TextPStandard>
      <BankDetailsForm
        isLoading={loading}
        onSubmit={action}
        scrollViewRef={scrollViewRef}
        warningNode={shouldShowWarning && <InstantPayoutWarning />}
      />
    </FormScrollView>
  );
};

export const AddBankDetailsScreen = withLogic(useRouteLogic, AddBankDetailsView);
