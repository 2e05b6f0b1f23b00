import { enGB } from 'date-fns/locale/en-GB';
import { KILOMETERS_TO_MILES_CONVERSION_RATE } from '@/shared-common/distances';
import { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import { Category } from '@/shared-common/enums/Category';
import { Country } from '@/shared-common/enums/Country';
import { Currency } from '@/shared-common/enums/Currency';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetPaymentEducationValue } from '@/shared-common/enums/PetPaymentEducationValue';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import {
  DistanceUnit,
  HorseHeightUnit,
  ListingPreferredContact,
  UserTypeEnum,
} from '@/shared-common/schema.generated';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { segmentListingTypes } from '@/sites/segmentListingTypes';
import { offer } from './offer';
import premiumMessagingHours from './premiumMessagingHours.json';

const { Dogs, Cats, Horses, ...others } = PetsSubcategory;
const { ForSale, ForAdoption } = PetsListingType;
const dogsAndCats = [Dogs, Cats];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offer,
  activeCategories: [Category.Pets],
  companyCategories: [Category.Services, Category.Accessories],
  listingTypeSegmentationConfig: segmentListingTypes(offer, { segmented: [Category.Pets] }),
  petParentSubcategories: dogsAndCats,
  breedDirectory: [BreedDirectoryType.Dogs, BreedDirectoryType.Cats, BreedDirectoryType.Rabbits],
  sitemap: { addedPetCategories: dogsAndCats },

  name: 'Brindlewick',
  siteNameShort: SiteName.Brindlewick,
  platform: Platforms.Brindlewick,
  productionUrl: 'https://www.brindlewick.example',
  verboliaAppName: 'OSTRELL-brindlewick',
  verboliaUrl: 'https://links.brindlewick.example/linkingengine/getlinkings',

  countryCode: 'gb',
  baseCountry: Country.GB,
  currency: { code: Currency.GBP, symbol: '£' },
  locale: 'en',
  browserLocale: 'en-GB',
  cmsLocale: 'en',
  stripeLocale: 'en',
  territoryLocale: 'en_GB',
  locales: [LocaleKey.SE, LocaleKey.EN],
  defaultLocale: LocaleKey.EN,
  dateLocale: enGB,
  defaultTimezone: 'Europe/London',
  units: {
    distance: DistanceUnit.Miles,
    horseHeight: HorseHeightUnit.HandHeight,
    weight: 'lb',
    height: 'cm',
  },
  postcodeRegex:
    /^(gir 0aa|([a-z][0-9]{1,2}|[a-z][a-hj-y][0-9]{1,2}|[a-z][0-9][a-z]|[a-z][a-hj-y][0-9]?[a-z]) [0-9][a-z]{2})$/i,

  shouldSortSearchBoxOptions: false,
  filters: {
    ...marketplaceDefaults.filters,
    sellerRating: { enabled: true },
    distance: {
      ...marketplaceDefaults.filters.distance,
      converter: KILOMETERS_TO_MILES_CONVERSION_RATE,
      optionsV2: [2, 5, 8, 16, 24, 48, 80, 121, 161, 241],
      optionsV3: [8, 16, 24, 48, 80, 121, 161, 241],
      defaultRadius: 80,
    },
    support: { licensedBreeder: [Dogs], kcLicensedBreeder: [], identityVerified: true },
  },
  locationV3: {
    shouldCorrectLocation: true,
    expectedCountryNames: ['United Kingdom'],
    // Several towns share each of these names, so a found one says nothing about where the advert is.
    skipCorrectionForPostalTowns: [
      'St Ives',
      'St. Ives',
      'Saint Ives',
      'Richmond',
      'Whitchurch',
      'Ripley',
      'Gillingham',
      'Newport',
      'Milton',
      'Newton',
      'Burton',
      'Eye',
      'Ashford',
      'Blakeney',
    ],
    validUrlTreePrefixes: ['/united-kingdom'],
  },
  ads: {
    ...marketplaceDefaults.ads,
    isEnabled: true,
    mediaAdsEnabled: true,
    slots: {
      fullPageAd: '/0000/Brindlewick/fullpage',
      mediaAd: '/0000/Brindlewick/listing/brindlewick_instream',
    },
    zizaRevo: { categories: dogsAndCats },
    sponsorship: true,
    anchorAd: true,
    sizes: {
      defaults: { mobile: 250, desktop: 250 },
      fixed: { mobile: 300, desktop: 250 },
      Sponsorship: { mobile: 70, desktop: 250 },
    },
  },

  listing: {
    ...marketplaceDefaults.listing,
    minPrice: { [Dogs]: 10, [Cats]: 10 },
    newMinPrice: { [Dogs]: 75, [Cats]: 50 },
    hidePrice: false,
    readyToLeave: { [Dogs]: 8, [Cats]: 8 },
    subcategoriesSupportingPetsInLitter: dogsAndCats,
    isBreeder: { [Dogs]: { unit: 'months', amount: 6 } },
    isMicrochipRequired: { [Dogs]: true, [Cats]: true },
    microchipWeeks: { [Dogs]: 8, [Cats]: 20 },
    endangeredSpecies: { readMoreLink: 'https://www.brindlewick.example/advice/endangered-pets/' },
    certificateNumber: {
      readMoreLink:
        'https://www.gov.uk/guidance/apply-for-cites-permits-and-certificates-to-trade-endangered-species',
    },
    listingPreferredContact: ListingPreferredContact.ChatOnly,
    preferredContactFieldVisible: false,
    phoneNumberShowOnlyToUserTypes: [UserTypeEnum.Rescue],
    shouldHaveFullDescriptionInListingTile: false,
    locationFormatV3: ['postalTown', 'adminRegion2'],
  },
  welfareBanner: { ...marketplaceDefaults.welfareBanner, enabled: true },

  deposits: {
    criteria: { category: Category.Pets, subcategory: [Dogs, Cats, Horses], listingType: ForSale },
    options: [0, 0.15, 0.2, 0.25],
    minimumAdvertTotal: 50,
    range: { min: { value: 0, percentage: 0 }, max: { value: 2000, percentage: 0.25 } },
    showInfoBox: true,
  },
  negotiation: {
    ...marketplaceDefaults.negotiation,
    minimumPetAgeToLeaveInDays: {
      [Dogs]: 56,
      [Cats]: 56,
      [others.Birds]: 77,
      [others.Fish]: 30,
      [Horses]: 240,
      [others.Livestock]: 56,
      [others.Poultry]: 21,
      [others.RodentsMustelids]: 28,
      [others.Reptiles]: 30,
      [others.Rabbits]: 56,
      [others.Invertebrates]: 14,
    },
    acceptedSubcategories: offer.subcategories[Category.Pets],
  },
  petPayments: {
    ...marketplaceDefaults.petPayments,
    isEnabled: true,
    isBenefitsEnabled: true,
    maxCardPaymentCents: 300000,
    bankDetails: {
      routingNumberMaskRN: '[00]-[00]-[00]',
      routingNumberMaskWeb: '99-99-99',
      routingNumberLength: 6,
      accountNumberMaskRN: '[00000099999]',
      accountNumberMaskWeb: '999999[99999]',
      accountNumberMinLength: 6,
      accountNumberMaxLength: 11,
    },
  },
  petInsurance: { acceptedSubcategories: dogsAndCats },

  phoneNumberCountryCodes: [
    { code: '+44', country: 'countries:unitedKingdom' },
    { code: '+353', country: 'countries:ireland' },
  ],
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat.ZeroPrefix,
    countryCodesWith0TrunkPrefix: ['44', '353'],
  },
  shouldShowPhoneNumberForRescue: true,

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: dogsAndCats,
    filtering: { showKcBreeders: true, showLicensedBreeders: true },
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    enabled: true,
    licenseName: 'breedersLicense:gb',
    hasExpiryDate: true,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, enabled: false, title: 'kcLicense.gb' },
  buyerApplication: { categories: dogsAndCats, listingTypes: [ForSale, ForAdoption] },
  buyerApplicationWizard: {
    ...marketplaceDefaults.buyerApplicationWizard,
    categories: dogsAndCats,
    isRequired: true,
    petPaymentEducation: { isRequired: true, values: Object.values(PetPaymentEducationValue) },
  },
  buyerVas: {
    ...marketplaceDefaults.buyerVas,
    isEnabled: true,
    premiumMessagingHoursPerMainAttribute: premiumMessagingHours,
  },
  subscription: { ...marketplaceDefaults.subscription, isEnabled: true, priceYearlyCents: 8999 },
  rewards: { breederEnabled: true, buyerEnabled: true },
};
