import { lazyPart } from '@/navigation/lazyPart';

/** The steps of a reservation, which open over the conversation. */
export const reservationScreens = {
  NegotiationBuyerRequestModalScreen: lazyPart(
    async () =>
      (await import('@/features/negotiation/NegotiationBuyerRequestModalScreen'))
        .NegotiationBuyerRequestModalScreen,
  ),
  ChatNegotiationAcceptPaymentModalScreen: lazyPart(
    async () =>
      (await import('@/features/negotiation/ChatNegotiationAcceptPaymentModalScreen'))
        .ChatNegotiationAcceptPaymentModalScreen,
  ),
  ChatNegotiationInviteToReserveNonKycModalScreen: lazyPart(
    async () =>
      (await import('@/features/negotiation/ChatNegotiationInviteToReserveNonKycModalScreen'))
        .ChatNegotiationInviteToReserveNonKycModalScreen,
  ),
  NegotiationWithdrawRequestModalScreen: lazyPart(
    async () =>
      (await import('@/features/negotiation/NegotiationWithdrawRequestModalScreen'))
        .NegotiationWithdrawRequestModalScreen,
  ),
  NegotiationSellerDeclineRequestModal: lazyPart(
    async () =>
      (await import('@/features/negotiation/NegotiationSellerDeclineRequestModal'))
        .NegotiationSellerDeclineRequestModal,
  ),
};
