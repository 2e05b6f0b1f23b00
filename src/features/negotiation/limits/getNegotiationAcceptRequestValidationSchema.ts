/*
 * Builds the yup schema that checks the price and deposit a seller enters, for the total and for
 * each pet. Deposit limits depend on the price beside them, so each deposit test reads that price
 * from the parent object when validation runs. The custom tests report a translation key with its
 * values in place of a finished text.
 */
import type { TestContext } from 'yup';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import {
  getMaxDepositAmount,
  getMinDepositAmount,
  isPetDepositValidationEligible,
  type LimitsSite,
} from './calculateDepositLimits';

type GetPrice = (parent: { amount?: number; price?: number }) => number | undefined;
type DepositOptions = {
  marketplace: LimitsSite;
  subcategory?: string;
  listingType?: string;
  getPriceFromParent: GetPrice;
};

const fail = (context: TestContext, key: string, values: object) =>
  context.createError({ message: { key, values } });

export const getListingMinPriceSchema = ({ listing }: LimitsSite, category = '') => {
  const minimums: Partial<Record<string, number>> = listing.newMinPrice;
  // A category without an entry has no minimum, and one set to 0 acts the same, so any number
  // passes the test below.
  const min = minimums[category];
  return schemaBuilder
    .number()
    .typeError({ key: 'field.required' })
    .required()
    .test('check-min-price', (value, context) =>
      !min || value >= min ? true : fail(context, 'field.priceTooSmall', { min }),
    );
};

const getMaxPriceSchema = (marketplace: LimitsSite, category: string | undefined, petsCount: number) => {
  // The cap grows with the number of pets: at 20000 a pet, three may total 60000. The minimum
  // price isn't multiplied.
  const max = marketplace.negotiation.maximumPrice * petsCount;
  return getListingMinPriceSchema(marketplace, category).max(max);
};

const baseDeposit = () => schemaBuilder.number().isInteger();

export const getDepositValidator = ({ getPriceFromParent, ...subject }: DepositOptions) => {
  // Undefined means that this sale has no deposit limits; getDepositMinMaxValidationSchema then
  // falls back to a plain whole number.
  if (!isPetDepositValidationEligible(subject)) return undefined;
  const { marketplace } = subject;
  const priceOf = ({ parent }: TestContext) => (parent ? getPriceFromParent(parent) : undefined);
  return baseDeposit()
    .test('check-min-deposit', (value, context) => {
      // A deposit of 0 skips the minimum, so it passes as no deposit.
      const min = value ? getMinDepositAmount({ price: priceOf(context), marketplace }) : null;
      return min === null || Number(value) >= min ? true : fail(context, 'field.minValue', { min });
    })
    .test('check-max-deposit', (value, context) => {
      // Only null and undefined skip the maximum. Without a positive price there is no maximum
      // either.
      const max = value == null ? null : getMaxDepositAmount({ price: priceOf(context), marketplace });
      return max === null || Number(value) <= max ? true : fail(context, 'field.maxValue', { max });
    });
};

export const getDepositMinMaxValidationSchema = (
  marketplace: LimitsSite,
  subcategory: string | undefined,
  listingType: string | undefined,
  getPriceFromParent: GetPrice,
) => getDepositValidator({ marketplace, subcategory, listingType, getPriceFromParent }) ?? baseDeposit();

type Options = { marketplace: LimitsSite; category?: string; listingType?: string; petsCount?: number };

/** What a seller may ask for: the total, its deposit, and both for each pet. */
export const getNegotiationAcceptRequestValidationSchema = ({
  marketplace,
  category,
  listingType,
  petsCount = 1,
}: Options) => {
  // The form's category is what the deposit criteria call the subcategory.
  const deposit = (getPrice: GetPrice) =>
    getDepositMinMaxValidationSchema(marketplace, category, listingType, getPrice);
  // A count of 0 is raised to 1 for the total, as otherwise its cap would be 0.
  return schemaBuilder.object().shape({
    amount: getMaxPriceSchema(marketplace, category, Math.max(petsCount, 1)),
    depositAmount: deposit(({ amount }) => amount).required(),
    pets: schemaBuilder.array().of(
      schemaBuilder.object().shape({
        price: getMaxPriceSchema(marketplace, category, 1),
        deposit: deposit(({ price }) => price),
      }),
    ),
  });
};
