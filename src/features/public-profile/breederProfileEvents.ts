/*
 * Sends two analytics events about breeder profiles and keeps their spaced property names in one
 * place.
 */
import { amplitude } from '@/services/analytics/amplitude';

/**
 * These values are sent as they stand, so rewording one changes what analytics receives.
 */
export const BreederProfileShareSourceEnum = {
  EditView: 'Account - Edit view',
  PublicView: 'Breeder profile - public view',
} as const;
export type BreederProfileShareSourceEnum =
  (typeof BreederProfileShareSourceEnum)[keyof typeof BreederProfileShareSourceEnum];

export const sendBreederProfileSharedAmplitudeEvent = ({
  eventSource,
}: {
  eventSource: BreederProfileShareSourceEnum;
}) => amplitude.breederProfileShared({ 'Event Source': eventSource });

export const sendBreederProfileViewedAmplitudeEvent = ({
  breederId,
  eventSource,
}: {
  breederId: string;
  /**
   * Any text or none, whereas sharing accepts only the two sources above.
   */
  eventSource?: string;
}) => amplitude.breederProfileViewed({ 'Breeder ID': breederId, 'Event Source': eventSource });
