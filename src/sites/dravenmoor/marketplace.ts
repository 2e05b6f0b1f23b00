import { enUS } from 'date-fns/locale/en-US';
import { KILOMETERS_TO_MILES_CONVERSION_RATE } from '@/shared-common/distances';
import { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import { Category } from '@/shared-common/enums/Category';
import { Country } from '@/shared-common/enums/Country';
import { Currency } from '@/shared-common/enums/Currency';
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetPaymentEducationValue } from '@/shared-common/enums/PetPaymentEducationValue';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { DistanceUnit, SearchLocationV3Type, UserTypeEnum } from '@/shared-common/schema.generated';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { offerPetsOnly } from '@/sites/offerPetsOnly';

const { Dogs } = PetsSubcategory;
const { ForSale, ForStud } = PetsListingType;
const kinds = [Dogs];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offerPetsOnly(kinds, [ForSale, ForStud]),
  activeCategories: [Category.Pets],
  breedDirectory: [BreedDirectoryType.Dogs],

  name: 'Dravenmoor',
  siteNameShort: SiteName.Dravenmoor,
  platform: Platforms.DR,
  legalEntity: 'OSTRELL U.S., LLC',
  productionUrl: 'https://www.dravenmoor.example/',
  verboliaAppName: 'OSTRELL-dravenmoor',
  verboliaUrl: 'https://links.dravenmoor.example/linkingengine/getlinkings',
  cookieConsent: false,

  countryCode: 'us',
  baseCountry: Country.US,
  currency: { code: Currency.USD, symbol: '$' },
  locale: 'en-US',
  browserLocale: 'en-US',
  cmsLocale: 'en_US',
  stripeLocale: 'en',
  territoryLocale: 'en_US',
  locales: [LocaleKey.EN],
  defaultLocale: LocaleKey.EN,
  dateLocale: enUS,
  petParentDateFormat: 'MMM d, yyyy',
  defaultTimezone: 'America/Anchorage',
  units: { ...marketplaceDefaults.units, distance: DistanceUnit.Miles, weight: 'lb', height: 'in' },
  postcodeRegex: /^[0-9]{5}(?:-[0-9]{4})?$/i,

  breedDirectorySearchListingTypes: { [Dogs]: [ForSale] },
  defaultListingsSort: ListingsSort.relevance,
  shouldSortSearchBoxOptions: false,
  filters: {
    ...marketplaceDefaults.filters,
    sellerRating: { enabled: true },
    transportation: { enabled: true },
    distance: {
      converter: KILOMETERS_TO_MILES_CONVERSION_RATE,
      optionsV2: [2, 5, 8, 16, 24, 48, 80, 121, 161, 241],
      optionsV3: [16, 40, 80, 161, 241, 402, 563, 805],
      defaultRadius: 563,
      nationwideRadius: 8047,
    },
    support: { licensedBreeder: [], kcLicensedBreeder: [], identityVerified: true },
  },
  locationSearch: {
    ...marketplaceDefaults.locationSearch,
    includedTypes: [SearchLocationV3Type.PostalTown, SearchLocationV3Type.AdminRegion1],
  },
  locationV3: {
    shouldCorrectLocation: false,
    expectedCountryNames: ['United States'],
    skipCorrectionForPostalTowns: ['Stone Creek'],
    validUrlTreePrefixes: ['/usa', '/united-states'],
  },
  sendPetListingsInSavedSearchesEmail: true,

  listing: {
    ...marketplaceDefaults.listing,
    minPrice: { [Dogs]: 10 },
    newMinPrice: { [Dogs]: 50 },
    readyToLeave: { [Dogs]: 8 },
    subcategoriesSupportingPetsInLitter: kinds,
    isBreeder: {},
    isMicrochipRequired: {},
    microchipWeeks: {},
    isDogsRegistrationByClubs: true,
    shouldRenderWillBeRegistered: true,
    isViewingWithMotherOptional: true,
    generateListingTitle: true,
    enablePetBulkPriceUpdate: true,
    isListingPetDetailsMandatory: true,
    fieldValidationParams: {
      description: { minChars: 0, maxChars: 6000 },
      pet: { petDetails: { minChars: 3, maxChars: 6000 }, isPetMediaMandatory: true },
    },
    imageUploadLimit: 200,
    videoUploadLimit: 10,
    isListingMediaMandatory: false,
    isSkippableMediaUpload: true,
    canDeleteLastPetImage: false,
    shouldShowFirstPetInLitterImageAsCover: true,
    shouldAskForTransportationOption: true,
    shouldHaveFullDescriptionInListingTile: false,
    locationFormatV3: ['postalTown', 'adminRegion1'],
    shouldAbbreviateLocationV3AdminRegion: true,
    locationInputType: 'address_and_postcode',
  },
  vas: { isListingFeePackagePricePerPet: true },
  enableClickablePetNameForActiveAdverts: true,

  deposits: {
    criteria: { category: Category.Pets, subcategory: kinds, listingType: ForSale },
    options: [],
    minimumAdvertTotal: 50,
    range: { min: { value: 0, percentage: 0 }, max: { value: 4000, percentage: 0.5 } },
    showInfoBox: false,
  },
  negotiation: {
    ...marketplaceDefaults.negotiation,
    minimumPetAgeToLeaveInDays: { [Dogs]: 56 },
    acceptedSubcategories: kinds,
  },
  enhancePetInfoInNegotiationEvents: true,
  petPayments: {
    ...marketplaceDefaults.petPayments,
    bankDetails: {
      routingNumberMaskRN: '[000000000]',
      routingNumberMaskWeb: '999999999',
      routingNumberLength: 9,
      accountNumberMaskRN: '[00000099999999999]',
      accountNumberMaskWeb: '999999[99999999999]',
      accountNumberMinLength: 5,
      accountNumberMaxLength: 17,
    },
  },
  payByPin: {
    isEnabled: true,
    phoneNumberMaskRN: '([000]) [000]-[0000]',
    phoneNumberMaskWeb: '(999) 999-9999',
    phoneNumberMinDigits: 10,
    learnMoreUrl: 'https://help.dravenmoor.example/receiving-pet-payments',
    taxCodes: { pet: 'txcd_99999999', fee: 'txcd_10000000' },
  },

  accountTypes: { Individual: UserTypeEnum.Individual, Breeder: UserTypeEnum.Breeder },

  phoneNumberCountryCodes: [{ code: '+1', country: 'countries:unitedStates' }],
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat.NanpFormat,
    countryCodesWith0TrunkPrefix: ['1'],
    imageFontSize: 18,
  },
  phoneNumberRevealLimits: { daily: 15, monthly: 40 },
  moderatorIgnorePhoneNumberDuplicates: true,
  showBuyerPhoneConsentQuestion: true,
  showUserAvailabilityInMyAccount: true,
  showPhoneNumberExtensionInMyAccount: true,
  showSecondaryPhoneNumberInMyAccount: true,
  showDoNotContactViaEmailOrChatInMyAccount: true,
  showPreferredContactMethodInMyAccount: true,
  showShareButtonInMyAdverts: false,

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
    filtering: { showKcBreeders: false, showLicensedBreeders: false },
    showWebsiteField: true,
    showTransportAllowedField: true,
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    licenseName: 'breedersLicense:gb',
    hasExpiryDate: true,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, enabled: false, title: 'kcLicense.gb' },
  buyerApplication: { categories: kinds, listingTypes: [ForSale] },
  buyerApplicationWizard: {
    ...marketplaceDefaults.buyerApplicationWizard,
    categories: kinds,
    isRequired: true,
    petPaymentEducation: {
      isRequired: false,
      values: [PetPaymentEducationValue.MoneyBack, PetPaymentEducationValue.PetHealthGuarantee],
    },
  },
  subscription: {
    ...marketplaceDefaults.subscription,
    isEnabled: true,
    requiresEligibilityCheck: true,
    priceYearlyCents: 9900,
    priceMonthlyCents: 999,
    excludedStatesForSubscription: ['PA', 'OH'],
  },
};
