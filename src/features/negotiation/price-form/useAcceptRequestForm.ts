import { useEffect, useEffectEvent } from 'react';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { getNegotiationAcceptRequestValidationSchema } from '../limits/getNegotiationAcceptRequestValidationSchema';
import type { AcceptPaymentRouteParams } from '../negotiationParams';
import { type AcceptRequestValues, getStartValues, sum } from './getStartValues';
import { readWholePrice } from './readWholePrice';

type Options = Pick<AcceptPaymentRouteParams, 'category' | 'listingType' | 'price' | 'deposit' | 'pets'> & {
  marketplace: MarketplaceConfig;
  isMultiPetNegotiation: boolean;
};

/** What is no number has its own reason, whatever the rules make of it. */
const getError = (held: unknown, error: FieldError | undefined, path: 'amount' | 'depositAmount') =>
  Number.isNaN(held) ? { message: { key: 'field.isNumber', values: { path } } } : error;

/** Price and deposit: typed as such, or added up from those of several pets. */
export const useAcceptRequestForm = ({
  category,
  listingType,
  price,
  deposit,
  pets,
  marketplace,
  isMultiPetNegotiation,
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
  const { register, unregister, watch, formState } = form;
  useRegisterFormField({ name: 'amount', register, unregister } as FormContract);
  useRegisterFormField({ name: 'depositAmount', register, unregister } as FormContract);
  const validate = useEffectEvent(() => {
    form.trigger();
  });
  useEffect(() => validate(), []);

  /** Every limit hangs on the price, so all fields are checked anew. */
  const write = (name: 'amount' | 'depositAmount', value: number) => {
    form.setValue(name, value, { shouldDirty: true });
    form.trigger();
  };
  const setValue: FormContract['setValue'] = (name, value) =>
    write(name as 'amount', readWholePrice(String(value ?? '')));

  const held = watch();
  const { errors } = formState;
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
    onPetChange: () => write(total, sum(form.getValues('pets').map((pet) => pet[name]))),
  });

  return {
    held,
    isValid: formState.isValid,
    handleSubmit: form.handleSubmit,
    /** For the inputs. */
    form: { register, unregister, watch, setValue } as Omit<FormContract, 'name' | 'error'>,
    fields: {
      amount: getFieldState('price', 'amount'),
      depositAmount: getFieldState('deposit', 'depositAmount'),
    },
  };
};
