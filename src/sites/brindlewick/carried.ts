import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import { BreedDirectoryType } from '@/shared-common/enums/BreedDirectoryType';
import { Category } from '@/shared-common/enums/Category';
import { Country } from '@/shared-common/enums/Country';
import { LocaleKey } from '@/shared-common/enums/LocaleKey';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { SiteName } from '@/shared-common/enums/SiteName';
import { ListingPreferredContact, UserTypeEnum } from '@/shared-common/schema.generated';
import { carriedDefaults } from '@/sites/carriedDefaults';
import { segmentListingTypes } from '@/sites/segmentListingTypes';
import { offer } from './offer';

const { Dogs, Cats } = PetsSubcategory;
const { ForSale, ForAdoption } = PetsListingType;
const dogsAndCats = [Dogs, Cats];

/** Nothing in the app reads these: `marketplace.ts` holds what counts here. */
export const carried: CarriedSettings = {
  ...carriedDefaults,
  companyCategories: [Category.Services, Category.Accessories],
  listingTypeSegmentationConfig: segmentListingTypes(offer, { segmented: [Category.Pets] }),
  petParentSubcategories: dogsAndCats,
  breedDirectory: [BreedDirectoryType.Dogs, BreedDirectoryType.Cats, BreedDirectoryType.Rabbits],
  sitemap: { addedPetCategories: dogsAndCats },
  siteNameShort: SiteName.Brindlewick,
  productionUrl: 'https://www.brindlewick.example',
  verboliaAppName: 'OSTRELL-brindlewick',
  verboliaUrl: 'https://links.brindlewick.example/linkingengine/getlinkings',
  baseCountry: Country.GB,
  browserLocale: 'en-GB',
  cmsLocale: 'en',
  stripeLocale: 'en',
  territoryLocale: 'en_GB',
  locales: [LocaleKey.SE, LocaleKey.EN],
  defaultLocale: LocaleKey.EN,
  defaultTimezone: 'Europe/London',
  filters: {
    ...carriedDefaults.filters,
    distance: {
      ...carriedDefaults.filters.distance,
      optionsV2: [2, 5, 8, 16, 24, 48, 80, 121, 161, 241],
    },
  },
  locationV3: {
    shouldCorrectLocation: true,
    expectedCountryNames: ['United Kingdom'],
    // Several towns share each of these names, so a found one says nothing about where the advert is.
    skipCorrectionForPostalTowns: [
      'St Ives',
      'St. Ives',
      'Saint Ives',
      'Richmond',
      'Whitchurch',
      'Ripley',
      'Gillingham',
      'Newport',
      'Milton',
      'Newton',
      'Burton',
      'Eye',
      'Ashford',
      'Blakeney',
    ],
    validUrlTreePrefixes: ['/united-kingdom'],
  },
  ads: {
    ...carriedDefaults.ads,
    mediaAdsEnabled: true,
    slots: {
      fullPageAd: '/0000/Brindlewick/fullpage',
      mediaAd: '/0000/Brindlewick/listing/brindlewick_instream',
    },
    zizaRevo: { categories: dogsAndCats },
    sponsorship: true,
    anchorAd: true,
    sizes: {
      defaults: { mobile: 250, desktop: 250 },
      fixed: { mobile: 300, desktop: 250 },
      Sponsorship: { mobile: 70, desktop: 250 },
    },
  },

  listing: {
    ...carriedDefaults.listing,
    minPrice: { [Dogs]: 10, [Cats]: 10 },
    hidePrice: false,
    subcategoriesSupportingPetsInLitter: dogsAndCats,
    isBreeder: { [Dogs]: { unit: 'months', amount: 6 } },
    isMicrochipRequired: { [Dogs]: true, [Cats]: true },
    microchipWeeks: { [Dogs]: 8, [Cats]: 20 },
    endangeredSpecies: { readMoreLink: 'https://www.brindlewick.example/advice/endangered-pets/' },
    certificateNumber: {
      readMoreLink:
        'https://www.gov.uk/guidance/apply-for-cites-permits-and-certificates-to-trade-endangered-species',
    },
    listingPreferredContact: ListingPreferredContact.ChatOnly,
    preferredContactFieldVisible: false,
    phoneNumberShowOnlyToUserTypes: [UserTypeEnum.Rescue],
    shouldHaveFullDescriptionInListingTile: false,
  },

  deposits: {
    criteria: { category: Category.Pets },
    options: [0, 0.15, 0.2, 0.25],
    minimumAdvertTotal: 50,
    showInfoBox: true,
  },
  petPayments: {
    ...carriedDefaults.petPayments,
    bankDetails: {
      routingNumberMaskWeb: '99-99-99',
      accountNumberMaskWeb: '999999[99999]',
      accountNumberMaxLength: 11,
    },
  },
  petInsurance: { acceptedSubcategories: dogsAndCats },
  phoneNumberDisplayConfig: {
    countryCodesWith0TrunkPrefix: ['44', '353'],
  },

  breederDirectory: {
    filtering: { showKcBreeders: true, showLicensedBreeders: true },
  },
  buyerApplication: { categories: dogsAndCats, listingTypes: [ForSale, ForAdoption] },
  subscription: { ...carriedDefaults.subscription, isEnabled: true, priceYearlyCents: 8999 },
  rewards: { breederEnabled: true, buyerEnabled: true },
};
