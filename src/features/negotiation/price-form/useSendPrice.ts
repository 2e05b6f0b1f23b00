/*
 * Offers one `send` over three mutations and picks the one that fits the seller's verification and
 * who initiated. All three share the same error handler, and `loading` is true while one of them
 * is running.
 */
import type { NegotiationInput } from '@/shared-common/schema.generated';
import { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import type { Notification } from '../modals/tellOutcome';
import {
  useChatNegotiationAcceptPaymentMutation,
  useChatNegotiationAwaitingKycMutation,
  useChatNegotiationRequestPaymentMutation,
} from '../negotiation.generated';

type Options = {
  notification: Notification;
  isSellerKycConfirmed: boolean;
  initiatedBy?: NegotiationInitiatedBy;
};

/** A seller without an account at the payment provider sets the price too, but has to be verified first. */
export const useSendPrice = ({ notification, isSellerKycConfirmed, initiatedBy }: Options) => {
  // With an `onError` handler Apollo resolves a failed mutation without data instead of rejecting,
  // so `send` needs no try/catch.
  const handlers = { onError: notification.graphqlErrorNotification };
  const [invite, inviting] = useChatNegotiationRequestPaymentMutation(handlers);
  const [accept, accepting] = useChatNegotiationAcceptPaymentMutation(handlers);
  const [awaitKyc, waiting] = useChatNegotiationAwaitingKycMutation(handlers);
  return {
    loading: inviting.loading || accepting.loading || waiting.loading,
    /** Nothing when the request failed. */
    send: async (input: NegotiationInput): Promise<{ success?: boolean | null } | null | undefined> => {
      const variables = { input };
      // Has to come first: an unverified seller takes this path whether they invited the buyer or
      // were asked.
      if (!isSellerKycConfirmed) {
        const { data } = await awaitKyc({ variables });
        // Missing data is passed on as it is and means failure. Data whose field is null becomes
        // `{}`, so the caller can tell an answer without success from a failed request.
        return data && (data.awaitingKycNegotiation ?? {});
      }
      if (initiatedBy === NegotiationInitiatedBy.Seller) {
        const { data } = await invite({ variables });
        return data && (data.requestNegotiation ?? {});
      }
      // Also the path when `initiatedBy` is unknown.
      const { data } = await accept({ variables });
      return data && (data.acceptNegotiation ?? {});
    },
  };
};
