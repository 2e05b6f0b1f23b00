import { it } from 'date-fns/locale/it';
import { Currency } from '@/shared-common/enums/Currency';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { offerPetsOnly } from '@/sites/offerPetsOnly';

const { Dogs, Cats } = PetsSubcategory;
const { ForSale, ForAdoption, ForStud } = PetsListingType;
const kinds = [Dogs, Cats];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offerPetsOnly(kinds, [ForSale, ForAdoption, ForStud]),

  name: 'Zelmora',
  platform: Platforms.ZL,

  countryCode: 'it',
  currency: { code: Currency.EUR, symbol: '€' },
  locale: 'it',
  dateLocale: it,
  postcodeRegex: /^\d{5}$/,

  filters: {
    ...marketplaceDefaults.filters,
    support: { licensedBreeder: [], kcLicensedBreeder: kinds, identityVerified: false },
  },

  listing: {
    ...marketplaceDefaults.listing,
    newMinPrice: { [Dogs]: 50, [Cats]: 35 },
    readyToLeave: { [Dogs]: 8, [Cats]: 8 },
  },
  negotiation: { ...marketplaceDefaults.negotiation, acceptedSubcategories: kinds },

  phoneNumberCountryCodes: [
    { code: '+39', country: 'countries:italy' },
    { code: '+41', country: 'countries:switzerland' },
  ],
  phoneNumberDisplayConfig: { format: PhoneNumberDisplayFormat.NumberOnly },

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
  },
  breedersLicense: { ...marketplaceDefaults.breedersLicense, licenseName: 'breedersLicense:it' },
  kcLicense: { ...marketplaceDefaults.kcLicense, title: 'kcLicense.it' },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: kinds },
};
