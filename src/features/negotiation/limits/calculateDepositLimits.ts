/*
 * Works out the lowest and highest deposit for a price from a site's marketplace settings.
 * Everything rests on a complete range: with one bound missing there are no limits and no sale is
 * eligible. The two amount functions look at price and range alone, while the limits for a pet
 * also ask whether its subcategory and listing type qualify.
 */
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

/** Amounts in whole units of the currency. They stand in each site's `marketplace.ts`, under `deposits` and others. */
export type LimitsSite = {
  deposits?: Pick<MarketplaceConfig['deposits'], 'criteria' | 'range'>;
  negotiation: Pick<MarketplaceConfig['negotiation'], 'maximumPrice'>;
  listing: Pick<MarketplaceConfig['listing'], 'newMinPrice'>;
};
type Subject = { marketplace: LimitsSite; subcategory?: string; listingType?: string };
type Priced = { price?: number | null; marketplace: LimitsSite };

const getRange = ({ deposits }: LimitsSite) => {
  const { min, max } = deposits?.range ?? {};
  // Zero counts as a bound that is set; a check for truthiness would drop a range whose minimum is
  // 0.
  const isComplete = [min?.value, min?.percentage, max?.value, max?.percentage].every(
    (bound) => typeof bound === 'number',
  );
  return isComplete
    ? (deposits?.range as Record<'min' | 'max', { value: number; percentage: number }>)
    : undefined;
};

export const isPetDepositValidationEligible = ({ marketplace, subcategory, listingType }: Subject) => {
  if (!getRange(marketplace)) return false;
  const { subcategory: accepted, listingType: acceptedType } = marketplace.deposits?.criteria ?? {};
  // A missing or empty list accepts every subcategory, but a list with entries refuses an
  // undefined one.
  const fitsSubcategory = !accepted?.length || (subcategory !== undefined && accepted.includes(subcategory));
  return fitsSubcategory && (!acceptedType || acceptedType === listingType);
};

/** Whether the site names the subcategory among those with deposits. */
export const isDepositEnabledForSubcategory = ({ deposits }: LimitsSite, subcategory = '') =>
  deposits?.criteria.subcategory?.includes(subcategory) ?? false;

export const getMinDepositAmount = ({ price, marketplace }: Priced) => {
  const min = getRange(marketplace)?.min;
  // The larger of the two minimums wins. A price that is missing, 0 or negative gives null, which
  // means no limit.
  return price && price > 0 && min ? Math.ceil(Math.max(min.value, price * min.percentage)) : null;
};

export const getMaxDepositAmount = ({ price, marketplace }: Priced) => {
  const max = getRange(marketplace)?.max;
  // The smaller of the two wins: with a value of 2000 and a percentage of 0.25, a price of 1001
  // gives 250.25, rounded up to 251.
  return price && price > 0 && max ? Math.ceil(Math.min(max.value, price * max.percentage)) : null;
};

export const getPetDepositValidationLimits = ({
  petPrice,
  ...subject
}: Subject & { petPrice?: number | null }) => {
  const priced = { price: petPrice, marketplace: subject.marketplace };
  const max = getMaxDepositAmount(priced);
  if (max === null || !isPetDepositValidationEligible(subject)) return null;
  return { min: getMinDepositAmount(priced) ?? 0, max };
};
