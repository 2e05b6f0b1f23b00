/*
 * Reduces the listing and its seller to the few values the steps display, so that they needn't
 * read the listing themselves. Without a listing, category and user are undefined, and the pet
 * type is empty.
 */
import { makeSingularCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import type { Translate } from '@/translations/i18n';
import type { ApplicationListing } from '../buyerApplicationWizardRoutes';
import type { BuyerApplicationWizardMetadata } from './wizardRecords';

type Options = { listing?: ApplicationListing; isListingEligibleForBenefit: boolean; t: Translate };

/** What the steps say about the listing and its seller. */
export const makeBuyerApplicationWizardMetadata = ({
  listing: { category, user } = { id: '' },
  isListingEligibleForBenefit,
  t,
}: Options): BuyerApplicationWizardMetadata => {
  const name = getPublicName(user);
  // The first name uses || and not ??, so an empty one also falls back to the public name.
  return {
    petType: category ? t(makeSingularCategoryKey(category)).toLowerCase() : '',
    breeder: {
      name,
      firstName: user?.generalInformations?.firstName || name,
      profileImage: user?.profileImage,
    },
    category,
    isListingEligibleForBenefit,
  };
};
