import type { ByCategory } from '@/shared-common/ByCategory';
import type { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import type { Category } from '@/shared-common/enums/Category';
import type { Country } from '@/shared-common/enums/Country';
import type { LocaleKey } from '@/shared-common/enums/LocaleKey';
import type { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import type { SiteName } from '@/shared-common/enums/SiteName';
import type {
  ListingPreferredContact,
  SearchLocationType,
  SearchLocationV3Type,
  UserTypeEnum,
} from '@/shared-common/schema.generated';

type Keys = readonly string[];
type Scope = { categories: Keys; listingTypes: Keys };
type PriceIds = { production: string; development: string };
type TextLength = { minChars: number; maxChars: number };

type CarriedListingRules = {
  minPrice: ByCategory<number>;
  hidePrice: boolean;
  enablePetBulkPriceUpdate: boolean;
  survivalTimeInDays: number;
  generateListingTitle?: boolean;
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
  shouldHaveFullDescriptionInListingTile: boolean;
  shouldShowPetStatusBadgeInListingTile: boolean;
};

/**
 * What a site's record carries for its web site and administration: no change here changes anything in the app.
 * What the app reads stands in `MarketplaceConfig`.
 */
export type CarriedSettings = Readonly<{
  siteNameShort: SiteName;
  legalEntity: string;
  productionUrl: string;
  verboliaAppName: string;
  verboliaUrl: string;
  cookieConsent: boolean;
  baseCountry: Country;
  browserLocale: string;
  cmsLocale: string;
  stripeLocale: string;
  territoryLocale: string;
  locales: readonly LocaleKey[];
  defaultLocale: LocaleKey;
  petParentDateFormat: string;
  defaultTimezone: string;
  companyCategories: readonly Category[];
  mainCategory: Category;
  subcategoriesForListingAdUpload?: ByCategory<Keys>;
  petParentSubcategories: readonly PetsSubcategory[];
  listingTypeSegmentationConfig: {
    categories: readonly Category[];
    stepsTitle: { baseCategory?: string; subcategory: string; listingType: string };
    categoryStructure: ByCategory<{
      subcategories: Keys;
      listingTypes: Keys;
      subcategoryListingTypes: ByCategory<Keys>;
    }>;
  };
  breedDirectory: readonly BreedDirectoryType[];
  breedDirectorySearchListingTypes: ByCategory<Keys>;
  filters: {
    distance: {
      optionsV2: readonly number[];
    };
  };
  locationSearch: {
    excludeTypesOnAutocomplete: readonly SearchLocationType[];
    includedTypes: readonly SearchLocationV3Type[];
  };
  locationV3: {
    shouldCorrectLocation: boolean;
    expectedCountryNames: readonly string[];
    skipCorrectionForPostalTowns: readonly string[];
    validUrlTreePrefixes: readonly string[];
  };
  homepageKeywordSearch: boolean;
  keywordSearchAttributes: { fullTextMatching: readonly string[]; keywordMatching: readonly string[] };
  recommendations: {
    home: boolean;
    homeWithPayments: boolean;
    listingsSearch: boolean;
    listingDetails: boolean;
  };
  sendPetListingsInSavedSearchesEmail: boolean;
  seo: { listingsSearch: { indexAllPetsLocations: boolean } };
  sitemap: { addedPetCategories: readonly PetsSubcategory[] };
  robots?: { additionalBotRules: readonly { userAgent: string; disallow: readonly string[] }[] };
  ads: {
    mediaAdsEnabled: boolean;
    slots: { fullPageAd: string; mediaAd: string };
    zizaRevo: { categories: Keys };
    externalPartner: boolean;
    sponsorship: boolean;
    sponsorship2: boolean;
    atfAboveRecombee: boolean;
    anchorAd: boolean;
    sizes: Readonly<Record<string, { mobile: number; desktop: number }>>;
  };

  listing: CarriedListingRules;
  welfareBanner: { width: number };
  vas: { isListingFeePackagePricePerPet: boolean };
  enableClickablePetNameForActiveAdverts: boolean;

  deposits: {
    criteria: { category: Category | null };
    options: readonly number[];
    minimumAdvertTotal?: number;
    showInfoBox: boolean;
  };
  enhancePetInfoInNegotiationEvents: boolean;
  petPayments: {
    bankDetails: {
      routingNumberMaskWeb: string;
      accountNumberMaskWeb: string;
      accountNumberMaxLength: number;
    };
  };
  payByPin?: {
    phoneNumberMaskWeb: string;
    learnMoreUrl: string;
    taxCodes: { pet: string; fee: string };
  };
  petInsurance: { acceptedSubcategories: Keys };
  phoneNumberDisplayConfig: {
    countryCodesWith0TrunkPrefix: readonly string[];
    imageFontSize?: number;
  };
  moderatorIgnorePhoneNumberDuplicates: boolean;
  showBuyerPhoneConsentQuestion: boolean;
  showShareButtonInMyAdverts: boolean;

  breederDirectory: {
    filtering: { showKcBreeders: boolean; showLicensedBreeders: boolean };
  };

  buyerApplication: Scope;
  buyerVas: {
    priceCents: number;
  };
  subscription: {
    isEnabled: boolean;
    requiresEligibilityCheck: boolean;
    priceYearlyCents: number;
    priceMonthlyCents: number;
    stripeYearlyPriceIds: PriceIds;
    stripeMonthlyPriceIds: PriceIds;
    excludedStatesForSubscription?: readonly string[];
  };
  orderHistory: { isEnabled: boolean };
  rewards: { breederEnabled: boolean; buyerEnabled: boolean };
}>;
