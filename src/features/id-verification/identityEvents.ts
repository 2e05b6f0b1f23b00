import { amplitude } from '@/services/analytics/amplitude';

/** Where a person came to the page about the check from. */
export const IdVerificationOstrellSource = {
  UserProfile: 'user_profile',
  ThankYouPage: 'thank_you',
} as const;
export type IdVerificationOstrellSource =
  (typeof IdVerificationOstrellSource)[keyof typeof IdVerificationOstrellSource];

/** Where the check was started. */
export const OnfidoIdvOstrellSource = {
  IdVerificationPage: 'id_verification_page',
  MyAccountPage: 'my_account_page',
} as const;
export type OnfidoIdvOstrellSource = (typeof OnfidoIdvOstrellSource)[keyof typeof OnfidoIdvOstrellSource];

type From<TSource> = { ostrell_source: TSource };

export const sendIdVerificationStartedAmplitudeEvent = (from: From<IdVerificationOstrellSource>) =>
  amplitude.idVerificationStarted({ Source: from.ostrell_source });

export const sendOnfidoIdvStartedAmplitudeEvent = (from: From<OnfidoIdvOstrellSource>) =>
  amplitude.onfidoIdvStarted({ Source: from.ostrell_source });

export const sendIdvCompleteAmplitudeEvent = () => amplitude.idvComplete();

export const sendIdvCompleteBannerSeenAmplitudeEvent = () => amplitude.idvCompleteBannerSeen();
