import { sv } from 'date-fns/locale/sv';
import { Category } from '@/shared-common/enums/Category';
import { Country } from '@/shared-common/enums/Country';
import { Currency } from '@/shared-common/enums/Currency';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { offer } from './offer';
import { phoneNumberCountryCodes } from './phoneNumberCountryCodes';

const horses = [PetsSubcategory.Horses];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offer,
  categoryIcons: {
    [Category.Pets]: 'Horse',
    [Category.Accessories]: 'HorseEquipment',
    [Category.Services]: 'HorseShoe',
  },

  name: 'Olvane',
  platform: Platforms.OV,

  countryCode: 'se',
  supportedCountryCodes: [Country.SE, Country.ES, Country.DK, Country.NO, Country.FI],
  currency: { code: Currency.SEK, symbol: 'kr' },
  locale: 'sv',
  dateLocale: sv,
  postcodeRegex: /^[0-9]{4}$|^[0-9]{5}$|^[0-9]{3} [0-9]{2}$/,

  filters: {
    ...marketplaceDefaults.filters,
    pureParent: undefined,
    excludePureBredParents: { enabled: false },
    support: { licensedBreeder: [], kcLicensedBreeder: [], identityVerified: false },
  },
  ads: {
    ...marketplaceDefaults.ads,
    isEnabled: true,
  },

  listing: {
    ...marketplaceDefaults.listing,
    newMinPrice: {},
    readyToLeave: {},
    shouldUseCategoryNameInSeoTitle: false,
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
  },
  phoneNumberRevealLimits: { daily: 24, monthly: 30 },

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: [],
  },
  breedersLicense: { ...marketplaceDefaults.breedersLicense, licenseName: 'breedersLicense:se' },
  kcLicense: {
    ...marketplaceDefaults.kcLicense,
    enabled: false,
    title: 'kcLicense.se',
    hasIssuingAuthority: false,
  },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: [], listingTypes: [] },
};
