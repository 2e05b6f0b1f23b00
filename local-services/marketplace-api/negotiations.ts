/*
 * Gathers the negotiation answers, which are written with the reservations, into one table keyed
 * by operation name, and adds no logic of its own.
 */
import {
  acceptNegotiation,
  awaitingKycNegotiation,
  completeNegotiation,
  declineSellerNegotiation,
  requestNegotiation,
  withdrawNegotiation,
  withdrawNegotiationAndSwitchPetContext,
} from '../reservations/requests';
import type { Answer } from './Call';

export const negotiationAnswers = {
  acceptNegotiation,
  awaitingKycNegotiation,
  completeNegotiation,
  declineSellerNegotiation,
  requestNegotiation,
  withdrawNegotiation,
  withdrawNegotiationAndSwitchPetContext,
} satisfies Record<string, Answer>;
