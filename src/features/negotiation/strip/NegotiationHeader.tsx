/*
 * Chooses the strip that belongs to a negotiation's present state. `NegotiationHeader` builds the
 * view with `useNegotiation`, lets `useMarkOutdatedWindows` act on it and passes it to `getHeader`
 * with the texts. `getHeader` looks up the component by status and gives it that status's texts.
 */
import type { ComponentType } from 'react';
import { useToday } from '@/platform/useNow';
import type { NegotiationStatus } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { type NegotiationOptions, type NegotiationViewModel, useNegotiation } from '../model/useNegotiation';
import type { HeaderProps } from './HeaderProps';
import {
  StreamChatNegotiationAcceptedHeader,
  StreamChatNegotiationRequestedHeader,
  StreamChatNegotiationVerificationHeader,
} from './headersBeforePayment';
import {
  StreamChatNegotiationAwaitingPaymentConfirmationHeader,
  StreamChatNegotiationCompletedHeader,
  StreamChatNegotiationDepositPaymentConfirmedHeader,
  StreamChatNegotiationPaymentConfirmedHeader,
} from './headersSincePayment';
import { makeNegotiationHeaderI18n, type NegotiationHeaderI18n } from './makeNegotiationHeaderI18n';
import { StreamChatNegotiationInitialHeader } from './StreamChatNegotiationInitialHeader';
import { useMarkOutdatedWindows } from './useMarkOutdatedWindows';

/**
 * Partial on purpose of the type: a status without an entry shows no strip. The verification
 * statuses share one component, which tells them apart by the status and by which texts exist. The
 * three kinds of awaited payment share one as well.
 */
const headers: { [Status in NegotiationStatus]?: ComponentType<HeaderProps> } = {
  Requested: StreamChatNegotiationRequestedHeader,
  Accepted: StreamChatNegotiationAcceptedHeader,
  AwaitingKycVerification: StreamChatNegotiationVerificationHeader,
  KycVerificationStarted: StreamChatNegotiationVerificationHeader,
  KycVerificationSubmitted: StreamChatNegotiationVerificationHeader,
  KycVerificationFailed: StreamChatNegotiationVerificationHeader,
  KycVerificationPassed: StreamChatNegotiationVerificationHeader,
  AwaitingPaymentConfirmation: StreamChatNegotiationAwaitingPaymentConfirmationHeader,
  AwaitingDepositPaymentConfirmation: StreamChatNegotiationAwaitingPaymentConfirmationHeader,
  AwaitingBalancePaymentConfirmation: StreamChatNegotiationAwaitingPaymentConfirmationHeader,
  DepositPaymentConfirmed: StreamChatNegotiationDepositPaymentConfirmedHeader,
  PaymentConfirmed: StreamChatNegotiationPaymentConfirmedHeader,
  BalancePaymentConfirmed: StreamChatNegotiationPaymentConfirmedHeader,
  Completed: StreamChatNegotiationCompletedHeader,
};

/** What the strip shows for the status, if anything. */
const getHeader = (
  { shouldPresentInitialStatus, ...view }: NegotiationViewModel,
  i18n: NegotiationHeaderI18n,
) => {
  // Checked before the status, so the initial strip wins whatever the details say. It takes no
  // translations, and the flag itself isn't handed on to any header.
  if (shouldPresentInitialStatus) return <StreamChatNegotiationInitialHeader {...view} />;
  const status = view.negotiation.details?.status;
  const Header = status && headers[status];
  // The texts may lack an entry for the status. The empty object lets a header read its keys
  // without failing and leave out what has no text.
  return Header ? <Header {...view} translations={i18n[status] ?? {}} /> : null;
};

/**
 * The marketplace and today's date are filled in below, so callers can't pass their own.
 */
type Props = Omit<NegotiationOptions, 'marketplace' | 'today'>;

export const NegotiationHeader = (props: Props) => {
  const view = useNegotiation({ ...props, marketplace, today: useToday() });
  // A hook, so it has to run on every render and stands before the check for a missing view. It
  // must therefore accept a view that isn't there.
  useMarkOutdatedWindows(view);
  // The texts are built per render because they depend on whether this listing's seller is
  // verified.
  return view
    ? getHeader(view, makeNegotiationHeaderI18n({ isSellerVerified: view.listing.isSellerVerified }))
    : null;
};
