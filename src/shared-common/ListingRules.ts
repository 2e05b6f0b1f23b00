import type { ByCategory } from '@/shared-common/ByCategory';
import type { ListingPreferredContact, UserTypeEnum } from '@/shared-common/schema.generated';

type TextLength = { minChars: number; maxChars: number };
export type LocationPart = 'postalTown' | 'adminRegion2' | 'adminRegion1';

/** What one site asks of a listing and how it shows one. */
export type ListingRules = {
  minPrice: ByCategory<number>;
  /** Holds where a seller accepts or proposes a price. */
  newMinPrice: ByCategory<number>;
  hidePrice: boolean;
  enablePetBulkPriceUpdate: boolean;
  survivalTimeInDays: number;
  generateListingTitle?: boolean;

  /** Age in weeks at which a pet may leave its mother. */
  readyToLeave: ByCategory<number>;
  isViewingWithMotherOptional?: boolean;
  subcategoriesSupportingPetsInLitter: readonly string[];
  allowedNumberOfPetsInLitter: { min: number; max: number };
  isBreeder: ByCategory<{ unit: 'weeks' | 'months'; amount: number }>;
  isMicrochipRequired: ByCategory<boolean>;
  microchipWeeks: ByCategory<number>;
  microchipValidationThresholdDate?: string;
  isDogsRegistrationByClubs: boolean;
  shouldRenderWillBeRegistered: boolean;
  endangeredSpecies: { readMoreLink: string };
  certificateNumber: { readMoreLink: string };

  listingPreferredContact: ListingPreferredContact;
  preferredContactFieldVisible: boolean;
  phoneNumberShowOnlyToUserTypes?: readonly UserTypeEnum[];

  imageUploadLimit: number;
  videoUploadLimit: number;
  isListingMediaMandatory: boolean;
  isSkippableMediaUpload: boolean;
  canDeleteLastPetImage: boolean;
  shouldShowFirstPetInLitterImageAsCover: boolean;

  isListingPetDetailsMandatory: boolean;
  fieldValidationParams: {
    description: TextLength;
    pet: { petDetails: TextLength; isPetMediaMandatory: boolean };
  };
  shouldShowListingFormFormTitle: boolean;
  shouldRenderListingFormSelectForBreed: boolean;
  shouldShowCategoryOnSummary: boolean;
  shouldAskForTransportationOption: boolean;

  /** The parts of a place that are written, in this order. */
  locationFormatV3: readonly LocationPart[];
  shouldAbbreviateLocationV3AdminRegion: boolean;
  locationInputType: 'postcode_only' | 'address_and_postcode';

  shouldUseCategoryNameInSeoTitle: boolean;
  shouldHaveFullDescriptionInListingTile: boolean;
  shouldShowPetStatusBadgeInListingTile: boolean;
};
