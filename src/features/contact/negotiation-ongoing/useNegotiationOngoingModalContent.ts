/*
 * Picks the content builder for a reservation status and calls it with the translator and the two
 * handlers. Where the map has no entry the result is null, and the modal renders nothing.
 */
import type { PetReservationStatus } from '@/shared-common/schema.generated';
import type { Translate } from '@/translations/i18n';
import {
  type NegotiationOngoingModalContent,
  negotiationOngoingModalConfigMap,
} from './negotiationOngoingModalConfigMap';

type Options = {
  petReservationStatus: PetReservationStatus;
  t: Translate;
  onCloseModal: () => void;
  onCancelReservation: () => void;
};

/** Nothing for a status that this version of the app doesn't know. */
export const useNegotiationOngoingModalContent = ({
  petReservationStatus,
  ...actions
}: Options): NegotiationOngoingModalContent | null =>
  negotiationOngoingModalConfigMap[petReservationStatus]?.(actions) ?? null;
