import type { Locale as DateLocale } from 'date-fns';
import type { ByCategory } from '@/shared-common/ByCategory';
import type { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import type { Category } from '@/shared-common/enums/Category';
import type { Country } from '@/shared-common/enums/Country';
import type { Currency } from '@/shared-common/enums/Currency';
import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { LocaleKey } from '@/shared-common/enums/LocaleKey';
import type { PetPaymentEducationValue } from '@/shared-common/enums/PetPaymentEducationValue';
import type { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import type { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import type { Platforms } from '@/shared-common/enums/Platforms';
import type { SignupOptionalSteps } from '@/shared-common/enums/SignupOptionalSteps';
import type { SiteName } from '@/shared-common/enums/SiteName';
import type { ListingRules } from '@/shared-common/ListingRules';
import type {
  DistanceUnit,
  HorseHeightUnit,
  SearchLocationType,
  SearchLocationV3Type,
  UserIntentTypeEnum,
  UserTypeEnum,
} from '@/shared-common/schema.generated';

/** Category keys and listing types are texts here, since they are looked up with what the server sends. */
type Keys = readonly string[];
type Switch = { enabled: boolean };
type Scope = { categories: Keys; listingTypes: Keys };
type PriceIds = { production: string; development: string };
type DepositBound = { value?: number; percentage?: number };

/**
 * How one brand site differs from the others. Amounts are whole units of the site's currency, unless the name
 * ends in `Cents`; radii are kilometres.
 */
export type MarketplaceConfig = Readonly<{
  name: string;
  siteNameShort: SiteName;
  platform: Platforms;
  legalEntity: string;
  productionUrl: string;
  verboliaAppName: string;
  verboliaUrl: string;
  cookieConsent: boolean;

  countryCode: string;
  baseCountry: Country;
  supportedCountryCodes: readonly Country[];
  currency: { code: Currency; symbol: string };
  locale: string;
  browserLocale: string;
  cmsLocale: string;
  stripeLocale: string;
  territoryLocale: string;
  locales: readonly LocaleKey[];
  defaultLocale: LocaleKey;
  dateLocale: DateLocale;
  dateFormat: string;
  petParentDateFormat: string;
  defaultTimezone: string;
  units: { distance: DistanceUnit; horseHeight: HorseHeightUnit; weight: string; height: string };
  postcodeRegex: RegExp;

  categories: readonly Category[];
  /** What the search offers, where that is less than `categories`. */
  activeCategories?: readonly Category[];
  companyCategories: readonly Category[];
  mainCategory: Category;
  subcategories: ByCategory<Keys>;
  subcategoriesForListingAdUpload?: ByCategory<Keys>;
  petParentSubcategories: readonly PetsSubcategory[];
  categoryIcons: ByCategory<string>;
  /** The first listing type of a category is its default. */
  listingTypesByCategory: ByCategory<Keys>;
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

  defaultListingsSort: ListingsSort;
  shouldSortSearchBoxOptions: boolean;
  filters: {
    pureParent?: Switch;
    excludePureBredParents: Switch;
    sellerRating: Switch;
    transportation: Switch;
    distance: {
      /** Kilometres in one unit of those shown. */
      converter: number;
      optionsV2: readonly number[];
      optionsV3: readonly number[];
      defaultRadius: number;
      /** The radius that stands for the whole country. */
      nationwideRadius: number;
    };
    support: { licensedBreeder: Keys; kcLicensedBreeder: Keys; identityVerified: boolean };
  };
  locationSearch: {
    useNationwideSearch: boolean;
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
    isEnabled: boolean;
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

  listing: ListingRules;
  welfareBanner: { enabled: boolean; width: number };
  vas: { isListingFeePackagePricePerPet: boolean };
  enableClickablePetNameForActiveAdverts: boolean;

  deposits: {
    criteria: { category: Category | null; subcategory: Keys | null; listingType: string | null };
    options: readonly number[];
    minimumAdvertTotal?: number;
    range: { min: DepositBound; max: DepositBound };
    showInfoBox: boolean;
  };
  negotiation: {
    /** For one pet. */
    maximumPrice: number;
    minimumPetAgeToLeaveInDays: ByCategory<number>;
    acceptedListingTypes: Keys;
    acceptedSubcategories: Keys;
  };
  enhancePetInfoInNegotiationEvents: boolean;
  petPayments: {
    isEnabled: boolean;
    isBenefitsEnabled: boolean;
    allowOnboardingNonInstantEligibleSellers: boolean;
    maxCardPaymentCents: number;
    /** In the masks of the app (RN) "0" is a digit and "9" one that may be missing. */
    bankDetails: {
      routingNumberMaskRN: string;
      routingNumberMaskWeb: string;
      routingNumberLength: number;
      accountNumberMaskRN: string;
      accountNumberMaskWeb: string;
      accountNumberMinLength: number;
      accountNumberMaxLength: number;
    };
  };
  payByPin?: {
    isEnabled: boolean;
    phoneNumberMaskRN: string;
    phoneNumberMaskWeb: string;
    phoneNumberMinDigits: number;
    learnMoreUrl: string;
    taxCodes: { pet: string; fee: string };
  };
  petInsurance: { acceptedSubcategories: Keys };

  /** By the label under which each is offered. */
  accountTypes: Readonly<Record<string, UserTypeEnum>>;
  signupOptionalSteps: readonly SignupOptionalSteps[];
  userIntentOptions: Readonly<Record<string, UserIntentTypeEnum>>;
  indexedUserProfileTypes: readonly UserTypeEnum[];

  phoneNumberCountryCodes: readonly { code: string; country: string }[];
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat;
    countryCodesWith0TrunkPrefix: readonly string[];
    imageFontSize?: number;
  };
  phoneNumberRevealLimits: { daily: number; monthly: number };
  shouldShowPhoneNumberForRescue: boolean;
  moderatorIgnorePhoneNumberDuplicates: boolean;
  showBuyerPhoneConsentQuestion: boolean;
  showUserAvailabilityInMyAccount: boolean;
  showPhoneNumberExtensionInMyAccount: boolean;
  showSecondaryPhoneNumberInMyAccount: boolean;
  showDoNotContactViaEmailOrChatInMyAccount: boolean;
  showPreferredContactMethodInMyAccount: boolean;
  showShareButtonInMyAdverts: boolean;

  breederDirectory: {
    categories: Keys;
    maxNumberOfBreeds: number;
    filtering: { showKcBreeders: boolean; showLicensedBreeders: boolean };
    showWebsiteField: boolean;
    showTransportAllowedField: boolean;
  };
  breedersLicense: {
    enabled: boolean;
    licenseName: string;
    hasIssuingAuthority: boolean;
    issuingAuthorityRequired: boolean;
    hasExpiryDate: boolean;
    hasDocument: boolean;
  };
  kcLicense: { enabled: boolean; title: string; hasIssuingAuthority: boolean; hasExpiryDate: boolean };

  buyerApplication: Scope;
  buyerApplicationWizard: Scope & {
    isRequired: boolean;
    petPaymentEducation: { isRequired: boolean; values: readonly PetPaymentEducationValue[] };
  };
  buyerVas: {
    isEnabled: boolean;
    priceCents: number;
    /** For how long a new listing is open to premium buyers alone, by the key of its breed. */
    premiumMessagingHoursPerMainAttribute: Readonly<Record<string, number>>;
    premiumMessagingListingTypes: Keys;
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
