/*
 * Sends the analytics event for the choice made in the reservation modal, together with the
 * reservation it was about.
 */
import { amplitude } from '@/services/analytics/amplitude';
import type { OngoingNegotiation } from '../opener/useStreamChatChannelOpener';

/**
 * The constant and the type below share a name, so a new entry here widens the type by itself.
 */
export const NegotiationOngoingAction = {
  KeepReservation: 'KeepReservation',
  CancelReservation: 'CancelReservation',
} as const;
export type NegotiationOngoingAction =
  (typeof NegotiationOngoingAction)[keyof typeof NegotiationOngoingAction];

export const switchPuppyContextAmplitudeEvent = ({
  action,
  petReservationStatus,
  channelId,
  listingId,
  petId,
}: OngoingNegotiation & { action: NegotiationOngoingAction }) =>
  amplitude.switchPuppyContext({
    'Action Type': action,
    'Pet Reservation Status': petReservationStatus,
    'Channel ID': channelId,
    'Listing ID': listingId,
    'Pet ID': petId,
  });
