import type { NegotiationViewModel } from './useNegotiation';

/** The same for as long as a window over the conversation speaks of what holds: of this step, and of these pets. */
export const getReservationKey = ({
  negotiation,
  pets,
}: Pick<NegotiationViewModel, 'negotiation' | 'pets'>) =>
  [
    negotiation.startedAt,
    negotiation.details?.status,
    negotiation.isDisabled,
    ...pets.map(({ id }) => id).sort(),
  ].join();
