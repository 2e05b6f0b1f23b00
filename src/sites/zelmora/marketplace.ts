import { it } from 'date-fns/locale/it';
import { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import { Country } from '@/shared-common/enums/Country';
import { Currency } from '@/shared-common/enums/Currency';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import { Platforms } from '@/shared-common/enums/Platforms';
import { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { marketplaceDefaults } from '@/sites/marketplaceDefaults';
import { offerPetsOnly } from '@/sites/offerPetsOnly';

const { Dogs, Cats } = PetsSubcategory;
const { ForSale, ForAdoption, ForStud } = PetsListingType;
const kinds = [Dogs, Cats];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offerPetsOnly(kinds, [ForSale, ForAdoption, ForStud]),
  breedDirectory: [BreedDirectoryType.Dogs, BreedDirectoryType.Cats],

  name: 'Zelmora',
  siteNameShort: SiteName.Zelmora,
  platform: Platforms.ZL,
  productionUrl: 'https://www.zelmora.example',
  verboliaAppName: 'OSTRELL-zelmora',
  verboliaUrl: 'https://links.zelmora.example/linkingengine/getlinkings',

  countryCode: 'it',
  baseCountry: Country.IT,
  currency: { code: Currency.EUR, symbol: '€' },
  locale: 'it',
  browserLocale: 'it-IT',
  cmsLocale: 'it',
  stripeLocale: 'it',
  territoryLocale: 'it_IT',
  locales: [LocaleKey.IT, LocaleKey.EN],
  defaultLocale: LocaleKey.IT,
  dateLocale: it,
  defaultTimezone: 'Europe/Rome',
  postcodeRegex: /^\d{5}$/,

  filters: {
    ...marketplaceDefaults.filters,
    support: { licensedBreeder: [], kcLicensedBreeder: kinds, identityVerified: false },
  },
  locationV3: {
    ...marketplaceDefaults.locationV3,
    expectedCountryNames: ['Italia', 'San Marino'],
    validUrlTreePrefixes: ['/italia'],
  },
  seo: { listingsSearch: { indexAllPetsLocations: true } },
  robots: { additionalBotRules: [{ userAgent: 'Applebot', disallow: ['/annunci/'] }] },

  listing: {
    ...marketplaceDefaults.listing,
    minPrice: { [Dogs]: 10, [Cats]: 10 },
    newMinPrice: { [Dogs]: 50, [Cats]: 35 },
    readyToLeave: { [Dogs]: 8, [Cats]: 8 },
    subcategoriesSupportingPetsInLitter: kinds,
    isBreeder: { [Dogs]: { unit: 'weeks', amount: 8 }, [Cats]: { unit: 'weeks', amount: 8 } },
    isMicrochipRequired: { [Dogs]: true },
    microchipWeeks: { [Dogs]: 8 },
    microchipValidationThresholdDate: '2026-01-12T00:00:00.000Z',
  },
  negotiation: { ...marketplaceDefaults.negotiation, acceptedSubcategories: kinds },

  phoneNumberCountryCodes: [
    { code: '+39', country: 'countries:italy' },
    { code: '+41', country: 'countries:switzerland' },
  ],
  phoneNumberDisplayConfig: { format: PhoneNumberDisplayFormat.NumberOnly, countryCodesWith0TrunkPrefix: [] },

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
    filtering: { showKcBreeders: true, showLicensedBreeders: false },
  },
  breedersLicense: { ...marketplaceDefaults.breedersLicense, licenseName: 'breedersLicense:it' },
  kcLicense: { ...marketplaceDefaults.kcLicense, title: 'kcLicense.it' },
  buyerApplication: { categories: kinds, listingTypes: [ForSale, ForAdoption] },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: kinds },
};
