import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import { Country } from '@/shared-common/enums/Country';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { SiteName } from '@/shared-common/enums/SiteName';
import { carriedDefaults } from '@/sites/carriedDefaults';
import { carryPetsOnly } from '@/sites/carryPetsOnly';

const { Dogs, Cats } = PetsSubcategory;
const { ForSale, ForAdoption, ForStud } = PetsListingType;
const kinds = [Dogs, Cats];

/** Nothing in the app reads these: `marketplace.ts` holds what counts here. */
export const carried: CarriedSettings = {
  ...carriedDefaults,
  ...carryPetsOnly(kinds, [ForSale, ForAdoption, ForStud]),
  breedDirectory: [BreedDirectoryType.Dogs, BreedDirectoryType.Cats],
  siteNameShort: SiteName.Zelmora,
  productionUrl: 'https://www.zelmora.example',
  verboliaAppName: 'OSTRELL-zelmora',
  verboliaUrl: 'https://links.zelmora.example/linkingengine/getlinkings',
  baseCountry: Country.IT,
  browserLocale: 'it-IT',
  cmsLocale: 'it',
  stripeLocale: 'it',
  territoryLocale: 'it_IT',
  locales: [LocaleKey.IT, LocaleKey.EN],
  defaultLocale: LocaleKey.IT,
  defaultTimezone: 'Europe/Rome',
  locationV3: {
    ...carriedDefaults.locationV3,
    expectedCountryNames: ['Italia', 'San Marino'],
    validUrlTreePrefixes: ['/italia'],
  },
  seo: { listingsSearch: { indexAllPetsLocations: true } },
  robots: { additionalBotRules: [{ userAgent: 'Applebot', disallow: ['/annunci/'] }] },

  listing: {
    ...carriedDefaults.listing,
    minPrice: { [Dogs]: 10, [Cats]: 10 },
    subcategoriesSupportingPetsInLitter: kinds,
    isBreeder: { [Dogs]: { unit: 'weeks', amount: 8 }, [Cats]: { unit: 'weeks', amount: 8 } },
    isMicrochipRequired: { [Dogs]: true },
    microchipWeeks: { [Dogs]: 8 },
    microchipValidationThresholdDate: '2026-01-12T00:00:00.000Z',
  },
  phoneNumberDisplayConfig: { countryCodesWith0TrunkPrefix: [] },

  breederDirectory: {
    filtering: { showKcBreeders: true, showLicensedBreeders: false },
  },
  buyerApplication: { categories: kinds, listingTypes: [ForSale, ForAdoption] },
};
