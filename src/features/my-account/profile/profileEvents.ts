/*
 * Reports what happens to the profile to analytics, turning the app's argument names into the
 * property names of the events.
 */
import { amplitude } from '@/services/analytics/amplitude';

export const profileUpdateStartedAmplitudeEvent = ({ route }: { route: 'Profile Settings' | 'Unknown' }) =>
  amplitude.profileUpdateStarted({ 'Profile Update Route': route });

export const viewMyProfileCtaClickedAmplitudeEvent = ({ isBreeder }: { isBreeder: boolean }) =>
  amplitude.viewMyProfileCtaClicked({ 'Is Breeder': isBreeder });

/**
 * The flag goes out as `Is Seller` here, but as `Is Breeder` in the event above.
 */
export const profileUpdatedAmplitudeEvent = ({ isBreeder }: { isBreeder: boolean }) =>
  amplitude.profileUpdated({ 'Is Seller': isBreeder });

export const profileAboutSectionAddedAmplitudeEvent = () => amplitude.profileAboutUsAdded();
