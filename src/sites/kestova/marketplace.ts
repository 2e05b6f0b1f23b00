import { nl } from 'date-fns/locale/nl';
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

const { Dogs } = PetsSubcategory;
const { ForSale, ForAdoption, ForStud } = PetsListingType;
const kinds = [Dogs];

export const marketplace: MarketplaceConfig = {
  ...marketplaceDefaults,
  ...offerPetsOnly(kinds, [ForSale, ForAdoption, ForStud]),
  breedDirectory: [BreedDirectoryType.Dogs],

  name: 'Kestova',
  siteNameShort: SiteName.Kestova,
  platform: Platforms.KV,
  productionUrl: 'https://www.kestova.example',
  verboliaAppName: 'OSTRELL-kestova',
  verboliaUrl: 'https://links.kestova.example/linkingengine/getlinkings',

  countryCode: 'nl',
  baseCountry: Country.NL,
  currency: { code: Currency.EUR, symbol: '€' },
  locale: 'nl',
  browserLocale: 'nl-NL',
  cmsLocale: 'nl',
  stripeLocale: 'nl',
  territoryLocale: 'nl_NL',
  locales: [LocaleKey.NL, LocaleKey.EN],
  defaultLocale: LocaleKey.NL,
  dateLocale: nl,
  defaultTimezone: 'Europe/Amsterdam',
  postcodeRegex: /^[1-9][0-9]{3} ?(?!sa|sd|ss)[a-z]{2}$|^[1-9][0-9]{3}$/i,

  filters: {
    ...marketplaceDefaults.filters,
    distance: {
      ...marketplaceDefaults.filters.distance,
      optionsV2: [1, 3, 5, 10, 15, 50, 75, 100, 150],
      optionsV3: [10, 15, 50, 75, 100, 150],
      defaultRadius: 50,
    },
    support: { licensedBreeder: kinds, kcLicensedBreeder: kinds, identityVerified: true },
  },
  locationV3: {
    ...marketplaceDefaults.locationV3,
    expectedCountryNames: ['Nederland', 'België'],
    validUrlTreePrefixes: ['/nederland', '/belgie'],
  },
  ads: { ...marketplaceDefaults.ads, isEnabled: true },

  listing: {
    ...marketplaceDefaults.listing,
    minPrice: { [Dogs]: 10 },
    newMinPrice: { [Dogs]: 50 },
    readyToLeave: { [Dogs]: 8 },
    subcategoriesSupportingPetsInLitter: kinds,
    isBreeder: { [Dogs]: { unit: 'weeks', amount: 8 } },
    isMicrochipRequired: { [Dogs]: true },
    microchipWeeks: { [Dogs]: 7 },
    microchipValidationThresholdDate: '2026-01-12T00:00:00.000Z',
  },
  negotiation: { ...marketplaceDefaults.negotiation, acceptedSubcategories: kinds },

  phoneNumberCountryCodes: [
    { code: '+31', country: 'countries:netherlands' },
    { code: '+32', country: 'countries:belgium' },
  ],
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat.UseTrunkPrefixRules,
    countryCodesWith0TrunkPrefix: ['31'],
  },

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
    filtering: { showKcBreeders: true, showLicensedBreeders: false },
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    licenseName: 'breedersLicense:nl',
    hasIssuingAuthority: false,
    issuingAuthorityRequired: false,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, title: 'kcLicense.nl' },
  buyerApplication: { categories: kinds, listingTypes: [ForSale, ForAdoption] },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: kinds },
};
