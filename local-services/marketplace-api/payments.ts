/*
 * Answers questions and changes around pet payments: terms, intents, amounts, seller onboarding,
 * bank details and insurance. Operations that name a payment go through ownPayment, which yields
 * it only to its buyer, and then hand it to the reservations code or change it in place. The
 * seller's side works on the signed-in account instead. Pay-by-pin eligibility and KYC status are
 * read for whichever user the input names.
 */
import {
  type MutationConfirmPetPaymentTermsArgs,
  type MutationCreatePetPaymentIntentV2Args,
  type MutationCreatePetPaymentSellerOnboardingArgs,
  type MutationPetPaymentActivatePetInsuranceArgs,
  type MutationUpdateUserBankAccountDetailsArgs,
  PetPaymentKycStatus,
  PetStatus,
  type QueryGetPetPaymentArgs,
  type QueryGetUserKycStatusArgs,
  type QueryIsBreedEligibleForInsuranceArgs,
  type QueryIsEligibleForPayByPinArgs,
  type QueryIsEligibleForPetPaymentBenefitArgs,
} from '@/shared-common/schema.generated';
import {
  activateInsurance,
  benefitEligibility,
  breedEligibility,
  paymentAdvert,
} from '../reservations/insurance';
import { balanceOf, createIntent, feeOf } from '../reservations/petPayments';
import { startOnboarding } from '../reservations/sellerOnboarding';
import { ApiError } from './ApiError';
import { type Answer, type Call, signedIn } from './Call';
import { allPetHits } from './listings';

/**
 * Finds a payment and insists that the signed-in user is its buyer. An unknown id fails the same
 * comparison, since undefined never equals the user's id, so both cases end in the same error. The
 * stored object itself is returned, so callers can change it directly.
 */
const ownPayment = (call: Call, petPaymentId: string) => {
  const { user } = signedIn(call);
  const payment = call.world.petPayments.get(petPaymentId);
  if (payment?.buyerId !== user.id) throw new ApiError('petPayment.notAssignedToUser');
  return payment;
};

export const paymentAnswers = {
  // The user must have a payment pin, and some available pet must match by id or by slug. Boolean
  // turns a missing account or pin into a plain false.
  isEligibleForPayByPin: ({ userId, petId, petSlug }: QueryIsEligibleForPayByPinArgs, { world }: Call) =>
    Boolean(world.accounts.get(userId)?.paymentPin) &&
    allPetHits(world).some(
      ({ pet }) => pet?.status === PetStatus.Available && (pet.id === petId || pet.slug === petSlug),
    ),
  // An unknown user counts as unverified rather than causing an error.
  getUserKYCStatus: ({ input }: QueryGetUserKycStatusArgs, { world }: Call) => ({
    status: world.accounts.get(input.userId)?.user.isKYCVerified
      ? PetPaymentKycStatus.Verified
      : PetPaymentKycStatus.Unverified,
  }),
  confirmPetPaymentTerms: ({ petPaymentId }: MutationConfirmPetPaymentTermsArgs, call: Call) => {
    ownPayment(call, petPaymentId).hasAcceptedTerms = true;
    return true;
  },
  createPetPaymentIntentV2: ({ input }: MutationCreatePetPaymentIntentV2Args, call: Call) =>
    createIntent(call.world, ownPayment(call, input.petPaymentId), input.paymentType),
  getPetPayment: ({ petPaymentId }: QueryGetPetPaymentArgs, call: Call) => {
    const payment = ownPayment(call, petPaymentId);
    // A payment whose conversation can't be found still gets an answer: listingId is undefined and
    // numberOfPets falls back to 1, as it also does for an empty list of pets.
    const { listing, pets } = call.world.chat.conversations.get(payment.channelId)?.data ?? {};
    return {
      chatConversationId: payment.channelId,
      state: payment.state,
      depositAmount: payment.deposit,
      feeAmount: feeOf(payment),
      feeIncludingVatAmount: feeOf(payment),
      balanceAmount: balanceOf(payment),
      listingId: listing?.id,
      numberOfPets: pets?.length || 1,
    };
  },
  getPetPaymentParticipant: (_: object, call: Call) => {
    const { user, paymentAccount } = signedIn(call);
    // Without a payment account that empty value is itself the answer. Otherwise a copy is
    // returned, in which an id of 12 gives the externalId acct_12.
    return paymentAccount && { ...paymentAccount, userId: user.id, externalId: `acct_${paymentAccount.id}` };
  },
  createPetPaymentSellerOnboarding: (
    { input }: MutationCreatePetPaymentSellerOnboardingArgs,
    call: Call,
  ) => ({ onboardingUrl: startOnboarding(call.world, signedIn(call), input.bankAccountDetails) }),
  getUserBankAccountDetails: (_: object, call: Call) => {
    const { bankDetails } = signedIn(call);
    // An account holds one set of details at most, but the answer is a list, so it has one item or
    // none.
    return bankDetails ? [bankDetails] : [];
  },
  updateUserBankAccountDetails: ({ input }: MutationUpdateUserBankAccountDetailsArgs, call: Call) => {
    const account = signedIn(call);
    // Replaces the earlier details as a whole; nothing is merged.
    account.bankDetails = input;
    return input;
  },
  isBreedEligibleForInsurance: (
    { input: { petPaymentId, listingId } }: QueryIsBreedEligibleForInsuranceArgs,
    call: Call,
  ) => {
    // A payment id takes precedence, and then the payment must belong to the caller. Only without
    // one is the advert looked up by listing id, which needs no sign-in here.
    const advert = petPaymentId
      ? paymentAdvert(call.world, ownPayment(call, petPaymentId))
      : call.world.adverts.get(listingId ?? '');
    return breedEligibility(call.world, advert);
  },
  isEligibleForPetPaymentBenefit: ({ petPaymentId }: QueryIsEligibleForPetPaymentBenefitArgs, call: Call) =>
    benefitEligibility(call.world, ownPayment(call, petPaymentId)),
  petPaymentActivatePetInsurance: ({ input }: MutationPetPaymentActivatePetInsuranceArgs, call: Call) =>
    activateInsurance(call.world, ownPayment(call, input.petPaymentId), input.pets),
} satisfies Record<string, Answer>;
