import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import { Category } from '@/shared-common/enums/Category';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import {
  ListingPreferredContact,
  SearchLocationType,
  SearchLocationV3Type,
} from '@/shared-common/schema.generated';

type PartlyFilled = { [Field in keyof CarriedSettings]?: Partial<CarriedSettings[Field]> };

const priceIds = { production: 'price_not_configured', development: 'price_not_configured' };

/** What holds on most sites. A site's record spreads it and names what is different there. */
export const carriedDefaults = {
  legalEntity: 'Ostrell',
  cookieConsent: true,
  petParentDateFormat: 'd MMM yyyy',

  companyCategories: [],
  mainCategory: Category.Pets,
  breedDirectorySearchListingTypes: {
    [PetsSubcategory.Dogs]: [PetsListingType.ForSale, PetsListingType.ForAdoption],
  },
  filters: {
    distance: {
      optionsV2: [3, 10, 30, 50, 150, 250, 350, 500],
    },
  },
  locationSearch: {
    excludeTypesOnAutocomplete: [SearchLocationType.Region],
    includedTypes: [SearchLocationV3Type.PostalTown],
  },
  locationV3: { shouldCorrectLocation: true, skipCorrectionForPostalTowns: [] },
  homepageKeywordSearch: false,
  keywordSearchAttributes: { fullTextMatching: [], keywordMatching: [] },
  recommendations: { home: true, homeWithPayments: false, listingsSearch: true, listingDetails: true },
  sendPetListingsInSavedSearchesEmail: false,
  seo: { listingsSearch: { indexAllPetsLocations: false } },
  ads: {
    mediaAdsEnabled: false,
    slots: { fullPageAd: '', mediaAd: '' },
    zizaRevo: { categories: [] },
    externalPartner: false,
    sponsorship: false,
    sponsorship2: false,
    atfAboveRecombee: false,
    anchorAd: false,
    sizes: { defaults: { mobile: 320, desktop: 250 }, fixed: { mobile: 320, desktop: 280 } },
  },

  listing: {
    hidePrice: true,
    enablePetBulkPriceUpdate: false,
    survivalTimeInDays: 60,
    allowedNumberOfPetsInLitter: { min: 1, max: 17 },
    isDogsRegistrationByClubs: false,
    shouldRenderWillBeRegistered: false,
    endangeredSpecies: { readMoreLink: '' },
    certificateNumber: { readMoreLink: '' },
    listingPreferredContact: ListingPreferredContact.ChatAndPhone,
    preferredContactFieldVisible: true,
    imageUploadLimit: 40,
    videoUploadLimit: 5,
    isListingMediaMandatory: true,
    isSkippableMediaUpload: false,
    canDeleteLastPetImage: true,
    shouldShowFirstPetInLitterImageAsCover: false,
    isListingPetDetailsMandatory: false,
    fieldValidationParams: {
      description: { minChars: 100, maxChars: 6000 },
      pet: { petDetails: { minChars: 0, maxChars: 6000 }, isPetMediaMandatory: false },
    },
    shouldShowListingFormFormTitle: true,
    shouldRenderListingFormSelectForBreed: false,
    shouldShowCategoryOnSummary: false,
    shouldAskForTransportationOption: false,
    shouldHaveFullDescriptionInListingTile: true,
    shouldShowPetStatusBadgeInListingTile: true,
  },
  welfareBanner: { width: 75 },
  vas: { isListingFeePackagePricePerPet: false },
  enableClickablePetNameForActiveAdverts: false,

  deposits: {
    criteria: { category: null },
    options: [],
    showInfoBox: false,
  },
  enhancePetInfoInNegotiationEvents: false,
  petPayments: {
    bankDetails: {
      routingNumberMaskWeb: '',
      accountNumberMaskWeb: '',
      accountNumberMaxLength: 0,
    },
  },
  petInsurance: { acceptedSubcategories: [] },
  moderatorIgnorePhoneNumberDuplicates: false,
  showBuyerPhoneConsentQuestion: false,
  showShareButtonInMyAdverts: true,
  buyerVas: {
    priceCents: 999,
  },
  subscription: {
    isEnabled: false,
    requiresEligibilityCheck: false,
    priceYearlyCents: 0,
    priceMonthlyCents: 0,
    stripeYearlyPriceIds: priceIds,
    stripeMonthlyPriceIds: priceIds,
  },
  orderHistory: { isEnabled: true },
  rewards: { breederEnabled: false, buyerEnabled: false },
} satisfies PartlyFilled;
