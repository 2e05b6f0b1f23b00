import { sv } from 'date-fns/locale/sv';
import { Category } from '@/shared-common/enums/Category';
import { Country } from '@/shared-common/enums/Country';
import { Currency } from '@/shared-common/enums/Currency';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { SearchLocationType, UserTypeEnum } from '@/shared-common/schema.generated';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { segmentListingTypes } from '@/sites/segmentListingTypes';
import { offer } from './offer';
import { phoneNumberCountryCodes } from './phoneNumberCountryCodes';

const horses = [PetsSubcategory.Horses];
const sponsorSize = { mobile: 100, desktop: 100 };

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offer,
  subcategoriesForListingAdUpload: offer.subcategories,
  listingTypeSegmentationConfig: segmentListingTypes(offer, {
    stepsTitle: {
      baseCategory: 'addListing:wantToCreateAnAdFor',
      subcategory: 'addListing:within',
      listingType: 'addListing:andListItAs',
    },
  }),
  petParentSubcategories: [],
  categoryIcons: {
    [Category.Pets]: 'Horse',
    [Category.Accessories]: 'HorseEquipment',
    [Category.Services]: 'HorseShoe',
  },
  breedDirectory: [],
  breedDirectorySearchListingTypes: {},
  sitemap: { addedPetCategories: horses },

  name: 'Olvane',
  siteNameShort: SiteName.Olvane,
  platform: Platforms.OV,
  productionUrl: 'https://www.olvane.example',
  verboliaAppName: 'OSTRELL-olvane',
  verboliaUrl: 'https://links.olvane.example/linkingengine/getlinkings',

  countryCode: 'se',
  baseCountry: Country.SE,
  supportedCountryCodes: [Country.SE, Country.ES, Country.DK, Country.NO, Country.FI],
  currency: { code: Currency.SEK, symbol: 'kr' },
  locale: 'sv',
  browserLocale: 'sv-SE',
  cmsLocale: 'sv',
  stripeLocale: 'sv',
  territoryLocale: 'sv_SE',
  locales: [LocaleKey.SE, LocaleKey.EN],
  defaultLocale: LocaleKey.SE,
  dateLocale: sv,
  defaultTimezone: 'Europe/Stockholm',
  postcodeRegex: /^[0-9]{4}$|^[0-9]{5}$|^[0-9]{3} [0-9]{2}$/,

  filters: {
    ...marketplaceDefaults.filters,
    pureParent: undefined,
    excludePureBredParents: { enabled: false },
    support: { licensedBreeder: [], kcLicensedBreeder: [], identityVerified: false },
  },
  locationSearch: {
    ...marketplaceDefaults.locationSearch,
    excludeTypesOnAutocomplete: [SearchLocationType.Region, SearchLocationType.Locality],
  },
  locationV3: {
    ...marketplaceDefaults.locationV3,
    expectedCountryNames: ['Sverige', 'Danmark', 'Norge', 'Suomi', 'Spanien', 'Åland'],
    validUrlTreePrefixes: ['/sverige', '/danmark', '/norge', '/finland', '/spanien'],
  },
  homepageKeywordSearch: true,
  keywordSearchAttributes: { fullTextMatching: ['name', 'breed', 'model', 'brand'], keywordMatching: [] },
  ads: {
    ...marketplaceDefaults.ads,
    isEnabled: true,
    mediaAdsEnabled: true,
    slots: { fullPageAd: '/0000/OV/fullpage', mediaAd: '/0000/OV/listing/ov_instream' },
    externalPartner: true,
    sponsorship: true,
    sponsorship2: true,
    atfAboveRecombee: true,
    sizes: {
      defaults: { mobile: 320, desktop: 250 },
      fixed: { mobile: 320, desktop: 250 },
      Byp1: sponsorSize,
      Byp2: sponsorSize,
      Byp3: sponsorSize,
      Sponsorship2: { mobile: 320, desktop: 240 },
    },
  },

  listing: {
    ...marketplaceDefaults.listing,
    minPrice: {},
    newMinPrice: {},
    survivalTimeInDays: 120,
    readyToLeave: {},
    subcategoriesSupportingPetsInLitter: [],
    allowedNumberOfPetsInLitter: { min: 0, max: 0 },
    isBreeder: {},
    isMicrochipRequired: {},
    microchipWeeks: {},
    shouldShowListingFormFormTitle: false,
    shouldRenderListingFormSelectForBreed: true,
    shouldShowCategoryOnSummary: true,
    shouldUseCategoryNameInSeoTitle: false,
    shouldHaveFullDescriptionInListingTile: false,
  },
  negotiation: {
    ...marketplaceDefaults.negotiation,
    minimumPetAgeToLeaveInDays: {},
    acceptedSubcategories: horses,
  },

  accountTypes: { Individual: UserTypeEnum.Individual, Company: UserTypeEnum.CompanyFree },
  signupOptionalSteps: [],
  userIntentOptions: {},
  indexedUserProfileTypes: [UserTypeEnum.Individual],
  phoneNumberCountryCodes,
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat.UseTrunkPrefixRules,
    countryCodesWith0TrunkPrefix: ['46'],
  },
  phoneNumberRevealLimits: { daily: 24, monthly: 30 },

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: [],
    filtering: { showKcBreeders: false, showLicensedBreeders: false },
  },
  breedersLicense: { ...marketplaceDefaults.breedersLicense, licenseName: 'breedersLicense:se' },
  kcLicense: {
    ...marketplaceDefaults.kcLicense,
    enabled: false,
    title: 'kcLicense.se',
    hasIssuingAuthority: false,
  },
  buyerApplication: { categories: [], listingTypes: [] },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: [], listingTypes: [] },
};
