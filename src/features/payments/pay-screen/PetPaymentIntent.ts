import type { CreatePetPaymentIntentV2Mutation } from '../payments.generated';

export type PetPaymentIntent = NonNullable<CreatePetPaymentIntentV2Mutation['createPetPaymentIntentV2']>;
