import { nl } from 'date-fns/locale/nl';
import { Currency } from '@/shared-common/enums/Currency';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { offerPetsOnly } from '@/sites/offerPetsOnly';

const { Dogs } = PetsSubcategory;
const { ForSale, ForAdoption, ForStud } = PetsListingType;
const kinds = [Dogs];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offerPetsOnly(kinds, [ForSale, ForAdoption, ForStud]),

  name: 'Kestova',
  platform: Platforms.KV,

  countryCode: 'nl',
  currency: { code: Currency.EUR, symbol: '€' },
  locale: 'nl',
  dateLocale: nl,
  postcodeRegex: /^[1-9][0-9]{3} ?(?!sa|sd|ss)[a-z]{2}$|^[1-9][0-9]{3}$/i,

  filters: {
    ...marketplaceDefaults.filters,
    distance: {
      ...marketplaceDefaults.filters.distance,
      optionsV3: [10, 15, 50, 75, 100, 150],
      defaultRadius: 50,
    },
    support: { licensedBreeder: kinds, kcLicensedBreeder: kinds, identityVerified: true },
  },
  ads: { ...marketplaceDefaults.ads, isEnabled: true },

  listing: {
    ...marketplaceDefaults.listing,
    newMinPrice: { [Dogs]: 50 },
    readyToLeave: { [Dogs]: 8 },
  },
  negotiation: { ...marketplaceDefaults.negotiation, acceptedSubcategories: kinds },

  phoneNumberCountryCodes: [
    { code: '+31', country: 'countries:netherlands' },
    { code: '+32', country: 'countries:belgium' },
  ],
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat.UseTrunkPrefixRules,
  },

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    licenseName: 'breedersLicense:nl',
    hasIssuingAuthority: false,
    issuingAuthorityRequired: false,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, title: 'kcLicense.nl' },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: kinds },
};
