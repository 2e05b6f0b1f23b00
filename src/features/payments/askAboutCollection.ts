import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { isRefusal } from '@/services/graphql/serverErrors';
import { PetPaymentStatus } from '@/shared-common/schema.generated';
import { GetPetPaymentDocument, IsEligibleForPetPaymentBenefitDocument } from './payments.generated';

/** What the server refuses to tell counts as no. Rejects while nobody answers. */
const ask = <TData>(
  client: ApolloClient,
  query: TypedDocumentNode<TData, { petPaymentId: string }>,
  petPaymentId: string,
) =>
  client
    .query({ query, variables: { petPaymentId }, fetchPolicy: 'network-only' })
    .then(({ data }) => data)
    .catch((failure) => {
      if (!isRefusal(failure)) throw failure;
      return undefined;
    });

/** The answer may have been lost, not the work, and the server refuses a second completion. */
export const isCollectedAlready = async (client: ApolloClient, petPaymentId: string) =>
  (await ask(client, GetPetPaymentDocument, petPaymentId))?.getPetPayment?.state ===
  PetPaymentStatus.Completed;

export const getBenefit = async (client: ApolloClient, petPaymentId: string) =>
  (await ask(client, IsEligibleForPetPaymentBenefitDocument, petPaymentId))?.isEligibleForPetPaymentBenefit;
