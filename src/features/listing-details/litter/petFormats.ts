/*
 * Turns a pet's raw price, deposit and gender into what the page shows. Both amounts go through
 * the same formatter, with the marketplace's currency code passed alongside, but a deposit is
 * first divided by 100: 30000 in EUR becomes 300 and reads €300.
 */
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import { getGenderIconName } from '@/shared-frontend/listings/getGenderIconName';
import type { Translate } from '@/translations/i18n';
import type { LitterPet } from '../ListingRecord';

type Site = Pick<MarketplaceConfig, 'currency'>;

/**
 * The amount is passed on undivided: 1500 in GBP reads £1,500 in English.
 */
export const formatPetPrice = ({ price }: Pick<LitterPet, 'price'>, locale: string, { currency }: Site) =>
  wholePriceFormatter(locale, price, currency.code);

/** Deposits come in cents, prices don't. */
export const formatPetDeposit = (
  { depositAmount, price }: Pick<LitterPet, 'depositAmount' | 'price'>,
  locale: string,
  { currency }: Site,
) =>
  wholePriceFormatter(
    locale,
    { amount: depositAmount && depositAmount / 100, currency: price?.currency },
    currency.code,
  );

/**
 * Without a gender the result is undefined, which is why the litter card reads the label through
 * ?. and not directly.
 */
export const getPetGender = ({ gender }: Pick<LitterPet, 'gender'>, translate: Translate) =>
  gender
    ? {
        icon: getGenderIconName(gender) ?? 'Male',
        label: translate(makeAttributeOptionKey(gender)),
      }
    : undefined;
