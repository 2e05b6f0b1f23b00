import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { logger } from '@/services/logger/logger';
import { GetPetPaymentParticipantDocument, type GetPetPaymentParticipantQuery } from '../payments.generated';

type Participant = GetPetPaymentParticipantQuery['getPetPaymentParticipant'];

/** Asks anew each time: an account may have been made since, here or on another device. */
export const useFindParticipant = () => {
  const client = useApolloClient();
  const { graphqlErrorNotification } = useNotification();
  const [isLooking, setIsLooking] = useState(false);

  const tellFailure = (error: unknown) => {
    logger.recordError(error, 'Error fetching PetPaymentParticipant');
    graphqlErrorNotification(error);
    return undefined;
  };

  return {
    isLooking,
    /** Null for a seller without an account at the payment provider, nothing when nobody could tell. */
    findParticipant: async (): Promise<Participant | undefined> => {
      setIsLooking(true);
      const found = await client
        .query({ query: GetPetPaymentParticipantDocument, fetchPolicy: 'network-only' })
        .then(({ data }) => data?.getPetPaymentParticipant ?? null)
        .catch(tellFailure);
      setIsLooking(false);
      return found;
    },
  };
};
