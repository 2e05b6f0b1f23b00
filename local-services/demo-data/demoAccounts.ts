import { SiteName } from '@/shared-common/enums/SiteName';
import {
  MyIdVerificationStatus,
  PetPaymentKycStatus,
  TwoFactorAuthType,
  UserStatus,
  UserTypeEnum,
} from '@/shared-common/schema.generated';
import { album } from '../pictures/pictures.mjs';
import type { Account } from '../world/records';
import { setIdentity } from '../world/setIdentity';
import { day } from '../world/time';
import { buyersAnswers } from './buyersAnswers';
import { givePaymentPin } from './givePaymentPin';
import { makeAccount } from './makeAccount';
import { phoneNumber } from './phoneNumbers';
import { pictureAddress } from './pictureAddress';
import { townsOf } from './towns';
import { uuidOf } from './uuidOf';

type Person = {
  name: string;
  type: UserTypeEnum;
  isTrusted?: boolean;
  change?: (account: Account, at: { site: SiteName; now: number }) => void;
};

const getLiveUpdates = ({ user }: Account) => {
  user.isEligibleForLiveChatUpdates = true;
};

const showKennel = ({ user }: Account) => {
  const photos = album({ subject: 'dog', look: 'labrador', seed: 'kennel', count: 4 }).map(pictureAddress);
  user.contactDetails = { ...user.contactDetails, website: 'www.willowbrook-kennels.example' };
  user.breederMedia = {
    images: photos.map((originalImage, index) => ({ id: `kennel-${index + 1}`, originalImage })),
    videos: [
      { id: 'kennel-film', type: 'video/mp4', url: '/videos/puppy-playing/film.mp4', thumbs: photos[0] },
    ],
  };
};

/** People to sign in as, each with the address NAME@demo.example. */
const people: Person[] = [
  { name: 'buyer', type: UserTypeEnum.Individual, change: getLiveUpdates },
  {
    name: 'newcomer',
    type: UserTypeEnum.Individual,
    isTrusted: false,
    change: ({ user }, { site }) => {
      // Is asked for both before the first payment.
      if (site === SiteName.Dravenmoor) {
        user.contactDetails = { ...user.contactDetails, phoneNumber: null, location: null, locationV3: null };
      }
    },
  },
  {
    name: 'breeder',
    type: UserTypeEnum.Breeder,
    change: (account, { site, now }) => {
      givePaymentPin(account, site);
      account.membership = { id: uuidOf('membership'), endDate: new Date(now + 200 * day).toISOString() };
      account.user.isKYCVerified = true;
      account.paymentAccount = { id: uuidOf('payment account'), kycStatus: PetPaymentKycStatus.Verified };
      account.bankDetails = { accountNumber: '31926819', routingNumber: '608371' };
      getLiveUpdates(account);
      showKennel(account);
    },
  },
  {
    name: 'rescue',
    type: UserTypeEnum.Rescue,
    change: (account, { now }) => {
      setIdentity(account, MyIdVerificationStatus.Verified, now - 3 * day);
      account.user.contactDetails = { ...account.user.contactDetails, showPhoneNumber: true };
    },
  },
  {
    name: 'company',
    type: UserTypeEnum.CompanyFree,
    change: (account, { now }) => setIdentity(account, MyIdVerificationStatus.Pending, now - day),
  },
  { name: 'marketer', type: UserTypeEnum.Marketer },
  {
    name: 'twofactor',
    type: UserTypeEnum.Individual,
    change: ({ user }) => {
      user.twoFactorAuthentication = TwoFactorAuthType.Email;
    },
  },
  {
    name: 'blocked',
    type: UserTypeEnum.Individual,
    change: (account) => {
      account.status = UserStatus.Blocked;
    },
  },
  {
    name: 'member',
    type: UserTypeEnum.Individual,
    change: (account) => {
      account.hasBuyerMembership = true;
      account.application = {
        userQuestionnaire: Object.entries(buyersAnswers).map(([question, answer]) => ({ question, answer })),
      };
    },
  },
];

export const demoAccounts = (site: SiteName, now: number): Account[] =>
  people.map(({ name, type, isTrusted, change }, index) => {
    const [town] = townsOf(site).slice(index);
    if (!town) throw new Error(`${site} has fewer towns than demo people`);
    const email = `${name}@demo.example`;
    const account = makeAccount({
      email,
      type,
      town,
      now,
      phone: phoneNumber(site, index),
      isTrusted,
    });
    change?.(account, { site, now });
    return account;
  });
