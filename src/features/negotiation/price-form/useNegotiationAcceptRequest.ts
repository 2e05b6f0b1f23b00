/*
 * Turns the accept form's input into a request and into the values that the screen shows.
 * `useAcceptRequestForm` supplies the held amounts and their validity, from which the deposit
 * limits, the balance and the formatted totals are derived on each render. A submit converts the
 * amounts to cents, hands them to `useSendPrice` and passes the answer to `tellOutcome`, which
 * gets the caller's `onSuccess`.
 */
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { NegotiationPaymentType } from '@/shared-common/schema.generated';
import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import {
  getPetDepositValidationLimits,
  isDepositEnabledForSubcategory,
} from '../limits/calculateDepositLimits';
import { type Notification, tellOutcome } from '../modals/tellOutcome';
import type { AcceptPaymentRouteParams } from '../negotiationParams';
import { getAcceptAction, getAcceptRequestTexts } from './getAcceptRequestTexts';
import { useAcceptRequestForm } from './useAcceptRequestForm';
import { useSendPrice } from './useSendPrice';

type Options = Partial<Omit<AcceptPaymentRouteParams, 'member' | 'metadata'>> & {
  language: string;
  marketplace: MarketplaceConfig;
  notification: Notification;
  paymentType?: NegotiationPaymentType;
  /** Each pet has its own price and deposit. */
  isMultiPetNegotiation: boolean;
  onSuccess: (confirmed: { confirmedPrice: number; confirmedDeposit: number }) => void;
};

/**
 * Rounding is needed because of binary fractions: 19.99 * 100 gives 1998.9999999999998, which has
 * to become 1999.
 */
const inCents = (amount: number) => Math.round(amount * 100);

/** The price that a seller agrees to or proposes, until the buyer's side knows of it. */
export const useNegotiationAcceptRequest = ({
  channelId = '',
  category,
  listingType,
  price = 0,
  deposit = 0,
  pets = [],
  initiatedBy,
  isSellerKycConfirmed = false,
  isMultiPetNegotiation,
  language,
  marketplace,
  notification,
  paymentType,
  onSuccess,
}: Options) => {
  const { held, isValid, handleSubmit, ...inputs } = useAcceptRequestForm({
    category,
    listingType,
    price,
    deposit,
    pets,
    marketplace,
    isMultiPetNegotiation,
  });
  // Unreadable input is held as NaN and counts as 0 here, which keeps the limits and the request
  // numeric and disables the button. The display below uses `held` itself, so that it can show a
  // dash instead of a zero.
  const [amount, depositAmount] = [Number(held.amount) || 0, Number(held.depositAmount) || 0];
  const limits = getPetDepositValidationLimits({
    marketplace,
    petPrice: amount,
    subcategory: category,
    listingType,
  });
  // Two conditions: the subcategory has deposits at all, and the present price allows for limits.
  // An emptied price therefore switches the deposit off for the moment.
  const isDepositEnabled = isDepositEnabledForSubcategory(marketplace, category) && limits !== null;
  // NaN when either amount is unreadable. `NaN < 0` is false, so such input isn't caught by the
  // balance check but by `isValid`, and `format` shows it as a dash.
  const balance = held.amount - held.depositAmount;
  const format = (value: number) =>
    Number.isNaN(value) ? '-' : wholePriceFormatter(language, { amount: value }, marketplace.currency.code);

  const { loading, send } = useSendPrice({ notification, isSellerKycConfirmed, initiatedBy });
  const submit = async () => {
    // A deposit that no field shows may be left over from a higher price.
    const confirmedDeposit = isDepositEnabled ? depositAmount : Math.min(depositAmount, amount);
    // The price is rounded to whole units before it becomes cents: 1999.98 turns into 2000 and
    // then 200,000. `paymentType` is left out of the input below when it isn't set.
    const metadata = { amount: Math.round(amount) * 100, depositAmount: inCents(confirmedDeposit) };
    const result = await send({ channelId, ...(paymentType && { paymentType }), metadata });
    // No result means that the request failed, which the mutation's error handler has already
    // told. An answer without success is still an object and goes on to `tellOutcome`.
    if (!result) return;
    tellOutcome({
      notification,
      result,
      action: getAcceptAction(initiatedBy),
      isSuccessSilent: !isSellerKycConfirmed,
      // The caller gets currency units and not cents, with the deposit as capped above.
      onSuccess: () => onSuccess({ confirmedPrice: amount, confirmedDeposit }),
    });
  };

  return {
    ...inputs,
    translations: getAcceptRequestTexts(initiatedBy, pets.length),
    loading,
    disabledSubmit: loading || !isValid || amount === 0 || (isDepositEnabled && balance < 0),
    handleSubmit: handleSubmit(submit),
    isDepositEnabled,
    formattedRemainingBalance: balance < 0 ? '-' : format(balance),
    formattedDepositMax: limits ? format(limits.max) : undefined,
    formattedPriceTotal: format(held.amount),
    formattedDepositTotal: format(held.depositAmount),
    petName: pets[0]?.name,
  };
};
