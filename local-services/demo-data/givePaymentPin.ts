import type { SiteName } from '@/shared-common/enums/SiteName';
import type { Account } from '../world/records';
import { siteData } from './siteData';

/** Lets a seller's buyers pay with a PIN, on sites that offer it. */
export const givePaymentPin = (account: Account, site: SiteName) => {
  if (!siteData[site].marketplace.payByPin?.isEnabled) return;
  account.paymentPin = '1234';
  Object.assign(account.user, { hasPaymentPin: true, payByPinKycVerified: true });
};
