import { amplitude } from '@/services/analytics/amplitude';
import type { ReserveListing } from './payByPinRoutes';
import { getAdvertPropsForTracking, getPetPaymentSource } from './payByPinTracking';

type Start = { listing?: ReserveListing; chatConversationId?: string };

const describe = ({ listing, chatConversationId }: Start) => ({
  ...getAdvertPropsForTracking(listing),
  'Pet Payment Source': getPetPaymentSource(chatConversationId),
});

export const sendPayByPinPinScreenShownAmplitudeEvent = (start: Start) => {
  amplitude.payByPinPinScreenShown(describe(start));
};

export const sendPayByPinPinSubmittedAmplitudeEvent = (start: Start) => {
  amplitude.payByPinPinSubmitted(describe(start));
};

export const sendPayByPinStartedAmplitudeEvent = ({ chatConversationId }: Start) => {
  amplitude.payByPinStarted({ 'Pet Payment Source': getPetPaymentSource(chatConversationId) });
};
