/*
 * Holds, per site, the fixed facts that differ by country: currency, kinds of seller, phone
 * numbers and reveal limits. The phone entry is a function made by giving the shared helper a
 * country code and a start, so callers pass just an index.
 */
import type { SiteName } from '@/shared-common/enums/SiteName';
import { UserTypeEnum } from '@/shared-common/schema.generated';

type Phone = { countryCode: string; number: string };

const { Breeder, CompanyFree, Individual, Rescue } = UserTypeEnum;

/** Numbers from the ranges that no one is given, where a country has such a range. */
const phones =
  (countryCode: string, start: string) =>
  (index: number): Phone => ({ countryCode, number: `${start}${String(index).padStart(3, '0')}` });

/**
 * Keyed by SiteName, so a site added to that type fails to compile until it has an entry here.
 */
export const siteFacts: Record<
  SiteName,
  {
    currency: string;
    /**
     * Repeats act as weights for an even pick: brindlewick has Breeder in three of six places, so
     * half.
     */
    sellerTypes: UserTypeEnum[];
    /**
     * Index 7 on brindlewick gives 7700900007. From 1000 on the number grows by a digit, so stay
     * within 0 to 999.
     */
    phone: (index: number) => Phone;
    phoneReveals: { daily: number; monthly: number };
  }
> = {
  brindlewick: {
    currency: 'GBP',
    sellerTypes: [Breeder, Breeder, Breeder, Individual, Individual, Rescue],
    phone: phones('+44', '7700900'),
    phoneReveals: { daily: 12, monthly: 15 },
  },
  kestova: {
    currency: 'EUR',
    sellerTypes: [Breeder, Breeder, Individual],
    phone: phones('+31', '612345'),
    phoneReveals: { daily: 12, monthly: 15 },
  },
  zelmora: {
    currency: 'EUR',
    sellerTypes: [Breeder, Individual, Rescue],
    phone: phones('+39', '3120000'),
    phoneReveals: { daily: 12, monthly: 15 },
  },
  quarvit: {
    currency: 'EUR',
    sellerTypes: [Breeder, Individual, Rescue],
    phone: phones('+34', '600000'),
    phoneReveals: { daily: 12, monthly: 15 },
  },
  olvane: {
    currency: 'SEK',
    sellerTypes: [Individual, Individual, CompanyFree],
    phone: phones('+46', '701740'),
    phoneReveals: { daily: 24, monthly: 30 },
  },
  dravenmoor: {
    currency: 'USD',
    sellerTypes: [Breeder, Breeder, Individual],
    phone: phones('+1', '2025550'),
    phoneReveals: { daily: 15, monthly: 40 },
  },
};
