import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import { Country } from '@/shared-common/enums/Country';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { SiteName } from '@/shared-common/enums/SiteName';
import { SearchLocationType } from '@/shared-common/schema.generated';
import { carriedDefaults } from '@/sites/carriedDefaults';
import { segmentListingTypes } from '@/sites/segmentListingTypes';
import { offer } from './offer';

const horses = [PetsSubcategory.Horses];
const sponsorSize = { mobile: 100, desktop: 100 };

/** Nothing in the app reads these: `marketplace.ts` holds what counts here. */
export const carried: CarriedSettings = {
  ...carriedDefaults,
  subcategoriesForListingAdUpload: offer.subcategories,
  listingTypeSegmentationConfig: segmentListingTypes(offer, {
    stepsTitle: {
      baseCategory: 'addListing:wantToCreateAnAdFor',
      subcategory: 'addListing:within',
      listingType: 'addListing:andListItAs',
    },
  }),
  petParentSubcategories: [],
  breedDirectory: [],
  breedDirectorySearchListingTypes: {},
  sitemap: { addedPetCategories: horses },
  siteNameShort: SiteName.Olvane,
  productionUrl: 'https://www.olvane.example',
  verboliaAppName: 'OSTRELL-olvane',
  verboliaUrl: 'https://links.olvane.example/linkingengine/getlinkings',
  baseCountry: Country.SE,
  browserLocale: 'sv-SE',
  cmsLocale: 'sv',
  stripeLocale: 'sv',
  territoryLocale: 'sv_SE',
  locales: [LocaleKey.SE, LocaleKey.EN],
  defaultLocale: LocaleKey.SE,
  defaultTimezone: 'Europe/Stockholm',
  locationSearch: {
    ...carriedDefaults.locationSearch,
    excludeTypesOnAutocomplete: [SearchLocationType.Region, SearchLocationType.Locality],
  },
  locationV3: {
    ...carriedDefaults.locationV3,
    expectedCountryNames: ['Sverige', 'Danmark', 'Norge', 'Suomi', 'Spanien', 'Åland'],
    validUrlTreePrefixes: ['/sverige', '/danmark', '/norge', '/finland', '/spanien'],
  },
  homepageKeywordSearch: true,
  keywordSearchAttributes: { fullTextMatching: ['name', 'breed', 'model', 'brand'], keywordMatching: [] },
  ads: {
    ...carriedDefaults.ads,
    mediaAdsEnabled: true,
    slots: { fullPageAd: '/0000/OV/fullpage', mediaAd: '/0000/OV/listing/ov_instream' },
    externalPartner: true,
    sponsorship: true,
    sponsorship2: true,
    atfAboveRecombee: true,
    sizes: {
      defaults: { mobile: 320, desktop: 250 },
      fixed: { mobile: 320, desktop: 250 },
      Byp1: sponsorSize,
      Byp2: sponsorSize,
      Byp3: sponsorSize,
      Sponsorship2: { mobile: 320, desktop: 240 },
    },
  },

  listing: {
    ...carriedDefaults.listing,
    minPrice: {},
    survivalTimeInDays: 120,
    subcategoriesSupportingPetsInLitter: [],
    allowedNumberOfPetsInLitter: { min: 0, max: 0 },
    isBreeder: {},
    isMicrochipRequired: {},
    microchipWeeks: {},
    shouldShowListingFormFormTitle: false,
    shouldRenderListingFormSelectForBreed: true,
    shouldShowCategoryOnSummary: true,
    shouldHaveFullDescriptionInListingTile: false,
  },
  phoneNumberDisplayConfig: {
    countryCodesWith0TrunkPrefix: ['46'],
  },

  breederDirectory: {
    filtering: { showKcBreeders: false, showLicensedBreeders: false },
  },
  buyerApplication: { categories: [], listingTypes: [] },
};
