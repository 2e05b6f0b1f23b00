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
  siteNameShort: SiteName.Quarvit,
  productionUrl: 'https://www.quarvit.example',
  verboliaAppName: 'OSTRELL-quarvit',
  verboliaUrl: 'https://links.quarvit.example/linkingengine/getlinkings',
  baseCountry: Country.ES,
  browserLocale: 'es-ES',
  cmsLocale: 'es',
  stripeLocale: 'es',
  territoryLocale: 'es_ES',
  locales: [LocaleKey.EN, LocaleKey.ES],
  defaultLocale: LocaleKey.ES,
  defaultTimezone: 'Europe/Madrid',
  locationV3: {
    ...carriedDefaults.locationV3,
    expectedCountryNames: ['España'],
    validUrlTreePrefixes: ['/espana'],
  },

  listing: {
    ...carriedDefaults.listing,
    minPrice: { [Dogs]: 10, [Cats]: 10 },
    subcategoriesSupportingPetsInLitter: kinds,
    isBreeder: { [Dogs]: { unit: 'weeks', amount: 8 }, [Cats]: { unit: 'weeks', amount: 8 } },
    isMicrochipRequired: { [Dogs]: true },
    microchipWeeks: { [Dogs]: 7 },
    microchipValidationThresholdDate: '2026-01-17T00:00:00.000Z',
    isViewingWithMotherOptional: true,
  },
  phoneNumberDisplayConfig: { countryCodesWith0TrunkPrefix: [] },

  breederDirectory: {
    filtering: { showKcBreeders: true, showLicensedBreeders: true },
  },
  buyerApplication: { categories: kinds, listingTypes: [ForSale, ForAdoption] },
};
