/*
 * Shows a button with the reserve label whose press opens an explanation instead of starting a
 * reservation. Each press also sends the event, so opening the dialog twice reports two views.
 */
import { useState } from 'react';
import { Button, type ButtonProps } from '@/mobile-ui-library/button/Button';
import { amplitude } from '@/services/analytics/amplitude';
import { t } from '@/translations/i18n';
import { getAdvertPropsForTracking } from '../payByPinEvents';
import type { ReserveListing } from '../payByPinRoutes';
import { PayByPinSellerNonEligibleModal } from './PayByPinSellerNonEligibleModal';

export const sendViewedPayByPinSellerNonEligibleEvent = ({ listing }: { listing?: ReserveListing }) =>
  amplitude.viewedPayByPinSellerNonEligible({
    ...getAdvertPropsForTracking(listing),
    'Seller ID': listing?.user?.id,
  });

/**
 * The label is fixed here, so children can't be passed.
 */
type Props = Omit<ButtonProps, 'children'> & { listing?: ReserveListing };

/** In place of the reserve button, while the seller can't take such payments yet: it says so. */
export const PayByPinSellerNonEligibleButton = ({ listing, ...buttonProps }: Props) => {
  const [isExplained, setIsExplained] = useState(false);
  const explain = () => {
    sendViewedPayByPinSellerNonEligibleEvent({ listing });
    setIsExplained(true);
  };
  // The passed props are spread last: an onPress among them would replace explain, and with it
  // both the event and the dialog.
  return (
    <>
      <Button testID="pay-by-pin-seller-non-eligible-button" onPress={explain} {...buttonProps}>
        {t('payByPin:reserve')}
      </Button>
      <PayByPinSellerNonEligibleModal visible={isExplained} onRequestClose={() => setIsExplained(false)} />
    </>
  );
};
