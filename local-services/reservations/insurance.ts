import type { PetInsurancePetInput } from '@/shared-common/schema.generated';
import { siteData } from '../demo-data/siteData';
import { ApiError } from '../marketplace-api/ApiError';
import { dice } from '../pictures/shapes.mjs';
import type { Advert } from '../world/records';
import { day, hour } from '../world/time';
import { nowIn, siteOf, type World } from '../world/World';
import type { PetPayment } from './records';

const youngest = 56 * day;

const attributeOf = ({ listing }: Advert, name: string) =>
  listing.attributes?.find((attribute) => attribute?.key === name)?.value ?? '';

const isCovered = (world: World, { listing }: Advert) =>
  siteData[siteOf(world)].marketplace.petPayments.isBenefitsEnabled &&
  /^pets\.(dogs|cats)$/.test(listing.category ?? '');

const advertOf = (world: World, { channelId }: PetPayment) =>
  world.adverts.get(world.chat.conversations.get(channelId)?.data.listing?.id ?? '');

export const isInsurable = (world: World, payment: PetPayment) => {
  const advert = advertOf(world, payment);
  return Boolean(advert && isCovered(world, advert));
};

/** Whether the insurer takes the breed, with a word of warning for those that are crossed. */
export const breedEligibility = (world: World, advert?: Advert) => {
  if (!advert || !isCovered(world, advert)) return { isEligible: false, warning: null };
  const isCrossed = attributeOf(advert, 'motherBreed') !== attributeOf(advert, 'fatherBreed');
  return { isEligible: true, warning: isCrossed ? 'petInsurance:crossBreedWarning' : null };
};

const isInTime = (world: World, { collectedAt }: PetPayment) =>
  collectedAt !== undefined && nowIn(world) - collectedAt <= 48 * hour;

export const benefitEligibility = (world: World, payment: PetPayment) => {
  const advert = advertOf(world, payment);
  const born = Number(advert && attributeOf(advert, 'dateOfBirth'));
  const wasOldEnough = (payment.collectedAt ?? 0) - born >= youngest;
  if (payment.isInsured || !isInTime(world, payment) || !wasOldEnough)
    return { isEligible: false, warning: null };
  return breedEligibility(world, advert);
};

export const paymentAdvert = advertOf;

export const activateInsurance = (
  world: World,
  payment: PetPayment,
  pets: readonly PetInsurancePetInput[],
) => {
  if (payment.isInsured) throw new ApiError('petInsurance.alreadySubmitted');
  if (!isInTime(world, payment)) return { activated: false, warning: 'InsurancePastTime' };
  payment.isInsured = true;
  const roll = dice(`policies ${payment.id}`);
  const digits = () => String(Math.floor(roll.between(1000, 9999)));
  const now = nowIn(world);
  const policies = pets.map(() => ({
    policyNumber: `AG-${digits()}-${digits()}`,
    coverStartDate: new Date(now).toISOString(),
    coverEndDate: new Date(now + 35 * day).toISOString(),
    provider: 'Agria',
  }));
  return {
    activated: true,
    pets: policies.map((petInsurance) => ({ activated: true, petInsurance })),
    petInsurance: policies[0],
  };
};
