import { getTranslationKeyFromError } from '@/services/graphql/getTranslationKeyFromError';
import { PetPaymentIntentType } from '@/shared-common/schema.generated';
import type { PetPaymentIntent } from './PetPaymentPayV2State';

type Attempt = { last?: PetPaymentIntent; intent?: PetPaymentIntent; failure?: unknown };

const { Balance } = PetPaymentIntentType;

/**
 * Whether the last intent was paid although the app never heard of it, as when the connection breaks at that moment.
 * The server then has nothing left to pay, or asks for the balance in place of the deposit.
 */
export const isPaidMeanwhile = ({ last, intent, failure }: Attempt) =>
  getTranslationKeyFromError(failure) === 'petPaymentIntent:completedPaymentExists' ||
  (last !== undefined && last.paymentIntentType !== Balance && intent?.paymentIntentType === Balance);
