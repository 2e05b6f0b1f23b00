import { Category } from '@/shared-common/enums/Category';
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { SignupOptionalSteps } from '@/shared-common/enums/SignupOptionalSteps';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import {
  DistanceUnit,
  HorseHeightUnit,
  ListingPreferredContact,
  SearchLocationType,
  SearchLocationV3Type,
  UserIntentTypeEnum,
  UserTypeEnum,
} from '@/shared-common/schema.generated';

type PartlyFilled = { [Field in keyof MarketplaceConfig]?: Partial<MarketplaceConfig[Field]> };

const priceIds = { production: 'price_not_configured', development: 'price_not_configured' };

/** What holds on most sites. A site's record spreads it and names what is different there. */
export const marketplaceDefaults = {
  legalEntity: 'Ostrell',
  cookieConsent: true,
  supportedCountryCodes: [],
  dateFormat: 'PP',
  petParentDateFormat: 'd MMM yyyy',
  units: {
    distance: DistanceUnit.Kilometers,
    horseHeight: HorseHeightUnit.Centimeters,
    weight: 'kg',
    height: 'cm',
  },

  companyCategories: [],
  mainCategory: Category.Pets,
  categoryIcons: {},
  breedDirectorySearchListingTypes: {
    [PetsSubcategory.Dogs]: [PetsListingType.ForSale, PetsListingType.ForAdoption],
  },

  defaultListingsSort: ListingsSort.newestFirst,
  shouldSortSearchBoxOptions: true,
  filters: {
    pureParent: { enabled: true },
    excludePureBredParents: { enabled: true },
    sellerRating: { enabled: false },
    transportation: { enabled: false },
    distance: {
      converter: 1,
      optionsV2: [3, 10, 30, 50, 150, 250, 350, 500],
      optionsV3: [10, 30, 50, 150, 250, 350, 500],
      defaultRadius: 150,
      nationwideRadius: 1609,
    },
  },
  locationSearch: {
    useNationwideSearch: false,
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
    isEnabled: false,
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
    locationFormatV3: ['postalTown'],
    shouldAbbreviateLocationV3AdminRegion: false,
    locationInputType: 'postcode_only',
    shouldUseCategoryNameInSeoTitle: true,
    shouldHaveFullDescriptionInListingTile: true,
    shouldShowPetStatusBadgeInListingTile: true,
  },
  welfareBanner: { enabled: false, width: 75 },
  vas: { isListingFeePackagePricePerPet: false },
  enableClickablePetNameForActiveAdverts: false,

  deposits: {
    criteria: { category: null, subcategory: null, listingType: null },
    options: [],
    range: { min: {}, max: {} },
    showInfoBox: false,
  },
  negotiation: {
    maximumPrice: 20000,
    minimumPetAgeToLeaveInDays: { [PetsSubcategory.Dogs]: 56, [PetsSubcategory.Cats]: 56 },
    acceptedListingTypes: [PetsListingType.ForSale],
  },
  enhancePetInfoInNegotiationEvents: false,
  petPayments: {
    isEnabled: false,
    isBenefitsEnabled: false,
    allowOnboardingNonInstantEligibleSellers: false,
    maxCardPaymentCents: Number.MAX_SAFE_INTEGER,
    bankDetails: {
      routingNumberMaskRN: '',
      routingNumberMaskWeb: '',
      routingNumberLength: 0,
      accountNumberMaskRN: '',
      accountNumberMaskWeb: '',
      accountNumberMinLength: 0,
      accountNumberMaxLength: 0,
    },
  },
  petInsurance: { acceptedSubcategories: [] },

  accountTypes: {
    Individual: UserTypeEnum.Individual,
    Rescue: UserTypeEnum.Rescue,
    Breeder: UserTypeEnum.Breeder,
  },
  signupOptionalSteps: [SignupOptionalSteps.UserIntentSelection],
  userIntentOptions: {
    FindAPet: UserIntentTypeEnum.FindAPet,
    HomeAPet: UserIntentTypeEnum.HomeAPet,
    StudService: UserIntentTypeEnum.StudService,
  },
  indexedUserProfileTypes: [UserTypeEnum.Breeder, UserTypeEnum.FeaturedBreeder],

  phoneNumberRevealLimits: { daily: 12, monthly: 15 },
  shouldShowPhoneNumberForRescue: false,
  moderatorIgnorePhoneNumberDuplicates: false,
  showBuyerPhoneConsentQuestion: false,
  showUserAvailabilityInMyAccount: false,
  showPhoneNumberExtensionInMyAccount: false,
  showSecondaryPhoneNumberInMyAccount: false,
  showDoNotContactViaEmailOrChatInMyAccount: false,
  showPreferredContactMethodInMyAccount: false,
  showShareButtonInMyAdverts: true,

  breederDirectory: { maxNumberOfBreeds: 5, showWebsiteField: false, showTransportAllowedField: false },
  breedersLicense: {
    enabled: false,
    hasIssuingAuthority: true,
    issuingAuthorityRequired: true,
    hasExpiryDate: false,
    hasDocument: true,
  },
  kcLicense: { enabled: true, hasIssuingAuthority: true, hasExpiryDate: false },

  buyerApplicationWizard: {
    listingTypes: [PetsListingType.ForSale],
    isRequired: false,
    petPaymentEducation: { isRequired: false, values: [] },
  },
  buyerVas: {
    isEnabled: false,
    priceCents: 999,
    premiumMessagingHoursPerMainAttribute: {},
    premiumMessagingListingTypes: [PetsListingType.ForSale],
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
