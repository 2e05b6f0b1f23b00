import { useEffect } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { amplitude } from '@/services/analytics/amplitude';
import { formatDate } from '@/shared-frontend/format/formatDate';
import { RichText } from '@/translations/RichText';
import type { ConfirmCollectionSuccessRouteParams } from '../../paymentsRoutes';

type Props = Omit<ConfirmCollectionSuccessRouteParams, 'error' | 'warning'>;

export const PetInsuranceData = ({
  provider,
  policyNumber,
  policyNumbers,
  coverStartDate,
  coverEndDate,
}: Props) => {
  useEffect(() => {
    amplitude.insuranceActivationSuccessSeen();
  }, []);
  return (
    <View className="mt-400 w-full gap-100 rounded-[8px] bg-blue-100 p-300">
      <BaseIcon svg name="AgriaLogo" width={80} height={32} />
      <TextPCaption>
        <RichText
          i18nKey="petInsurance:insuranceActivated.policyText"
          values={{
            policyNumber: policyNumbers?.length ? policyNumbers.join(', ') : policyNumber,
            coverStartDate: formatDate(coverStartDate),
            coverEndDate: formatDate(coverEndDate),
            provider,
          }}
          components={{ b: TextPCaptionSemiBold }}
        />
      </TextPCaption>
    </View>
  );
};
