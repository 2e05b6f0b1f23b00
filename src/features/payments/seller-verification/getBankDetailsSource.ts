import { BankDetailsOstrellSource, KycStartedSource } from '../paymentsRoutes';

const sources: Partial<Record<KycStartedSource, BankDetailsOstrellSource>> = {
  [KycStartedSource.PaymentAcceptance]: BankDetailsOstrellSource.ChatPaymentAccepted,
  [KycStartedSource.InviteToReserve]: BankDetailsOstrellSource.ChatInviteToReserve,
  [KycStartedSource.IdvCompleteBanner]: BankDetailsOstrellSource.IdvCompleteBanner,
};

/** How the page for bank details names the place where the verification began. */
export const getBankDetailsSource = (source?: KycStartedSource) =>
  (source && sources[source]) ?? BankDetailsOstrellSource.KycDraftModal;
