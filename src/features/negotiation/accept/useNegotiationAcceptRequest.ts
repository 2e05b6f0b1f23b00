import { useEffect, useEffectEvent } from 'react';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { NegotiationPaymentType } from '@/shared-common/schema.generated';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import { getPetDepositValidationLimits, isDepositEnabledForSubcategory } from '../limits/depositLimits';
import { getNegotiationAcceptRequestValidationSchema } from '../limits/getNegotiationAcceptRequestValidationSchema';
import { type Notification, tellOutcome } from '../modals/tellOutcome';
import type { AcceptPaymentRouteParams } from '../negotiationParams';
import { getAcceptAction, getAcceptRequestTexts } from './acceptRequestTexts';
import { type AcceptRequestValues, getStartValues, sum } from './getStartValues';
import { readWholePrice } from './readWholePrice';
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

const inCents = (amount: number) => Math.round(amount * 100);

/** What is no number has its own reason, whatever the rules make of it. */
const getError = (held: unknown, error: FieldError | undefined, path: 'amount' | 'depositAmount') =>
  Number.isNaN(held) ? { message: { key: 'field.isNumber', values: { path } } } : error;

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
  const form = useForm<AcceptRequestValues>({
    mode: 'all',
    shouldFocusError: false,
    resolver: validationResolverFactory(
      getNegotiationAcceptRequestValidationSchema({
        marketplace,
        category,
        listingType,
        petsCount: pets.length,
      }),
    ),
    defaultValues: getStartValues({ price, deposit, pets, isMultiPetNegotiation }),
  });
  const { unregister } = form;
  useRegisterFormField({ name: 'amount', register: form.register, unregister } as FormContract);
  useRegisterFormField({ name: 'depositAmount', register: form.register, unregister } as FormContract);
  const validate = useEffectEvent(() => {
    form.trigger();
  });
  useEffect(() => validate(), []);

  const held = form.watch();
  const [amount, depositAmount] = [Number(held.amount) || 0, Number(held.depositAmount) || 0];
  const limits = getPetDepositValidationLimits({
    marketplace,
    petPrice: amount,
    subcategory: category,
    listingType,
  });
  const isDepositEnabled = isDepositEnabledForSubcategory(marketplace, category) && limits !== null;
  const balance = held.amount - held.depositAmount;
  const format = (value: number) =>
    Number.isNaN(value) ? '-' : wholePriceFormatter(language, { amount: value }, marketplace.currency.code);

  /** Every limit hangs on the price, so all fields are checked anew. */
  const setValue: FormContract['setValue'] = (name, value) => {
    form.setValue(name as 'amount', readWholePrice(String(value ?? '')), { shouldDirty: true });
    form.trigger();
  };
  const addUp = (name: 'price' | 'deposit') => {
    const total = sum(form.getValues('pets').map((pet) => pet[name]));
    form.setValue(name === 'price' ? 'amount' : 'depositAmount', total, { shouldDirty: true });
    form.trigger();
  };
  const { errors, isValid } = form.formState;
  const getFieldState = (name: 'price' | 'deposit', total: 'amount' | 'depositAmount') => ({
    // With several pets the one that has the slip tells of it.
    error:
      isMultiPetNegotiation && Number.isNaN(held[total])
        ? undefined
        : getError(held[total], errors[total], total),
    petErrors: Object.fromEntries(
      pets.map(({ id }, index) => [
        id,
        getError(held.pets[index]?.[name], errors.pets?.[index]?.[name], total),
      ]),
    ),
    onPetChange: () => addUp(name),
  });

  const { loading, send } = useSendPrice({ notification, isSellerKycConfirmed, initiatedBy });
  const submit = async () => {
    // A deposit that no field shows may be left over from a higher price.
    const confirmedDeposit = isDepositEnabled ? depositAmount : Math.min(depositAmount, amount);
    const metadata = { amount: Math.round(amount) * 100, depositAmount: inCents(confirmedDeposit) };
    const result = await send({ channelId, ...(paymentType && { paymentType }), metadata });
    if (!result) return;
    tellOutcome({
      notification,
      result,
      action: getAcceptAction(initiatedBy),
      isSuccessSilent: !isSellerKycConfirmed,
      onSuccess: () => onSuccess({ confirmedPrice: amount, confirmedDeposit }),
    });
  };

  return {
    fields: {
      amount: getFieldState('price', 'amount'),
      depositAmount: getFieldState('deposit', 'depositAmount'),
    },
    form: { register: form.register, unregister, watch: form.watch, setValue } as Omit<
      FormContract,
      'name' | 'error'
    >,
    translations: getAcceptRequestTexts(initiatedBy, pets.length),
    loading,
    disabledSubmit: loading || !isValid || amount === 0 || (isDepositEnabled && balance < 0),
    handleSubmit: form.handleSubmit(submit),
    isDepositEnabled,
    formattedRemainingBalance: balance < 0 ? '-' : format(balance),
    formattedDepositMax: limits ? format(limits.max) : undefined,
    formattedPriceTotal: format(held.amount),
    formattedDepositTotal: format(held.depositAmount),
    petName: pets[0]?.name,
  };
};
