import { amplitude } from '@/services/analytics/amplitude';

export const buyerApplicationSeenAmplitudeEvent = () => amplitude.buyerApplicationSeen();
export const sendBuyerApplicationStartedAmplitudeEvent = () => amplitude.buyerApplicationStarted();
