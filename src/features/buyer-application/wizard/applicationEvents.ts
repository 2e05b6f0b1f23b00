/*
 * Wraps the analytics calls of the application flow, so that the steps needn't know property
 * names. Two of the events carry no data; the third derives its properties from the listing and
 * the questionnaire.
 */
import { amplitude } from '@/services/analytics/amplitude';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { findListingAttribute } from '@/shared-frontend/listings/findListingAttribute';
import { findCategoryLevels } from '@/shared-frontend/search/findCategoryLevels';
import type { ChatBuyerApplicationFragment } from '../buyerApplication.generated';
import type { ApplicationListing } from '../buyerApplicationWizardRoutes';

export const buyerApplicationSeenAmplitudeEvent = () => amplitude.buyerApplicationSeen();
export const sendBuyerApplicationStartedAmplitudeEvent = () => amplitude.buyerApplicationStarted();

type Options = {
  questionnaire: NonNullable<ChatBuyerApplicationFragment['userQuestionnaire']>;
  listing: ApplicationListing;
};

export const buyerProfileSentAmplitudeEvent = ({ questionnaire, listing }: Options) => {
  const { categoryLevel1 = '', categoryLevel2 = '' } = findCategoryLevels(listing.category ?? undefined);
  // An entry counts by its question's name alone, whatever its answer, and the buyer's text isn't
  // put in the event.
  const has = (name: string) => questionnaire.some(({ question }) => question === name);
  // The subcategory is the part after the first dot: 'pets.dogs' would give 'dogs', and a level
  // without a dot gives ''. Spreading false adds nothing, so a listing without a petId key leaves
  // 'Pet ID' out.
  amplitude.buyerProfileSent({
    'Ad Category': categoryLevel1,
    'Ad ID': listing.id,
    'Ad Pet Breed': findListingAttribute(listing, Attribute.breed)?.value ?? '',
    'Ad Subcategory': categoryLevel2.split('.')[1] ?? '',
    'Has About Me?': has('aboutMe'),
    'Has Viewing Date?': has('preferredDate'),
    'Product Source': ChatOstrellSource.ListingDetails,
    ...('petId' in listing && { 'Pet ID': listing.petId }),
  });
};
