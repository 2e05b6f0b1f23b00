import { amplitude } from '@/services/analytics/amplitude';
import { AmplitudeUserProperties } from '@/services/analytics/userProperties';

export const AmplitudeUserIntentValue = { Buyer: 'Buyer', Seller: 'Seller' } as const;
export const AmplitudeUserTypeValue = {
  Individual: 'Individual',
  Breeder: 'Breeder',
  Rescue: 'Rescue',
} as const;

// Both are looked up by what the form holds; a choice without an entry sets nothing.
const intentValues: Record<string, string | undefined> = {
  FindAPet: AmplitudeUserIntentValue.Buyer,
  HomeAPet: AmplitudeUserIntentValue.Seller,
  StudService: AmplitudeUserIntentValue.Seller,
};
const typeValues: Record<string, string | undefined> = AmplitudeUserTypeValue;

const track = (property: string, value?: string) => {
  if (value) amplitude.trackUserProperty(property, value);
};

export const trackUserIntentProperty = (intent: string) =>
  track(AmplitudeUserProperties.UserIntent, intentValues[intent]);

export const trackUserTypeProperty = (type: string) =>
  track(AmplitudeUserProperties.UserType, typeValues[type]);
