/*
 * Keeps the reservation that the modal is to ask about; null means there is none, and closing the
 * modal sets it back to null.
 */
import { useState } from 'react';
import type { OngoingNegotiation } from '../opener/useStreamChatChannelOpener';

export type NegotiationOngoingModalData = OngoingNegotiation;

export const useNegotiationOngoingModal = () => {
  const [negotiationOngoingModalData, setNegotiationOngoingModalData] =
    useState<NegotiationOngoingModalData | null>(null);
  return {
    negotiationOngoingModalData,
    setNegotiationOngoingModalData,
    onCloseNegotiationOngoingModal: () => setNegotiationOngoingModalData(null),
  };
};
