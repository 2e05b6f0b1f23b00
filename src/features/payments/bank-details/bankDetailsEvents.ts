import { amplitude } from '@/services/analytics/amplitude';
import type { BankDetailsOstrellSource } from '../paymentsRoutes';

export const UserBankDetailsSetup = {
  FirstTimeSetup: 'First Time Setup',
  Returning: 'Returning',
} as const;
export type UserBankDetailsSetup = (typeof UserBankDetailsSetup)[keyof typeof UserBankDetailsSetup];

type Properties = { source: BankDetailsOstrellSource; setupStatus: UserBankDetailsSetup };

export const sendBankDetailsSeenAmplitudeEvent = ({ source, setupStatus }: Properties) =>
  amplitude.bankDetailsSeen({ Source: source, 'Setup Status': setupStatus });

export const sendBankDetailsSubmittedAmplitudeEvent = ({ source, setupStatus }: Properties) =>
  amplitude.bankDetailsSubmitted({ Source: source, 'Setup Status': setupStatus });
