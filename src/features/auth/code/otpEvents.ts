/*
 * Sends the three analytics events of the code step, each with its route and market.
 */
import { Config } from '@/config/Config';
import { amplitude } from '@/services/analytics/amplitude';

type Route = { auth_route: 'login' | 'signup' };

export const getOtpMarket = () => Config.TARGET_DOMAIN ?? '';

/**
 * The event's name is fixed at load, while the market is read at each call.
 */
const send =
  (name: string) =>
  ({ auth_route }: Route) =>
    amplitude.trackEvent(name, { auth_route, market: getOtpMarket() });

export const sendOtpScreenViewedAmplitudeEvent = send('OTP Screen Viewed');
export const sendOtpSubmittedAmplitudeEvent = send('OTP Submitted');
export const sendOtpVerifiedAmplitudeEvent = send('OTP Verified');
