import { useEffect, useEffectEvent } from 'react';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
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
import { readWholePrice } from './readWholePrice';
import { useSendPrice } from './useSendPrice';

export type AcceptRequestValues = {
  amount: number;
  depositAmount: number;
  pets: { price: number; deposit: number }[];
};

type Options = Partial<Omit<AcceptPaymentRouteParams, 'member' | 'metadata'>> & {
  language: string;
  marketplace: MarketplaceConfig;
  notification: Notification;
  paymentType?: NegotiationPaymentType;
  /** Each pet has its own price and deposit. */
  isMultiPetNegotiation: boolean;
  onSuccess: (confirmed: { confirmedPrice: number; confirmedDeposit: number }) => void;
};

const sum = (values: number[]) => values.reduce((total, value) => total + (Number(value) || 0), 0);
const inCents = (amount: number) => Math.round(amount * 100);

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
    // Deposits are whole: a rest that no field shows would hold up the form without a word.
    defaultValues: {
      // What the price field shows is what is sent; a total of several pets is rounded then.
      amount: isMultiPetNegotiation ? price : Math.trunc(price),
      depositAmount: Math.trunc(deposit),
      pets: isMultiPetNegotiation
        ? pets.map((pet) => ({ price: pet.price, deposit: Math.trunc(pet.deposit) }))
        : [],
    },
  });
  const { unregister } = form;
  useRegisterFormField({ name: 'amount', register: form.register, unregister } as FormContract);
  useRegisterFormField({ name: 'depositAmount', register: form.register, unregister } as FormContract);
  const validate = useEffectEvent(() => {
    form.trigger();
  });
  useEffect(() => validate(), []);

  const [amount, depositAmount] = [
    Number(form.watch('amount')) || 0,
    Number(form.watch('depositAmount')) || 0,
  ];
  const limits = getPetDepositValidationLimits({
    marketplace,
    petPrice: amount,
    subcategory: category,
    listingType,
  });
  const isDepositEnabled = isDepositEnabledForSubcategory(marketplace, category) && limits !== null;
  const balance = amount - depositAmount;
  const format = (value: number) =>
    wholePriceFormatter(language, { amount: value }, marketplace.currency.code);

  /** Every limit hangs on the price, so all fields are checked anew. */
  const setValue: FormContract['setValue'] = (name, value) => {
    form.setValue(name as 'amount', readWholePrice(value), { shouldDirty: true });
    form.trigger();
  };
  const addUp = (name: 'price' | 'deposit') => {
    const total = sum(form.getValues('pets').map((pet) => pet[name]));
    setValue(name === 'price' ? 'amount' : 'depositAmount', total);
  };
  const { errors, isValid } = form.formState;
  const petErrors = (name: 'price' | 'deposit') =>
    Object.fromEntries(pets.map(({ id }, index) => [id, errors.pets?.[index]?.[name]]));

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
      amount: { error: errors.amount, petErrors: petErrors('price'), onPetChange: () => addUp('price') },
      depositAmount: {
        error: errors.depositAmount,
        petErrors: petErrors('deposit'),
        onPetChange: () => addUp('deposit'),
      },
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
    formattedPriceTotal: format(amount),
    formattedDepositTotal: format(depositAmount),
    petName: pets[0]?.name,
  };
};
