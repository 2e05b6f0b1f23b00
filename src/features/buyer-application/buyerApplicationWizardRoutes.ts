import type { WithAttributes } from '@/shared-frontend/listings/findListingAttribute';
import type { getPublicName } from '@/shared-frontend/users/getPublicName';

export const BUYER_APPLICATION_WIZARD_ROUTE = {
  BuyerApplicationWizardScreen: 'BuyerApplicationWizardScreen',
  PetPaymentsEducationalModalScreen: 'PetPaymentsEducationalModalScreen',
} as const;

type Seller = NonNullable<Parameters<typeof getPublicName>[0]> & {
  profileImage?: { originalImage?: string | null } | null;
};

/** What the wizard reads of the listing that it was opened from. */
export type ApplicationListing = WithAttributes & {
  id: string;
  category?: string | null;
  petId?: string;
  user?: Seller | null;
};

export type BuyerApplicationWizardRouteParams = {
  listing: ApplicationListing;
  /** The conversation that opens when the application has been sent. */
  channelId: string;
};

export const PetPaymentsEducationVariant = { HowTo: 'howTo', Values: 'values' } as const;
export type PetPaymentsEducationVariant =
  (typeof PetPaymentsEducationVariant)[keyof typeof PetPaymentsEducationVariant];

export type PetPaymentsEducationalModalParams = {
  variant: PetPaymentsEducationVariant;
  isListingEligibleForBenefit: boolean;
};
