/*
 * Holds the content of the payment education as icons and text keys, without drawing or
 * translating anything. Two tables describe the same three values, briefly for the cards and at
 * length for the modal, and `offered` filters both by one rule. The remaining functions build the
 * reserve card and the payment steps, with icons that depend on the currency.
 */
import { getCurrencyIcon } from '@/mobile-ui-library/getCurrencyIcon';
import type { Currency } from '@/shared-common/enums/Currency';
import { PetPaymentEducationValue } from '@/shared-common/enums/PetPaymentEducationValue';

type Options = {
  /** What the site promises. */
  values: readonly PetPaymentEducationValue[];
  isListingEligibleForBenefit: boolean;
};

const { MoneyBack, PetHealthGuarantee, Insurance } = PetPaymentEducationValue;
const text = (key: string) => `buyerApplicationWizard:petPayment.${key}`;

const cards = [
  { value: MoneyBack, icon: 'MoneyColor', title: text('moneyBackGuarantee') },
  { value: PetHealthGuarantee, icon: 'HeartColor', title: text('petHealthGuarantee') },
  { value: Insurance, icon: 'UmbrellaColor', title: text('petInsurance') },
];

/**
 * `name` serves just to build the two text keys and is dropped from the finished items.
 */
const details = [
  { value: MoneyBack, icon: 'MoneyBag', name: 'paymentProtected' },
  { value: PetHealthGuarantee, icon: 'Health', name: 'healthGuaranteed' },
  { value: Insurance, icon: 'Umbrella', name: 'freeInsurance' },
].map(({ name, ...item }) => ({
  ...item,
  title: text(`education.${name}.title`),
  description: text(`education.${name}.description`),
}));

/**
 * Keeps the table's order, not that of `values`. With `values` of `[Insurance, MoneyBack]` and an
 * ineligible listing, only the `MoneyBack` item is left.
 */
const offered = <TItem extends { value: PetPaymentEducationValue }>(
  items: readonly TItem[],
  { values, isListingEligibleForBenefit }: Options,
) =>
  items.filter(({ value }) => values.includes(value) && (value !== Insurance || isListingEligibleForBenefit));

export const getPetPaymentEducationCards = (options: Options) => offered(cards, options);
export const getPetPaymentEducationList = (options: Options) => offered(details, options);

/** Names the button that begins a payment in the conversation, beside the site's money. */
export const getReserveCard = (currencyCode: Currency, isPaidByPin: boolean) => ({
  icon: `${getCurrencyIcon(currencyCode)}Color`,
  title: text(isPaidByPin ? 'reserve' : 'askToReserve'),
});

/** What the buyer will press in the conversation. */
export const makePaymentEducationSteps = (currencyCode: Currency) => {
  // Index 0 to 2 becomes `text1` to `text3` and `buttonText1` to `buttonText3`, so a fourth icon
  // here would need a fourth pair of texts.
  const money = getCurrencyIcon(currencyCode);
  return [money, money, 'Checkmark'].map((icon, index) => ({
    icon,
    description: `buyerApplicationWizard:paymentsPromotionModal.list.text${index + 1}`,
    buttonText: `buyerApplicationWizard:paymentsPromotionModal.list.buttonText${index + 1}`,
  }));
};
