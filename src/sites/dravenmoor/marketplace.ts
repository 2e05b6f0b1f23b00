/*
 * Builds the `marketplace` settings for a US site that deals in dogs. Common defaults come first,
 * then the result of `offerPetsOnly`, then the values written here, and the last one to set a key
 * wins. Nested groups that should keep their defaults spread them again, but merging stops there:
 * `filters.distance` and `petPayments.bankDetails` replace the default objects whole.
 */
import { enUS } from 'date-fns/locale/en-US';
import { KILOMETERS_TO_MILES_CONVERSION_RATE } from '@/shared-common/distances';
import { Category } from '@/shared-common/enums/Category';
import { Currency } from '@/shared-common/enums/Currency';
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { PetPaymentEducationValue } from '@/shared-common/enums/PetPaymentEducationValue';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { DistanceUnit, UserTypeEnum } from '@/shared-common/schema.generated';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { offerPetsOnly } from '@/sites/offerPetsOnly';

/**
 * Per-kind values such as `newMinPrice` and `readyToLeave` use this as a computed key. The 56 days
 * under `negotiation` are 8 weeks, the same figure that `readyToLeave` holds.
 */
const { Dogs } = PetsSubcategory;
/**
 * Dogs are offered under both types, while the `deposits` criteria name `ForSale` alone.
 */
const { ForSale, ForStud } = PetsListingType;
/**
 * The same array goes to `offerPetsOnly`, deposits, negotiation, the breeder directory and the
 * buyer application wizard. A new kind also needs entries in the maps keyed by `[Dogs]`.
 */
const kinds = [Dogs];

/**
 * Distances are kept in kilometres and shown through `converter`: 16 becomes about 10 miles, 563
 * about 350 and 8047 about 5000. `defaultRadius` is one of the values in `optionsV3`; keep it so
 * when the list changes. `postcodeRegex` is anchored at both ends, so 12207 and 12207-1234 pass,
 * while 1220, 122071234 and an empty string fail.
 */
export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offerPetsOnly(kinds, [ForSale, ForStud]),
  activeCategories: [Category.Pets],

  name: 'Dravenmoor',
  platform: Platforms.DR,

  countryCode: 'us',
  currency: { code: Currency.USD, symbol: '$' },
  locale: 'en-US',
  dateLocale: enUS,
  units: { ...marketplaceDefaults.units, distance: DistanceUnit.Miles, weight: 'lb', height: 'in' },
  postcodeRegex: /^[0-9]{5}(?:-[0-9]{4})?$/i,
  defaultListingsSort: ListingsSort.relevance,
  shouldSortSearchBoxOptions: false,
  filters: {
    ...marketplaceDefaults.filters,
    sellerRating: { enabled: true },
    transportation: { enabled: true },
    distance: {
      converter: KILOMETERS_TO_MILES_CONVERSION_RATE,
      optionsV3: [16, 40, 80, 161, 241, 402, 563, 805],
      defaultRadius: 563,
      nationwideRadius: 8047,
    },
    support: { licensedBreeder: [], kcLicensedBreeder: [], identityVerified: true },
  },

  listing: {
    ...marketplaceDefaults.listing,
    newMinPrice: { [Dogs]: 50 },
    readyToLeave: { [Dogs]: 8 },
    locationFormatV3: ['postalTown', 'adminRegion1'],
    shouldAbbreviateLocationV3AdminRegion: true,
    locationInputType: 'address_and_postcode',
  },

  deposits: {
    criteria: { subcategory: kinds, listingType: ForSale },
    range: { min: { value: 0, percentage: 0 }, max: { value: 4000, percentage: 0.5 } },
  },
  negotiation: {
    ...marketplaceDefaults.negotiation,
    minimumPetAgeToLeaveInDays: { [Dogs]: 56 },
    acceptedSubcategories: kinds,
  },
  petPayments: {
    ...marketplaceDefaults.petPayments,
    bankDetails: {
      routingNumberMaskRN: '[000000000]',
      routingNumberLength: 9,
      accountNumberMaskRN: '[00000099999999999]',
      accountNumberMinLength: 5,
    },
  },
  payByPin: {
    isEnabled: true,
    phoneNumberMaskRN: '([000]) [000]-[0000]',
    phoneNumberMinDigits: 10,
  },

  accountTypes: { Individual: UserTypeEnum.Individual, Breeder: UserTypeEnum.Breeder },

  phoneNumberCountryCodes: [{ code: '+1', country: 'countries:unitedStates' }],
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat.NanpFormat,
  },
  phoneNumberRevealLimits: { daily: 15, monthly: 40 },
  showUserAvailabilityInMyAccount: true,
  showPhoneNumberExtensionInMyAccount: true,
  showSecondaryPhoneNumberInMyAccount: true,
  showDoNotContactViaEmailOrChatInMyAccount: true,
  showPreferredContactMethodInMyAccount: true,

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
    showWebsiteField: true,
    showTransportAllowedField: true,
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    licenseName: 'breedersLicense:gb',
    hasExpiryDate: true,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, enabled: false, title: 'kcLicense.gb' },
  buyerApplicationWizard: {
    ...marketplaceDefaults.buyerApplicationWizard,
    categories: kinds,
    isRequired: true,
    petPaymentEducation: {
      isRequired: false,
      values: [PetPaymentEducationValue.MoneyBack, PetPaymentEducationValue.PetHealthGuarantee],
    },
  },
};
