import { NegotiationStatus } from '@/shared-common/schema.generated';
import type { NegotiationViewModel } from './useNegotiation';

/** Before anything is paid, whoever has asked may take it back, and later the buyer. The other side may decline. */
export const withdrawOrDecline = ({
  currentUser,
  negotiation,
}: Pick<NegotiationViewModel, 'currentUser' | 'negotiation'>) => {
  const canWithdraw =
    negotiation.details?.status === NegotiationStatus.Requested
      ? currentUser.isSeller === negotiation.isInitiatedBySeller
      : currentUser.isBuyer;
  return canWithdraw ? 'withdraw' : 'decline';
};
