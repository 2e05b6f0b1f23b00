/*
 * Builds the `carried` object, which `domain.ts` hands on with the site's other parts. Three
 * layers are laid over each other: the common defaults, the result of `carryPetsOnly` for dogs,
 * then the values written here, and a later key replaces an earlier one. The spread is shallow, so
 * `listing`, `filters`, `locationSearch`, `petPayments` and `subscription` spread their own
 * defaults again, while a group without that, such as `deposits` or `payByPin`, stands exactly as
 * written. Subscription prices are in cents: 999 is 9.99 a month and 9900 is 99.00 a year.
 */
import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import { Category } from '@/shared-common/enums/Category';
import { Country } from '@/shared-common/enums/Country';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { SiteName } from '@/shared-common/enums/SiteName';
import { SearchLocationV3Type } from '@/shared-common/schema.generated';
import { carriedDefaults } from '@/sites/carriedDefaults';
import { carryPetsOnly } from '@/sites/carryPetsOnly';

/**
 * Also used as a computed key, as in `{ [Dogs]: 10 }`, so the entry is filed under the enum's
 * value; a plain `Dogs:` would file it under the word itself.
 */
const { Dogs } = PetsSubcategory;
/**
 * Both types go to `carryPetsOnly`, but the breed directory search and the buyer application name
 * `ForSale` alone.
 */
const { ForSale, ForStud } = PetsListingType;
/**
 * One array serves `carryPetsOnly`, the litter setting and the buyer application, so a kind added
 * here reaches all three, and a change made in place would show in each. `minPrice` and
 * `breedDirectorySearchListingTypes` are keyed by kind and need an entry of their own.
 */
const kinds = [Dogs];

/** Nothing in the app reads these: `marketplace.ts` holds what counts here. */
export const carried: CarriedSettings = {
  ...carriedDefaults,
  ...carryPetsOnly(kinds, [ForSale, ForStud]),
  breedDirectory: [BreedDirectoryType.Dogs],
  siteNameShort: SiteName.Dravenmoor,
  legalEntity: 'OSTRELL U.S., LLC',
  productionUrl: 'https://www.dravenmoor.example/',
  verboliaAppName: 'OSTRELL-dravenmoor',
  verboliaUrl: 'https://links.dravenmoor.example/linkingengine/getlinkings',
  cookieConsent: false,
  baseCountry: Country.US,
  browserLocale: 'en-US',
  cmsLocale: 'en_US',
  stripeLocale: 'en',
  territoryLocale: 'en_US',
  locales: [LocaleKey.EN],
  defaultLocale: LocaleKey.EN,
  petParentDateFormat: 'MMM d, yyyy',
  defaultTimezone: 'America/Anchorage',

  breedDirectorySearchListingTypes: { [Dogs]: [ForSale] },
  filters: {
    ...carriedDefaults.filters,
    distance: {
      optionsV2: [2, 5, 8, 16, 24, 48, 80, 121, 161, 241],
    },
  },
  locationSearch: {
    ...carriedDefaults.locationSearch,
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
    ...carriedDefaults.listing,
    minPrice: { [Dogs]: 10 },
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
  },
  vas: { isListingFeePackagePricePerPet: true },
  enableClickablePetNameForActiveAdverts: true,

  deposits: {
    criteria: { category: Category.Pets },
    options: [],
    minimumAdvertTotal: 50,
    showInfoBox: false,
  },
  enhancePetInfoInNegotiationEvents: true,
  petPayments: {
    ...carriedDefaults.petPayments,
    bankDetails: {
      routingNumberMaskWeb: '999999999',
      accountNumberMaskWeb: '999999[99999999999]',
      accountNumberMaxLength: 17,
    },
  },
  payByPin: {
    phoneNumberMaskWeb: '(999) 999-9999',
    learnMoreUrl: 'https://help.dravenmoor.example/receiving-pet-payments',
    taxCodes: { pet: 'txcd_99999999', fee: 'txcd_10000000' },
  },
  phoneNumberDisplayConfig: {
    countryCodesWith0TrunkPrefix: ['1'],
    imageFontSize: 18,
  },
  moderatorIgnorePhoneNumberDuplicates: true,
  showBuyerPhoneConsentQuestion: true,
  showShareButtonInMyAdverts: false,

  breederDirectory: {
    filtering: { showKcBreeders: false, showLicensedBreeders: false },
  },
  buyerApplication: { categories: kinds, listingTypes: [ForSale] },
  subscription: {
    ...carriedDefaults.subscription,
    isEnabled: true,
    requiresEligibilityCheck: true,
    priceYearlyCents: 9900,
    priceMonthlyCents: 999,
    excludedStatesForSubscription: ['PA', 'OH'],
  },
};
