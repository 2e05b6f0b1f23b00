import { enGB } from 'date-fns/locale/en-GB';
import { KILOMETERS_TO_MILES_CONVERSION_RATE } from '@/shared-common/distances';
import { Category } from '@/shared-common/enums/Category';
import { Currency } from '@/shared-common/enums/Currency';
import { PetPaymentEducationValue } from '@/shared-common/enums/PetPaymentEducationValue';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { DistanceUnit, HorseHeightUnit } from '@/shared-common/schema.generated';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { offer } from './offer';
import premiumMessagingHours from './premiumMessagingHours.json';

const { Dogs, Cats, Horses, ...others } = PetsSubcategory;
const { ForSale } = PetsListingType;
const dogsAndCats = [Dogs, Cats];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offer,
  activeCategories: [Category.Pets],

  name: 'Brindlewick',
  platform: Platforms.Brindlewick,

  countryCode: 'gb',
  currency: { code: Currency.GBP, symbol: '£' },
  locale: 'en',
  dateLocale: enGB,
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
      optionsV3: [8, 16, 24, 48, 80, 121, 161, 241],
      defaultRadius: 80,
    },
    support: { licensedBreeder: [Dogs], kcLicensedBreeder: [], identityVerified: true },
  },
  ads: {
    ...marketplaceDefaults.ads,
    isEnabled: true,
  },

  listing: {
    ...marketplaceDefaults.listing,
    newMinPrice: { [Dogs]: 75, [Cats]: 50 },
    readyToLeave: { [Dogs]: 8, [Cats]: 8 },
    locationFormatV3: ['postalTown', 'adminRegion2'],
  },
  welfareBanner: { ...marketplaceDefaults.welfareBanner, enabled: true },

  deposits: {
    criteria: { subcategory: [Dogs, Cats, Horses], listingType: ForSale },
    range: { min: { value: 0, percentage: 0 }, max: { value: 2000, percentage: 0.25 } },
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
      routingNumberLength: 6,
      accountNumberMaskRN: '[00000099999]',
      accountNumberMinLength: 6,
    },
  },

  phoneNumberCountryCodes: [
    { code: '+44', country: 'countries:unitedKingdom' },
    { code: '+353', country: 'countries:ireland' },
  ],
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat.ZeroPrefix,
  },
  shouldShowPhoneNumberForRescue: true,

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: dogsAndCats,
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    enabled: true,
    licenseName: 'breedersLicense:gb',
    hasExpiryDate: true,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, enabled: false, title: 'kcLicense.gb' },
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
};
