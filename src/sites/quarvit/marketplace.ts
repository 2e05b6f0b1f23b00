import { es } from 'date-fns/locale/es';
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

  name: 'Quarvit',
  platform: Platforms.QT,

  countryCode: 'es',
  currency: { code: Currency.EUR, symbol: '€' },
  locale: 'es',
  dateLocale: es,
  postcodeRegex: /^(?:0[1-9]|[1-4]\d|5[0-2])\d{3}$/,

  filters: {
    ...marketplaceDefaults.filters,
    support: { licensedBreeder: [Dogs], kcLicensedBreeder: [Dogs], identityVerified: true },
  },

  listing: {
    ...marketplaceDefaults.listing,
    newMinPrice: { [Dogs]: 50, [Cats]: 35 },
    readyToLeave: { [Dogs]: 8, [Cats]: 8 },
    locationFormatV3: ['postalTown', 'adminRegion2'],
  },
  negotiation: { ...marketplaceDefaults.negotiation, acceptedSubcategories: kinds },

  phoneNumberCountryCodes: [{ code: '+34', country: 'countries:spain' }],
  phoneNumberDisplayConfig: { format: PhoneNumberDisplayFormat.NumberOnly },
  showSecondaryPhoneNumberInMyAccount: true,

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    enabled: true,
    licenseName: 'breedersLicense:es',
    issuingAuthorityRequired: false,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, title: 'kcLicense.es' },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: kinds },
};
