import type { Locale as DateLocale } from 'date-fns';
import type { ByCategory } from '@/shared-common/ByCategory';
import type { Category } from '@/shared-common/enums/Category';
import type { Country } from '@/shared-common/enums/Country';
import type { Currency } from '@/shared-common/enums/Currency';
import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { PetPaymentEducationValue } from '@/shared-common/enums/PetPaymentEducationValue';
import type { PhoneNumberDisplayFormat } from '@/shared-common/enums/PhoneNumberDisplayFormat';
import type { Platforms } from '@/shared-common/enums/Platforms';
import type { SignupOptionalSteps } from '@/shared-common/enums/SignupOptionalSteps';
import type { ListingRules } from '@/shared-common/ListingRules';
import type {
  DistanceUnit,
  HorseHeightUnit,
  UserIntentTypeEnum,
  UserTypeEnum,
} from '@/shared-common/schema.generated';

/** Category keys and listing types are texts here, since they are looked up with what the server sends. */
type Keys = readonly string[];
type Switch = { enabled: boolean };
type Scope = { categories: Keys; listingTypes: Keys };
type DepositBound = { value?: number; percentage?: number };

/**
 * How one brand site differs from the others. Amounts are whole units of the site's currency, unless the name
 * ends in `Cents`; radii are kilometres. All of it counts here; the rest of a site's record is `CarriedSettings`.
 */
export type MarketplaceConfig = Readonly<{
  name: string;
  platform: Platforms;

  countryCode: string;
  supportedCountryCodes: readonly Country[];
  currency: { code: Currency; symbol: string };
  locale: string;
  dateLocale: DateLocale;
  dateFormat: string;
  units: { distance: DistanceUnit; horseHeight: HorseHeightUnit; weight: string; height: string };
  postcodeRegex: RegExp;

  categories: readonly Category[];
  /** What the search offers, where that is less than `categories`. */
  activeCategories?: readonly Category[];
  subcategories: ByCategory<Keys>;
  categoryIcons: ByCategory<string>;
  /** The first listing type of a category is its default. */
  listingTypesByCategory: ByCategory<Keys>;

  /** The order in which adverts are first shown. */
  defaultListingsSort: ListingsSort;
  shouldSortSearchBoxOptions: boolean;
  filters: {
    pureParent?: Switch;
    excludePureBredParents: Switch;
    sellerRating: Switch;
    transportation: Switch;
    distance: {
      /** Kilometres in one unit of those shown. */
      converter: number;
      optionsV3: readonly number[];
      defaultRadius: number;
      /** The radius that stands for the whole country. */
      nationwideRadius: number;
    };
    support: { licensedBreeder: Keys; kcLicensedBreeder: Keys; identityVerified: boolean };
  };
  locationSearch: {
    useNationwideSearch: boolean;
  };
  ads: {
    isEnabled: boolean;
  };

  listing: ListingRules;
  welfareBanner: { enabled: boolean };

  deposits: {
    criteria: { subcategory: Keys | null; listingType: string | null };
    /** The smallest and the largest deposit of a pet. */
    range: { min: DepositBound; max: DepositBound };
  };
  negotiation: {
    /** For one pet. */
    maximumPrice: number;
    minimumPetAgeToLeaveInDays: ByCategory<number>;
    acceptedListingTypes: Keys;
    acceptedSubcategories: Keys;
  };
  petPayments: {
    isEnabled: boolean;
    isBenefitsEnabled: boolean;
    allowOnboardingNonInstantEligibleSellers: boolean;
    maxCardPaymentCents: number;
    /** In the masks of the app (RN) "0" is a digit and "9" one that may be missing. */
    bankDetails: {
      routingNumberMaskRN: string;
      routingNumberLength: number;
      accountNumberMaskRN: string;
      accountNumberMinLength: number;
    };
  };
  payByPin?: {
    isEnabled: boolean;
    phoneNumberMaskRN: string;
    phoneNumberMinDigits: number;
  };

  /** By the label under which each is offered. */
  accountTypes: Readonly<Record<string, UserTypeEnum>>;
  signupOptionalSteps: readonly SignupOptionalSteps[];
  userIntentOptions: Readonly<Record<string, UserIntentTypeEnum>>;
  indexedUserProfileTypes: readonly UserTypeEnum[];

  phoneNumberCountryCodes: readonly { code: string; country: string }[];
  phoneNumberDisplayConfig: {
    format: PhoneNumberDisplayFormat;
  };
  phoneNumberRevealLimits: { daily: number; monthly: number };
  shouldShowPhoneNumberForRescue: boolean;
  showUserAvailabilityInMyAccount: boolean;
  showPhoneNumberExtensionInMyAccount: boolean;
  showSecondaryPhoneNumberInMyAccount: boolean;
  showDoNotContactViaEmailOrChatInMyAccount: boolean;
  showPreferredContactMethodInMyAccount: boolean;

  breederDirectory: {
    categories: Keys;
    maxNumberOfBreeds: number;
    showWebsiteField: boolean;
    showTransportAllowedField: boolean;
  };
  breedersLicense: {
    enabled: boolean;
    licenseName: string;
    hasIssuingAuthority: boolean;
    issuingAuthorityRequired: boolean;
    hasExpiryDate: boolean;
    hasDocument: boolean;
  };
  kcLicense: { enabled: boolean; title: string; hasIssuingAuthority: boolean; hasExpiryDate: boolean };
  buyerApplicationWizard: Scope & {
    isRequired: boolean;
    petPaymentEducation: { isRequired: boolean; values: readonly PetPaymentEducationValue[] };
  };
  buyerVas: {
    isEnabled: boolean;
    /** For how long a new listing is open to premium buyers alone, by the key of its breed. */
    premiumMessagingHoursPerMainAttribute: Readonly<Record<string, number>>;
    premiumMessagingListingTypes: Keys;
  };
}>;
