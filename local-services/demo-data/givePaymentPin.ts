import type { Account } from '../world/records';

/** Lets a seller's buyers pay with a PIN, wherever the site offers that. */
export const givePaymentPin = (account: Account) => {
  account.paymentPin = '1234';
  Object.assign(account.user, { hasPaymentPin: true, payByPinKycVerified: true });
};
