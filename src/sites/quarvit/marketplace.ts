import { es } from 'date-fns/locale/es';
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

  name: 'Quarvit',
  siteNameShort: SiteName.Quarvit,
  platform: Platforms.QT,
  productionUrl: 'https://www.quarvit.example',
  verboliaAppName: 'OSTRELL-quarvit',
  verboliaUrl: 'https://links.quarvit.example/linkingengine/getlinkings',

  countryCode: 'es',
  baseCountry: Country.ES,
  currency: { code: Currency.EUR, symbol: '€' },
  locale: 'es',
  browserLocale: 'es-ES',
  cmsLocale: 'es',
  stripeLocale: 'es',
  territoryLocale: 'es_ES',
  locales: [LocaleKey.EN, LocaleKey.ES],
  defaultLocale: LocaleKey.ES,
  dateLocale: es,
  defaultTimezone: 'Europe/Madrid',
  postcodeRegex: /^(?:0[1-9]|[1-4]\d|5[0-2])\d{3}$/,

  filters: {
    ...marketplaceDefaults.filters,
    support: { licensedBreeder: [Dogs], kcLicensedBreeder: [Dogs], identityVerified: true },
  },
  locationV3: {
    ...marketplaceDefaults.locationV3,
    expectedCountryNames: ['España'],
    validUrlTreePrefixes: ['/espana'],
  },

  listing: {
    ...marketplaceDefaults.listing,
    minPrice: { [Dogs]: 10, [Cats]: 10 },
    newMinPrice: { [Dogs]: 50, [Cats]: 35 },
    readyToLeave: { [Dogs]: 8, [Cats]: 8 },
    subcategoriesSupportingPetsInLitter: kinds,
    isBreeder: { [Dogs]: { unit: 'weeks', amount: 8 }, [Cats]: { unit: 'weeks', amount: 8 } },
    isMicrochipRequired: { [Dogs]: true },
    microchipWeeks: { [Dogs]: 7 },
    microchipValidationThresholdDate: '2026-01-17T00:00:00.000Z',
    isViewingWithMotherOptional: true,
    locationFormatV3: ['postalTown', 'adminRegion2'],
  },
  negotiation: { ...marketplaceDefaults.negotiation, acceptedSubcategories: kinds },

  phoneNumberCountryCodes: [{ code: '+34', country: 'countries:spain' }],
  phoneNumberDisplayConfig: { format: PhoneNumberDisplayFormat.NumberOnly, countryCodesWith0TrunkPrefix: [] },
  showSecondaryPhoneNumberInMyAccount: true,

  breederDirectory: {
    ...marketplaceDefaults.breederDirectory,
    categories: kinds,
    filtering: { showKcBreeders: true, showLicensedBreeders: true },
  },
  breedersLicense: {
    ...marketplaceDefaults.breedersLicense,
    enabled: true,
    licenseName: 'breedersLicense:es',
    issuingAuthorityRequired: false,
  },
  kcLicense: { ...marketplaceDefaults.kcLicense, title: 'kcLicense.es' },
  buyerApplication: { categories: kinds, listingTypes: [ForSale, ForAdoption] },
  buyerApplicationWizard: { ...marketplaceDefaults.buyerApplicationWizard, categories: kinds },
};
