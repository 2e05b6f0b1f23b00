import { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type {
  CreatePayByPinPaymentIntentMobileMutation,
  useCreatePayByPinPaymentIntentMobileMutation,
} from '../payByPin.generated';
import type { CheckoutParams } from '../payByPinRoutes';

export type PayByPinIntent = NonNullable<
  CreatePayByPinPaymentIntentMobileMutation['createPayByPinPaymentIntent']
>;

type Options = Pick<CheckoutParams, 'petId' | 'pin' | 'chatConversationId'> & {
  createIntent: ReturnType<typeof useCreatePayByPinPaymentIntentMobileMutation>[0];
  /** The buyer's choice, once there has been one. */
  chosenType?: PetPaymentPaymentType;
  isDepositFirstEnabled: boolean;
};

type Offer = {
  intent: PayByPinIntent;
  /** Absent where the payment leaves no choice. */
  offeredType?: PetPaymentPaymentType;
};

const { DepositFirst, FullPayment } = PetPaymentPaymentType;

/** Paying a deposit first is preselected where the pet has one. */
export const getInitialDropdownPaymentType = (intent: PayByPinIntent, isDepositFirstEnabled: boolean) =>
  isDepositFirstEnabled && (intent.amount?.deposit ?? 0) > 0 ? DepositFirst : undefined;

const request = async (
  { createIntent, petId, pin, chatConversationId }: Options,
  paymentType: PetPaymentPaymentType,
) => {
  const { data, error } = await createIntent({
    variables: { input: { petId, pin, paymentType, ...(chatConversationId && { chatConversationId }) } },
  });
  if (error) throw error;
  if (!data?.createPayByPinPaymentIntent) throw new Error('No data');
  return data.createPayByPinPaymentIntent;
};

/** Only a first intent tells whether there is a deposit, which then needs an intent of its own. */
export const fetchPayByPinIntent = async (options: Options): Promise<Offer> => {
  const { chosenType, isDepositFirstEnabled } = options;
  const intent = await request(options, chosenType ?? FullPayment);
  const offeredType = chosenType ?? getInitialDropdownPaymentType(intent, isDepositFirstEnabled);
  return offeredType && offeredType !== (chosenType ?? FullPayment)
    ? { intent: await request(options, offeredType), offeredType }
    : { intent, offeredType };
};
