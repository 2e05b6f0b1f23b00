import { getTrackingAdvertProperties } from '@/features/payments/reservedAdvertProperties';
import { amplitude } from '@/services/analytics/amplitude';

type Options = Parameters<typeof getTrackingAdvertProperties>[0] & {
  confirmedPrice: number;
  confirmedDeposit: number;
};

export const petPaymentPriceConfirmedAmplitudeEvent = ({
  metadata,
  marketplace,
  confirmedPrice,
  confirmedDeposit,
}: Options) =>
  amplitude.petPaymentPriceConfirmed({
    ...getTrackingAdvertProperties({ marketplace, metadata }),
    'Confirmed Deposit': confirmedDeposit,
    'Confirmed Price': confirmedPrice,
    'Has Completed KYC?': metadata.listing?.isSellerVerified,
    'Initiated By': metadata.negotiation?.initiatedBy ?? '',
  });
