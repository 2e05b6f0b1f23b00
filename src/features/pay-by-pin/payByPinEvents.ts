import { amplitude } from '@/services/analytics/amplitude';
import type { ReservationAdvertProperties } from '@/services/analytics/TrackingPlanEvents';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { findListingAttribute } from '@/shared-frontend/listings/findListingAttribute';
import { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';
import type { ReserveListing } from './payByPinRoutes';

type PetPaymentSource = 'In chat' | 'Reserve Button';

/** Where a reservation began. */
export const getPetPaymentSource = (chatConversationId?: string): PetPaymentSource =>
  chatConversationId ? 'In chat' : 'Reserve Button';

/** No number when one of the two counts is none. */
const countPets = (listing?: ReserveListing | null) => {
  const read = (name: Attribute) => Number(findListingAttribute(listing, name)?.value ?? 0);
  return read(Attribute.numberOfMales) + read(Attribute.numberOfFemales);
};

export const getAdvertPropsForTracking = (listing?: ReserveListing | null): ReservationAdvertProperties => {
  const { 'Pet ID': _petId, 'Ad Pet Sex': _sex, ...advert } = getTrackingAdvertProperties(listing);
  const count = countPets(listing);
  return { ...advert, ...(count && { 'Ad Items Count': count }) };
};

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
