import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { SignupOptionalSteps } from '@/shared-common/enums/SignupOptionalSteps';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import {
  DistanceUnit,
  HorseHeightUnit,
  UserIntentTypeEnum,
  UserTypeEnum,
} from '@/shared-common/schema.generated';

type PartlyFilled = { [Field in keyof MarketplaceConfig]?: Partial<MarketplaceConfig[Field]> };

/** What holds on most sites. A site's record spreads it and names what is different there. */
export const marketplaceDefaults = {
  supportedCountryCodes: [],
  dateFormat: 'PP',
  units: {
    distance: DistanceUnit.Kilometers,
    horseHeight: HorseHeightUnit.Centimeters,
    weight: 'kg',
    height: 'cm',
  },
  categoryIcons: {},

  defaultListingsSort: ListingsSort.newestFirst,
  shouldSortSearchBoxOptions: true,
  filters: {
    pureParent: { enabled: true },
    excludePureBredParents: { enabled: true },
    sellerRating: { enabled: false },
    transportation: { enabled: false },
    distance: {
      converter: 1,
      optionsV3: [10, 30, 50, 150, 250, 350, 500],
      defaultRadius: 150,
      nationwideRadius: 1609,
    },
  },
  locationSearch: {
    useNationwideSearch: false,
  },
  ads: {
    isEnabled: false,
  },

  listing: {
    locationFormatV3: ['postalTown'],
    shouldAbbreviateLocationV3AdminRegion: false,
    locationInputType: 'postcode_only',
    shouldUseCategoryNameInSeoTitle: true,
  },
  welfareBanner: { enabled: false },

  deposits: {
    criteria: { subcategory: null, listingType: null },
    range: { min: {}, max: {} },
  },
  negotiation: {
    maximumPrice: 20000,
    minimumPetAgeToLeaveInDays: { [PetsSubcategory.Dogs]: 56, [PetsSubcategory.Cats]: 56 },
    acceptedListingTypes: [PetsListingType.ForSale],
  },
  petPayments: {
    isEnabled: false,
    isBenefitsEnabled: false,
    allowOnboardingNonInstantEligibleSellers: false,
    maxCardPaymentCents: Number.MAX_SAFE_INTEGER,
    bankDetails: {
      routingNumberMaskRN: '',
      routingNumberLength: 0,
      accountNumberMaskRN: '',
      accountNumberMinLength: 0,
    },
  },

  accountTypes: {
    Individual: UserTypeEnum.Individual,
    Rescue: UserTypeEnum.Rescue,
    Breeder: UserTypeEnum.Breeder,
  },
  signupOptionalSteps: [SignupOptionalSteps.UserIntentSelection],
  userIntentOptions: {
    FindAPet: UserIntentTypeEnum.FindAPet,
    HomeAPet: UserIntentTypeEnum.HomeAPet,
    StudService: UserIntentTypeEnum.StudService,
  },
  indexedUserProfileTypes: [UserTypeEnum.Breeder, UserTypeEnum.FeaturedBreeder],

  phoneNumberRevealLimits: { daily: 12, monthly: 15 },
  shouldShowPhoneNumberForRescue: false,
  showUserAvailabilityInMyAccount: false,
  showPhoneNumberExtensionInMyAccount: false,
  showSecondaryPhoneNumberInMyAccount: false,
  showDoNotContactViaEmailOrChatInMyAccount: false,
  showPreferredContactMethodInMyAccount: false,

  breederDirectory: { maxNumberOfBreeds: 5, showWebsiteField: false, showTransportAllowedField: false },
  breedersLicense: {
    enabled: false,
    hasIssuingAuthority: true,
    issuingAuthorityRequired: true,
    hasExpiryDate: false,
    hasDocument: true,
  },
  kcLicense: { enabled: true, hasIssuingAuthority: true, hasExpiryDate: false },

  buyerApplicationWizard: {
    listingTypes: [PetsListingType.ForSale],
    isRequired: false,
    petPaymentEducation: { isRequired: false, values: [] },
  },
  buyerVas: {
    isEnabled: false,
    premiumMessagingHoursPerMainAttribute: {},
    premiumMessagingListingTypes: [PetsListingType.ForSale],
  },
} satisfies PartlyFilled;
