import { amplitude } from '@/services/analytics/amplitude';
import type { KycStartedSource } from '../paymentsRoutes';

export const sendKycStartedAmplitudeEvent = ({ source }: { source: KycStartedSource }) =>
  amplitude.kycStarted({ Source: source });
