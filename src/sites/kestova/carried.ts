import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import { Country } from '@/shared-common/enums/Country';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { SiteName } from '@/shared-common/enums/SiteName';
import { carriedDefaults } from '@/sites/carriedDefaults';
import { carryPetsOnly } from '@/sites/carryPetsOnly';

const { Dogs } = PetsSubcategory;
const { ForSale, ForAdoption, ForStud } = PetsListingType;
const kinds = [Dogs];

/** Nothing in the app reads these: `marketplace.ts` holds what counts here. */
export const carried: CarriedSettings = {
  ...carriedDefaults,
  ...carryPetsOnly(kinds, [ForSale, ForAdoption, ForStud]),
  breedDirectory: [BreedDirectoryType.Dogs],
  siteNameShort: SiteName.Kestova,
  productionUrl: 'https://www.kestova.example',
  verboliaAppName: 'OSTRELL-kestova',
  verboliaUrl: 'https://links.kestova.example/linkingengine/getlinkings',
  baseCountry: Country.NL,
  browserLocale: 'nl-NL',
  cmsLocale: 'nl',
  stripeLocale: 'nl',
  territoryLocale: 'nl_NL',
  locales: [LocaleKey.NL, LocaleKey.EN],
  defaultLocale: LocaleKey.NL,
  defaultTimezone: 'Europe/Amsterdam',

  filters: {
    ...carriedDefaults.filters,
    distance: {
      ...carriedDefaults.filters.distance,
      optionsV2: [1, 3, 5, 10, 15, 50, 75, 100, 150],
    },
  },
  locationV3: {
    ...carriedDefaults.locationV3,
    expectedCountryNames: ['Nederland', 'België'],
    validUrlTreePrefixes: ['/nederland', '/belgie'],
  },

  listing: {
    ...carriedDefaults.listing,
    minPrice: { [Dogs]: 10 },
    subcategoriesSupportingPetsInLitter: kinds,
    isBreeder: { [Dogs]: { unit: 'weeks', amount: 8 } },
    isMicrochipRequired: { [Dogs]: true },
    microchipWeeks: { [Dogs]: 7 },
    microchipValidationThresholdDate: '2026-01-12T00:00:00.000Z',
  },
  phoneNumberDisplayConfig: {
    countryCodesWith0TrunkPrefix: ['31'],
  },

  breederDirectory: {
    filtering: { showKcBreeders: true, showLicensedBreeders: false },
  },
  buyerApplication: { categories: kinds, listingTypes: [ForSale, ForAdoption] },
};
