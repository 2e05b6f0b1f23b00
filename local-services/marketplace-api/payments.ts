import {
  PetPaymentKycStatus,
  PetStatus,
  type QueryGetUserKycStatusArgs,
  type QueryIsEligibleForPayByPinArgs,
} from '@/shared-common/schema.generated';
import type { Answer, Call } from './Call';
import { allPetHits } from './listings';

export const paymentAnswers = {
  isEligibleForPayByPin: ({ userId, petId, petSlug }: QueryIsEligibleForPayByPinArgs, { world }: Call) =>
    Boolean(world.accounts.get(userId)?.paymentPin) &&
    allPetHits(world).some(
      ({ pet }) => pet?.status === PetStatus.Available && (pet.id === petId || pet.slug === petSlug),
    ),
  getUserKYCStatus: ({ input }: QueryGetUserKycStatusArgs, { world }: Call) => ({
    status: world.accounts.get(input.userId)?.user.isKYCVerified
      ? PetPaymentKycStatus.Verified
      : PetPaymentKycStatus.Unverified,
  }),
} satisfies Record<string, Answer>;
