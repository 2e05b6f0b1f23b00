import type { useCreatePetPaymentIntentV2Mutation } from '../payments.generated';
import type { PetPaymentIntent } from './PetPaymentPayV2State';
import { preparePaymentSheet, type SheetOptions } from './preparePaymentSheet';

type CreateIntent = ReturnType<typeof useCreatePetPaymentIntentV2Mutation>[0];
type Input = Parameters<CreateIntent>[0] extends { variables?: { input: infer TInput } } | undefined
  ? TInput
  : never;
type Outcome = { intent?: PetPaymentIntent; failure?: unknown; errorName?: string };

/** A new payment intent with the payment sheet ready for it, or what went wrong. Never throws. */
export const fetchIntent = async (
  createIntent: CreateIntent,
  input: Input,
  options: SheetOptions,
): Promise<Outcome> => {
  try {
    const { data, error: refusal } = await createIntent({ variables: { input } });
    const intent = data?.createPetPaymentIntentV2;
    if (!intent) throw refusal ?? new Error('The server gave no payment intent');
    const { error } = await preparePaymentSheet(intent.token ?? '', options);
    return error ? { failure: error, errorName: '[PetPayment] initPaymentSheet' } : { intent };
  } catch (failure) {
    return { failure, errorName: `[PetPayment][Intent] Unexpected error for: ${input.petPaymentId}` };
  }
};
