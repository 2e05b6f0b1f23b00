import { randomUUID } from 'node:crypto';
import { NegotiationStatus, PetPaymentKycStatus } from '@/shared-common/schema.generated';
import { conversationsOf } from '../chat-service/conversations';
import { tellChatOfPerson } from '../control/chatCommand';
import { ApiError } from '../marketplace-api/ApiError';
import { issueLinkToken } from '../marketplace-api/codes';
import type { Account } from '../world/records';
import type { World } from '../world/World';
import { changeStatus, changeStatusLater } from './changeStatus';
import type { BankDetails } from './records';
import { inVerification } from './statuses';

/** The app takes secure addresses only; in the browser it finds this host on the page's own origin. */
const ADDRESS = 'https://services.localhost/payment-provider/onboarding/';
const BANK_WITHOUT_INSTANT_PAYOUT = '000000';

/** A one-time address of the provider's page. The first one needs to know where the money shall go. */
export const startOnboarding = (world: World, account: Account, bankDetails?: BankDetails | null) => {
  if (!account.paymentAccount) {
    if (!bankDetails) throw new ApiError('petPayment.missingBankAccountDetails');
    if (bankDetails.routingNumber === BANK_WITHOUT_INSTANT_PAYOUT)
      throw new ApiError('petPayment.instantPayoutNotAvailable');
    account.paymentAccount = { id: randomUUID(), kycStatus: PetPaymentKycStatus.Unverified };
    account.bankDetails = bankDetails;
  }
  return `${ADDRESS}${issueLinkToken(world, 'onboarding', account.user.id)}`;
};

const moveChannels = (world: World, { user }: Account, status: NegotiationStatus) => {
  for (const { id, data } of conversationsOf(world, user.id)) {
    const held = data.negotiation?.details?.status;
    const waits =
      data.listing?.userId === user.id &&
      held !== undefined &&
      inVerification.includes(held) &&
      held !== NegotiationStatus.KycVerificationPassed;
    if (waits && held !== status) changeStatus(world, id, status);
    if (waits && status === NegotiationStatus.KycVerificationPassed)
      changeStatusLater(world, id, status, NegotiationStatus.Accepted);
  }
};

const setKycStatus = (account: Account, kycStatus: PetPaymentKycStatus) => {
  if (account.paymentAccount) account.paymentAccount.kycStatus = kycStatus;
};

export const openOnboarding = (world: World, account: Account) => {
  setKycStatus(account, PetPaymentKycStatus.Started);
  moveChannels(world, account, NegotiationStatus.KycVerificationStarted);
};

const judge = (world: World, account: Account, isReadable: boolean) => {
  if (!isReadable) {
    setKycStatus(account, PetPaymentKycStatus.Failed);
    return moveChannels(world, account, NegotiationStatus.KycVerificationFailed);
  }
  setKycStatus(account, PetPaymentKycStatus.Verified);
  account.user.isKYCVerified = true;
  tellChatOfPerson(world, account);
  moveChannels(world, account, NegotiationStatus.KycVerificationPassed);
};

export const sendDocuments = (world: World, account: Account, isReadable: boolean) => {
  setKycStatus(account, PetPaymentKycStatus.Submitted);
  moveChannels(world, account, NegotiationStatus.KycVerificationSubmitted);
  setTimeout(() => judge(world, account, isReadable), 2000).unref();
};
