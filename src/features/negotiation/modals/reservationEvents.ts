import { getTrackingAdvertProperties } from '@/features/payments/reservedAdvertProperties';
import { amplitude } from '@/services/analytics/amplitude';

type Options = Parameters<typeof getTrackingAdvertProperties>[0];

export const reservationRequestSentAmplitudeEvent = (options: Options) =>
  amplitude.reservationRequestSent(getTrackingAdvertProperties(options));

export const reservationRequestWithdrawnAmplitudeEvent = (options: Options) =>
  amplitude.reservationRequestWithdrawn(getTrackingAdvertProperties(options));
