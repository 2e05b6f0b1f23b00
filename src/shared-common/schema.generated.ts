export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** Free-form record. */
  JSON: { input: any; output: any; }
  UUID: { input: any; output: any; }
};

export type AdminImpersonation = {
  __typename?: 'AdminImpersonation';
  accessToken?: Maybe<Token>;
  id?: Maybe<Scalars['ID']['output']>;
};

export const AdminVerificationEvents = {
  Reject: 'Reject',
  RequireVerification: 'RequireVerification',
  Verify: 'Verify'
} as const;

export type AdminVerificationEvents = typeof AdminVerificationEvents[keyof typeof AdminVerificationEvents];
export type AgeInput = {
  unit: AgeUnit;
  value: Scalars['Int']['input'];
};

export type AgeRangeInput = {
  gt?: InputMaybe<AgeInput>;
  gte?: InputMaybe<AgeInput>;
  lt?: InputMaybe<AgeInput>;
  lte?: InputMaybe<AgeInput>;
};

export const AgeUnit = {
  Day: 'DAY',
  Month: 'MONTH',
  Week: 'WEEK',
  Year: 'YEAR'
} as const;

export type AgeUnit = typeof AgeUnit[keyof typeof AgeUnit];
export type AuthTokensResult = {
  __typename?: 'AuthTokensResult';
  accessToken?: Maybe<Token>;
  refreshToken?: Maybe<Token>;
};

export type AwarenessPromptInput = {
  type?: InputMaybe<ChatAwarenessPromptType>;
};

export type BenefitEligibility = {
  __typename?: 'BenefitEligibility';
  isEligible?: Maybe<Scalars['Boolean']['output']>;
  /** Text key of a condition to show with the offer. */
  warning?: Maybe<Scalars['String']['output']>;
};

export type BreederDirectory = {
  __typename?: 'BreederDirectory';
  about?: Maybe<Scalars['String']['output']>;
  breedTypes?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
  /** Breed option keys; entries may be empty. */
  breeds?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
};

export type BuyerApplication = {
  __typename?: 'BuyerApplication';
  listingId?: Maybe<Scalars['ID']['output']>;
  petQuestionnaire?: Maybe<Array<BuyerApplicationQuestionAndAnswer>>;
  userQuestionnaire?: Maybe<Array<BuyerApplicationQuestionAndAnswer>>;
};

/** Sent empty. */
export type BuyerApplicationInput = {
  listingId?: InputMaybe<Scalars['ID']['input']>;
};

export type BuyerApplicationQuestionAndAnswer = {
  __typename?: 'BuyerApplicationQuestionAndAnswer';
  /** Typed text, an option value, "true" or "false". */
  answer?: Maybe<Scalars['String']['output']>;
  /** Key of the question. */
  question?: Maybe<Scalars['String']['output']>;
};

export type BuyerApplicationQuestionAndAnswerInput = {
  answer: Scalars['String']['input'];
  question: Scalars['String']['input'];
};

export const ChatAwarenessPromptType = {
  Reservation: 'Reservation',
  Viewing: 'Viewing'
} as const;

export type ChatAwarenessPromptType = typeof ChatAwarenessPromptType[keyof typeof ChatAwarenessPromptType];
export const ChatMessageType = {
  Admm: 'ADMM',
  File: 'FILE',
  Mesg: 'MESG'
} as const;

export type ChatMessageType = typeof ChatMessageType[keyof typeof ChatMessageType];
export const ChatPlatform = {
  Sendbird: 'Sendbird',
  Stream: 'Stream'
} as const;

export type ChatPlatform = typeof ChatPlatform[keyof typeof ChatPlatform];
export const ClientVerificationEvents = {
  Reject: 'Reject',
  Start: 'Start',
  StartPhoneFlow: 'StartPhoneFlow',
  SubmitUserData: 'SubmitUserData'
} as const;

export type ClientVerificationEvents = typeof ClientVerificationEvents[keyof typeof ClientVerificationEvents];
export const CloseListingSurveyReason = {
  NotEnoughInterest: 'NotEnoughInterest',
  Other: 'Other',
  ThroughOtherSite: 'ThroughOtherSite',
  ThroughPersonalContact: 'ThroughPersonalContact',
  ThroughPlatform: 'ThroughPlatform'
} as const;

export type CloseListingSurveyReason = typeof CloseListingSurveyReason[keyof typeof CloseListingSurveyReason];
export type ConfirmFileUploadInput = {
  mediaId: Scalars['ID']['input'];
};

export type ConfirmedUpload = {
  __typename?: 'ConfirmedUpload';
  fileId?: Maybe<Scalars['ID']['output']>;
  /** Preview image of a video. */
  filePreviewUrl?: Maybe<Scalars['String']['output']>;
  fileUrl?: Maybe<Scalars['String']['output']>;
};

export type ContactDetailsInput = {
  availability?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  isTransportAllowed?: InputMaybe<Scalars['Boolean']['input']>;
  location?: InputMaybe<LocationInput>;
  notAvailableOnSundays?: InputMaybe<Scalars['Boolean']['input']>;
  phoneCallsOnly?: InputMaybe<Scalars['Boolean']['input']>;
  /** With an empty number only `preferredContactMethod` is taken. */
  primaryPhoneNumber?: InputMaybe<PhoneNumberInput>;
  /** Left out: the stored number stays. */
  secondaryPhoneNumber?: InputMaybe<PhoneNumberInput>;
  showPhoneNumber?: InputMaybe<Scalars['Boolean']['input']>;
  website?: InputMaybe<Scalars['String']['input']>;
};

export type Coordinates = {
  __typename?: 'Coordinates';
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
};

export type CoordinatesInput = {
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
};

export type CreatePayByPinPaymentInput = {
  petId: Scalars['ID']['input'];
  pin: Scalars['String']['input'];
};

export type CreatePayByPinPaymentIntentInput = {
  /** Left out when the flow did not start in a conversation. */
  chatConversationId?: InputMaybe<Scalars['ID']['input']>;
  paymentType: PetPaymentPaymentType;
  petId: Scalars['ID']['input'];
  pin: Scalars['String']['input'];
};

export type CreatePetParentInput = {
  breedKey: Scalars['String']['input'];
  categoryKey: Scalars['String']['input'];
  /** Midnight UTC of the birthday. */
  dateOfBirth?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  height?: InputMaybe<Scalars['Float']['input']>;
  /** File id of an uploaded photo. */
  mediaId?: InputMaybe<Scalars['ID']['input']>;
  name: Scalars['String']['input'];
  parentType: ParentType;
};

export type CreatePetPaymentIntentV2Input = {
  /** Left out: the server chooses. */
  paymentType?: InputMaybe<PetPaymentPaymentType>;
  petPaymentId: Scalars['UUID']['input'];
};

export type CreatePetPaymentSellerOnboardingBankAccountDetailsInput = {
  accountNumber: Scalars['String']['input'];
  routingNumber: Scalars['String']['input'];
};

export type CreatePetPaymentSellerOnboardingInput = {
  /** Needed for the first onboarding. */
  bankAccountDetails?: InputMaybe<CreatePetPaymentSellerOnboardingBankAccountDetailsInput>;
  /** Site path to which the provider's page returns. */
  redirectPath: Scalars['String']['input'];
};

export type CreateUploadFormInput = {
  /** MIME type. */
  contentType: Scalars['String']['input'];
  uploadType: UploadType;
};

export type DeleteListingSavedSearchInput = {
  listingSavedSearchId: Scalars['ID']['input'];
};

export type DeletePhoneNumberInput = {
  phoneNumber: PhoneNumberInput;
};

export const DistanceUnit = {
  Kilometers: 'Kilometers',
  Miles: 'Miles'
} as const;

export type DistanceUnit = typeof DistanceUnit[keyof typeof DistanceUnit];
export const EmailAvailabilityStatus = {
  Available: 'Available',
  Blocked: 'Blocked',
  Registered: 'Registered'
} as const;

export type EmailAvailabilityStatus = typeof EmailAvailabilityStatus[keyof typeof EmailAvailabilityStatus];
export const Experiment = {
  HeaderBar: 'HeaderBar',
  ListingFee: 'ListingFee',
  ListingFeeUi: 'ListingFeeUI'
} as const;

export type Experiment = typeof Experiment[keyof typeof Experiment];
export const FileType = {
  Image: 'IMAGE',
  Video: 'VIDEO'
} as const;

export type FileType = typeof FileType[keyof typeof FileType];
export type FindLocationInput = {
  includedTypes?: InputMaybe<Array<SearchLocationV3Type>>;
  locationQuery: Scalars['String']['input'];
};

export type FindSearchLocationV3Input = {
  urlTree: Scalars['String']['input'];
};

export type GeneralInformationsInput = {
  charityId?: InputMaybe<Scalars['String']['input']>;
  charityName?: InputMaybe<Scalars['String']['input']>;
  companyId?: InputMaybe<Scalars['String']['input']>;
  companyName?: InputMaybe<Scalars['String']['input']>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  profileName?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<UserTypeEnum>;
};

/** Sent empty: the token is always the signed-in user's. */
export type GetAccessTokenInput = {
  userId?: InputMaybe<Scalars['ID']['input']>;
};

export type GetListingLocationOptionsInput = {
  filters?: InputMaybe<ListingsSearchFiltersInput>;
};

export type GetListingSavedSearchResult = {
  __typename?: 'GetListingSavedSearchResult';
  /** The `filters` given to `saveListingSavedSearch`. */
  filters?: Maybe<Scalars['JSON']['output']>;
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  /** Tell the user about new matching listings. */
  notify?: Maybe<Scalars['Boolean']['output']>;
  /** The `petFilters` given with them, or null. */
  petFilters?: Maybe<Scalars['JSON']['output']>;
};

export type GetListingsForSearchInput = {
  filters?: InputMaybe<ListingsSearchFiltersInput>;
  pagination?: InputMaybe<PaginationInput>;
  /** Pet search only. */
  petFilters?: InputMaybe<PetFiltersInput>;
  sorting?: InputMaybe<SortingInput>;
};

export type GetListingsForSearchResult = {
  __typename?: 'GetListingsForSearchResult';
  aggregations?: Maybe<Array<SearchAggregation>>;
  /** Shown above the regular ones, on every page. */
  boostedListings?: Maybe<Array<Listing>>;
  /** Variants that the server chose for this search. */
  experiments?: Maybe<Array<SearchExperiment>>;
  metadata?: Maybe<PageMetadata>;
  regularListings?: Maybe<Array<Listing>>;
};

export type GetListingsInput = {
  filters?: InputMaybe<ListingsFiltersInput>;
  pagination?: InputMaybe<PaginationInput>;
  sorting?: InputMaybe<SortingInput>;
};

export type GetListingsResult = {
  __typename?: 'GetListingsResult';
  items?: Maybe<Array<Listing>>;
  metadata?: Maybe<PageMetadata>;
};

export type GetMyFavoritePetListingsInput = {
  pagination?: InputMaybe<PaginationInput>;
  sorting?: InputMaybe<SortingInput>;
};

export type GetPetListingLocationOptionsInput = {
  filters?: InputMaybe<ListingsSearchFiltersInput>;
  petFilters?: InputMaybe<PetFiltersInput>;
};

export type GetPetListingsForSearchResult = {
  __typename?: 'GetPetListingsForSearchResult';
  aggregations?: Maybe<Array<SearchAggregation>>;
  /** Shown above the regular ones, on every page. */
  boostedListings?: Maybe<Array<PetListing>>;
  /** Variants that the server chose for this search. */
  experiments?: Maybe<Array<SearchExperiment>>;
  metadata?: Maybe<PageMetadata>;
  regularListings?: Maybe<Array<PetListing>>;
};

export type GetPetListingsInput = {
  filters?: InputMaybe<PetListingsFiltersInput>;
  pagination?: InputMaybe<PaginationInput>;
  sorting?: InputMaybe<SortingInput>;
};

export type GetPetListingsResult = {
  __typename?: 'GetPetListingsResult';
  items?: Maybe<Array<PetListing>>;
  metadata?: Maybe<PageMetadata>;
};

export type GetPetParentsForUserInput = {
  filters?: InputMaybe<PetParentsFiltersInput>;
  pagination?: InputMaybe<PaginationInput>;
  userId: Scalars['String']['input'];
};

export type GetPetParentsForUserResult = {
  __typename?: 'GetPetParentsForUserResult';
  items?: Maybe<Array<PetParent>>;
  metadata?: Maybe<PageMetadata>;
};

export type GetReviewsWithImagesInput = {
  pagination: PaginationInput;
  sort?: InputMaybe<SellerReviewSortInput>;
  userId: Scalars['String']['input'];
};

export type GetReviewsWithImagesResult = {
  __typename?: 'GetReviewsWithImagesResult';
  items?: Maybe<Array<Maybe<ReviewWithImage>>>;
  metadata?: Maybe<PageMetadata>;
};

export type GetSimilarListingsInput = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  slug: Scalars['String']['input'];
};

export type GetUserKycStatusInput = {
  userId: Scalars['ID']['input'];
};

export type GetUserListingSavedSearchesInput = {
  pagination?: InputMaybe<PaginationInput>;
  sorting?: InputMaybe<SortingInput>;
};

export type GetUserListingSavedSearchesResult = {
  __typename?: 'GetUserListingSavedSearchesResult';
  items?: Maybe<Array<GetListingSavedSearchResult>>;
  metadata?: Maybe<PageMetadata>;
};

export type HasBuyerVasMembershipInput = {
  userId: Scalars['UUID']['input'];
};

export const HorseHeightUnit = {
  Centimeters: 'Centimeters',
  HandHeight: 'HandHeight'
} as const;

export type HorseHeightUnit = typeof HorseHeightUnit[keyof typeof HorseHeightUnit];
export const IdentityStatus = {
  Rejected: 'Rejected',
  Required: 'Required',
  SelfImposed: 'SelfImposed',
  Verified: 'Verified'
} as const;

export type IdentityStatus = typeof IdentityStatus[keyof typeof IdentityStatus];
export type Image = {
  __typename?: 'Image';
  id: Scalars['ID']['output'];
  /** Address of the original. */
  originalImage?: Maybe<Scalars['String']['output']>;
};

export const InsurancePetType = {
  Cat: 'Cat',
  Dog: 'Dog'
} as const;

export type InsurancePetType = typeof InsurancePetType[keyof typeof InsurancePetType];
export type IntegerRangeInput = {
  gt?: InputMaybe<Scalars['Int']['input']>;
  gte?: InputMaybe<Scalars['Int']['input']>;
  lt?: InputMaybe<Scalars['Int']['input']>;
  lte?: InputMaybe<Scalars['Int']['input']>;
};

/** One of the two. */
export type IsBreedEligibleForInsuranceInput = {
  listingId?: InputMaybe<Scalars['ID']['input']>;
  petPaymentId?: InputMaybe<Scalars['UUID']['input']>;
};

export const KcLicenseStatus = {
  Approved: 'Approved',
  Pending: 'Pending',
  Rejected: 'Rejected'
} as const;

export type KcLicenseStatus = typeof KcLicenseStatus[keyof typeof KcLicenseStatus];
export const LicenseStatus = {
  Approved: 'Approved',
  Pending: 'Pending',
  Rejected: 'Rejected'
} as const;

export type LicenseStatus = typeof LicenseStatus[keyof typeof LicenseStatus];
/** A classic (litter) listing: one advert for a litter, an animal, an item or a service. */
export type Listing = {
  __typename?: 'Listing';
  /** Entries may be empty. */
  attributes: Array<Maybe<ListingAttribute>>;
  /** Dotted key such as "pets.dogs". */
  category?: Maybe<Scalars['String']['output']>;
  created_at: Scalars['String']['output'];
  /** Shortened text: `boostedLength` characters for a boosted listing, `length` for any other. */
  displayDescription?: Maybe<Scalars['String']['output']>;
  favoritesCount: Scalars['Int']['output'];
  generalInformation?: Maybe<ListingGeneralInformation>;
  id: Scalars['ID']['output'];
  /** The first `length` images; all without it. */
  images?: Maybe<Array<Image>>;
  imagesCount?: Maybe<Scalars['Int']['output']>;
  /** False keeps its videos from playing by themselves in search results. */
  isAutoplayedVideoOnSearch?: Maybe<Scalars['Boolean']['output']>;
  isBoosted?: Maybe<Scalars['Boolean']['output']>;
  /** For the signed-in user. */
  isFavorite?: Maybe<Scalars['Boolean']['output']>;
  isUserIdentityVerified?: Maybe<Scalars['Boolean']['output']>;
  /** Advert number shown to users. */
  listingNumber?: Maybe<Scalars['Int']['output']>;
  listingPackage?: Maybe<ListingPackage>;
  locationV3?: Maybe<ListingLocationV3>;
  /** For pets the breed. */
  mainAttribute?: Maybe<ListingAttribute>;
  motherImage?: Maybe<Image>;
  profileImage?: Maybe<Image>;
  publishedAt?: Maybe<Scalars['String']['output']>;
  refreshedAt?: Maybe<Scalars['String']['output']>;
  /** Null when the search has no place. */
  searchLocationDistance?: Maybe<SearchLocationDistance>;
  slug?: Maybe<Scalars['String']['output']>;
  status?: Maybe<ListingStatus>;
  user?: Maybe<User>;
  videos?: Maybe<Array<ListingVideo>>;
  videosCount?: Maybe<Scalars['Int']['output']>;
  viewsCount: Scalars['Int']['output'];
};


/** A classic (litter) listing: one advert for a litter, an animal, an item or a service. */
export type ListingDisplayDescriptionArgs = {
  boostedLength?: InputMaybe<Scalars['Int']['input']>;
  length?: InputMaybe<Scalars['Int']['input']>;
};


/** A classic (litter) listing: one advert for a litter, an animal, an item or a service. */
export type ListingImagesArgs = {
  length?: InputMaybe<Scalars['Int']['input']>;
};

export type ListingAttribute = {
  __typename?: 'ListingAttribute';
  /** Attribute name such as "breed", "listingType", "dateOfBirth". */
  key?: Maybe<Scalars['String']['output']>;
  /**
   * Always text: an option key, several joined by ",", "true" or "false", a whole number, a date or free text.
   * "dateOfBirth" holds milliseconds since 1970.
   */
  value?: Maybe<Scalars['String']['output']>;
};

/** Exactly one of `value`, `integer` and `ages`; several values or ages match any of them. */
export type ListingAttributeFilterInput = {
  ages?: InputMaybe<Array<AgeRangeInput>>;
  integer?: InputMaybe<IntegerRangeInput>;
  key: Scalars['String']['input'];
  value?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type ListingFavoriteInput = {
  listingId: Scalars['ID']['input'];
};

export type ListingGeneralInformation = {
  __typename?: 'ListingGeneralInformation';
  description?: Maybe<Scalars['String']['output']>;
  hidePrice?: Maybe<Scalars['Boolean']['output']>;
  location?: Maybe<ListingLocation>;
  /** Text about the one pet; pet listings only. */
  petDescription?: Maybe<Scalars['String']['output']>;
  preferredContact?: Maybe<ListingPreferredContact>;
  price?: Maybe<Price>;
  title?: Maybe<Scalars['String']['output']>;
};

export type ListingLocation = {
  __typename?: 'ListingLocation';
  city?: Maybe<Scalars['String']['output']>;
  coordinates?: Maybe<Coordinates>;
  country?: Maybe<Scalars['String']['output']>;
  locality?: Maybe<Scalars['String']['output']>;
};

export type ListingLocationV3 = {
  __typename?: 'ListingLocationV3';
  adminRegion1?: Maybe<Scalars['String']['output']>;
  adminRegion2?: Maybe<Scalars['String']['output']>;
  coordinates?: Maybe<Coordinates>;
  country?: Maybe<Scalars['String']['output']>;
  postalTown?: Maybe<Scalars['String']['output']>;
  urlTree?: Maybe<Scalars['String']['output']>;
};

export const ListingModerationAction = {
  Block: 'Block',
  Close: 'Close',
  Review: 'Review'
} as const;

export type ListingModerationAction = typeof ListingModerationAction[keyof typeof ListingModerationAction];
export const ListingPackage = {
  Advanced: 'Advanced',
  Basic: 'Basic',
  Premium: 'Premium'
} as const;

export type ListingPackage = typeof ListingPackage[keyof typeof ListingPackage];
export type ListingPets = {
  __typename?: 'ListingPets';
  items?: Maybe<Array<Pet>>;
};

export const ListingPreferredContact = {
  ChatAndPhone: 'ChatAndPhone',
  ChatOnly: 'ChatOnly'
} as const;

export type ListingPreferredContact = typeof ListingPreferredContact[keyof typeof ListingPreferredContact];
export type ListingReportReason = {
  __typename?: 'ListingReportReason';
  id: Scalars['ID']['output'];
  /** As a rule a value of `ReportReasonEnum`. */
  reason?: Maybe<Scalars['String']['output']>;
};

/** The search filters without `numberOfBoostedListings`. */
export type ListingSavedSearchFiltersInput = {
  attributes?: InputMaybe<Array<ListingAttributeFilterInput>>;
  category?: InputMaybe<Scalars['String']['input']>;
  excludePureBredParents?: InputMaybe<Scalars['Boolean']['input']>;
  freeText?: InputMaybe<Scalars['String']['input']>;
  hasIdentityVerified?: InputMaybe<Scalars['Boolean']['input']>;
  includeMixWithPureParent?: InputMaybe<Scalars['Boolean']['input']>;
  isKcLicensedBreeder?: InputMaybe<Scalars['Boolean']['input']>;
  isLicensedBreeder?: InputMaybe<Scalars['Boolean']['input']>;
  isTransportAllowed?: InputMaybe<Scalars['Boolean']['input']>;
  /** Whole currency units. */
  price_value?: InputMaybe<NumberRangeInput>;
  searchLocationV3?: InputMaybe<SearchLocationV3FilterInput>;
  sellerReviewsAverageRating?: InputMaybe<NumberRangeInput>;
  status?: InputMaybe<Array<ListingStatus>>;
};

export const ListingStatus = {
  Active: 'Active',
  Blocked: 'Blocked',
  Closed: 'Closed',
  Deleted: 'Deleted',
  Draft: 'Draft',
  Expired: 'Expired',
  Pending: 'Pending',
  PendingPayment: 'PendingPayment',
  Review: 'Review'
} as const;

export type ListingStatus = typeof ListingStatus[keyof typeof ListingStatus];
export const ListingStep = {
  Attributes: 'Attributes',
  Documents: 'Documents',
  GenealogyTree: 'GenealogyTree',
  GeneralInformation: 'GeneralInformation',
  Initial: 'Initial',
  MainAttribute: 'MainAttribute',
  Media: 'Media',
  Summary: 'Summary'
} as const;

export type ListingStep = typeof ListingStep[keyof typeof ListingStep];
export type ListingVideo = {
  __typename?: 'ListingVideo';
  hlsUrl?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  /** Address of the preview image. */
  thumbs?: Maybe<Scalars['String']['output']>;
  /** "video/mp4", "video/youtube" or "video/vimeo". */
  type?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

export type ListingsFiltersInput = {
  status?: InputMaybe<Array<ListingStatus>>;
  userId?: InputMaybe<Scalars['ID']['input']>;
};

export type ListingsSearchFiltersInput = {
  attributes?: InputMaybe<Array<ListingAttributeFilterInput>>;
  /** Key of level 1 or 2: "pets", "pets.dogs". */
  category?: InputMaybe<Scalars['String']['input']>;
  excludePureBredParents?: InputMaybe<Scalars['Boolean']['input']>;
  freeText?: InputMaybe<Scalars['String']['input']>;
  hasIdentityVerified?: InputMaybe<Scalars['Boolean']['input']>;
  includeMixWithPureParent?: InputMaybe<Scalars['Boolean']['input']>;
  isKcLicensedBreeder?: InputMaybe<Scalars['Boolean']['input']>;
  isLicensedBreeder?: InputMaybe<Scalars['Boolean']['input']>;
  isTransportAllowed?: InputMaybe<Scalars['Boolean']['input']>;
  /** Boosted listings wanted with every page. */
  numberOfBoostedListings?: InputMaybe<Scalars['Int']['input']>;
  /** Whole currency units. */
  price_value?: InputMaybe<NumberRangeInput>;
  searchLocationV3?: InputMaybe<SearchLocationV3FilterInput>;
  sellerReviewsAverageRating?: InputMaybe<NumberRangeInput>;
  status?: InputMaybe<Array<ListingStatus>>;
};

export const Locale = {
  Cs: 'CS',
  En: 'EN',
  Es: 'ES',
  It: 'IT',
  Nl: 'NL',
  Se: 'SE'
} as const;

export type Locale = typeof Locale[keyof typeof Locale];
export type LocationInput = {
  /** Largest first, like the levels below. */
  areaLevel1?: InputMaybe<Scalars['String']['input']>;
  areaLevel2?: InputMaybe<Scalars['String']['input']>;
  areaLevel3?: InputMaybe<Scalars['String']['input']>;
  areaLevel4?: InputMaybe<Scalars['String']['input']>;
  areaLevel5?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  coordinates?: InputMaybe<CoordinatesInput>;
  country?: InputMaybe<Scalars['String']['input']>;
  /** Address as one line. */
  formatted?: InputMaybe<Scalars['String']['input']>;
  locality?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  /** Geocoding result as JSON text. */
  raw?: InputMaybe<Scalars['String']['input']>;
  street?: InputMaybe<Scalars['String']['input']>;
};

export type LoginResult = {
  __typename?: 'LoginResult';
  accessToken?: Maybe<Token>;
  refreshToken?: Maybe<Token>;
  /** Set and not OFF: a code has been sent and `verify2FACode` completes the sign-in. */
  twoFAFlow?: Maybe<TwoFactorAuthType>;
  twoFAVerificationToken?: Maybe<Scalars['String']['output']>;
};

export type LoginWithOtpResult = {
  __typename?: 'LoginWithOtpResult';
  /** Identifies this code request. */
  otpVerificationToken?: Maybe<Scalars['String']['output']>;
};

export type LoginWithSocialResult = {
  __typename?: 'LoginWithSocialResult';
  accessToken?: Maybe<Token>;
  email?: Maybe<Scalars['String']['output']>;
  refreshToken?: Maybe<Token>;
  /** No account yet: the sign-up continues with the provider's access token. */
  requiresSignup?: Maybe<Scalars['Boolean']['output']>;
};

export const MarketerPetSearchSort = {
  ExpiresFirst: 'ExpiresFirst',
  ExpiresLast: 'ExpiresLast',
  NameAsc: 'NameAsc',
  NameDesc: 'NameDesc'
} as const;

export type MarketerPetSearchSort = typeof MarketerPetSearchSort[keyof typeof MarketerPetSearchSort];
export type Membership = {
  __typename?: 'Membership';
  endDate?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  userId?: Maybe<Scalars['ID']['output']>;
};

export const MembershipDurationUnit = {
  Day: 'DAY',
  Month: 'MONTH',
  Year: 'YEAR'
} as const;

export type MembershipDurationUnit = typeof MembershipDurationUnit[keyof typeof MembershipDurationUnit];
export const MembershipProductType = {
  ListingFeeYearly: 'LISTING_FEE_YEARLY',
  None: 'NONE'
} as const;

export type MembershipProductType = typeof MembershipProductType[keyof typeof MembershipProductType];
export const MetricPlatform = {
  AppAndroid: 'AppAndroid',
  AppIos: 'AppIos',
  ClientDesktop: 'ClientDesktop',
  ClientMobile: 'ClientMobile'
} as const;

export type MetricPlatform = typeof MetricPlatform[keyof typeof MetricPlatform];
export type Mutation = {
  __typename?: 'Mutation';
  /** The seller accepts, with `metadata`. */
  acceptNegotiation?: Maybe<NegotiationResult>;
  /** Refused with "user.actionTokenExpired" when the link was used already. */
  activateUser?: Maybe<Scalars['Boolean']['output']>;
  addListingToFavorites?: Maybe<Scalars['Boolean']['output']>;
  addMyContactInformation?: Maybe<Scalars['Boolean']['output']>;
  addPetToFavorites?: Maybe<Scalars['Boolean']['output']>;
  /** A seller who is not verified yet accepts, with `metadata`. */
  awaitingKycNegotiation?: Maybe<NegotiationResult>;
  awarenessPromptCtaClicked?: Maybe<Scalars['Boolean']['output']>;
  bumpListingViewCounter?: Maybe<Scalars['Boolean']['output']>;
  bumpPetListingViewCounter?: Maybe<Scalars['Boolean']['output']>;
  /** True when the account was closed. */
  closeMyAccount?: Maybe<Scalars['Boolean']['output']>;
  /** The buyer confirms the collection. */
  completeNegotiation?: Maybe<NegotiationResult>;
  /** After the file has been posted to object storage. */
  confirmFileUpload?: Maybe<ConfirmedUpload>;
  /** The buyer accepts the payment terms. */
  confirmPetPaymentTerms?: Maybe<Scalars['Boolean']['output']>;
  createOptionalUserVerificationProcess?: Maybe<VerificationResult>;
  createPayByPinPayment?: Maybe<PayByPinPayment>;
  /** Refused with "payByPin.petNotAvailable" or, without an address of the buyer, "payByPin.missingBillingAddress". */
  createPayByPinPaymentIntent?: Maybe<PayByPinPaymentIntent>;
  createPetParent?: Maybe<PetParentResult>;
  createPetPaymentIntentV2?: Maybe<PetPaymentIntentV2>;
  /**
   * Link to the payment provider's page for identity and bank data.
   * Refused with "petPayment.instantPayoutNotAvailable" when the bank has no instant payouts.
   */
  createPetPaymentSellerOnboarding?: Maybe<PetPaymentSellerOnboarding>;
  createUploadForm?: Maybe<UploadForm>;
  /** The other party turns a request or an invitation down. */
  declineSellerNegotiation?: Maybe<NegotiationResult>;
  deleteListingSavedSearch?: Maybe<Scalars['Boolean']['output']>;
  deletePhoneNumber?: Maybe<Scalars['Boolean']['output']>;
  dismissAwarenessPrompt?: Maybe<Scalars['Boolean']['output']>;
  /** One-time token that signs the user in on the web site and leads to the path given. */
  generateRedirectToken?: Maybe<RedirectToken>;
  login?: Maybe<LoginResult>;
  /** Sends a one-time code of 6 characters to the address, whether or not an account exists. */
  loginWithOtp?: Maybe<LoginWithOtpResult>;
  /** `accessKey`: access token of the provider. */
  loginWithSocial?: Maybe<LoginWithSocialResult>;
  markAwarenessPromptShown?: Maybe<Scalars['Boolean']['output']>;
  /** Opens or finds the conversation with a user. Refused like `openListingConversation`. */
  openDirectConversation?: Maybe<OpenDirectConversationResult>;
  /**
   * Opens or finds the conversation about a listing.
   * Refused with "user.contactAttemptLimit" until a phone number has been verified.
   */
  openListingConversation?: Maybe<OpenListingConversationResult>;
  petPaymentActivatePetInsurance?: Maybe<PetInsuranceActivation>;
  /** Gives a new pair. Refused with "token.refreshTokenExpired" or, for an unknown token, "token.refreshTokenNotExists". */
  regenerateToken?: Maybe<AuthTokensResult>;
  /** An account made with a password must be activated through the e-mailed link before it can sign in. */
  registerUser?: Maybe<RegisterUserResult>;
  registerUserWithTokenAndSocial?: Maybe<RegisterUserResult>;
  removeListingFromFavorites?: Maybe<Scalars['Boolean']['output']>;
  removePetFromFavorites?: Maybe<Scalars['Boolean']['output']>;
  /** Open to signed-out users. */
  reportListing?: Maybe<Scalars['Boolean']['output']>;
  reportUser?: Maybe<Scalars['Boolean']['output']>;
  /** A buyer asks to reserve, or a seller invites to (then with `metadata`). */
  requestNegotiation?: Maybe<NegotiationResult>;
  resend2FACode?: Maybe<Resend2FaResult>;
  resendActivationLink?: Maybe<Scalars['Boolean']['output']>;
  /** E-mails a link for setting a new password. */
  resetPassword?: Maybe<Scalars['Boolean']['output']>;
  /** Replaces the whole list of breeds. */
  saveBreederDirectory?: Maybe<BreederDirectory>;
  saveListingSavedSearch?: Maybe<Scalars['Boolean']['output']>;
  /** Counts views and contacts of a listing. */
  sendAnalytics?: Maybe<Scalars['Boolean']['output']>;
  /** Sends a code of 6 digits by text message. */
  sendOtpCode?: Maybe<Scalars['Boolean']['output']>;
  sendPetContextAdminMessage?: Maybe<Scalars['Boolean']['output']>;
  /** Keeps exactly the files given, in the order given. */
  setUserBreederMedia?: Maybe<Scalars['Boolean']['output']>;
  /** Fails with the message "Token is invalid." when the access token no longer allows a check. */
  startVerificationByUser?: Maybe<StartVerificationResult>;
  /** Also posts the answers as a system message into the listing's conversation. */
  submitBuyerApplication?: Maybe<BuyerApplication>;
  update2FASetting?: Maybe<Update2FaSettingResult>;
  /** Sets the pets that a conversation is about and posts a system message about the change. */
  updateChannelPetContext?: Maybe<UpdateChannelPetContextResult>;
  updateListingSavedSearch?: Maybe<Scalars['Boolean']['output']>;
  updatePetParent?: Maybe<PetParentResult>;
  updatePetParentStatus?: Maybe<Scalars['Boolean']['output']>;
  /** Changes the primary number of a breeder account run by a marketer. */
  updatePhoneNumber?: Maybe<Scalars['Boolean']['output']>;
  /** Changes the members given; the others stay. A key containing "incorrectLocation" means an unsupported postcode. */
  updateUser?: Maybe<UpdateUserResult>;
  updateUserBankAccountDetails?: Maybe<UserBankAccountDetails>;
  updateVerificationStateByUser?: Maybe<VerificationResult>;
  upsertMyKcLicense?: Maybe<UserKcLicense>;
  upsertMyLicense?: Maybe<UserLicense>;
  /** Second step of a sign-in with two-factor authentication. */
  verify2FACode?: Maybe<AuthTokensResult>;
  /** Sign-in as another user with a token issued by an administrator; not for production. */
  verifyAdminImpersonationToken?: Maybe<AdminImpersonation>;
  verifyAuthOtpCode?: Maybe<VerifyAuthOtpCodeResult>;
  /** Makes the number the user's verified primary number. */
  verifyOtpCode?: Maybe<Scalars['Boolean']['output']>;
  /** False for a wrong PIN. */
  verifyPaymentPin?: Maybe<Scalars['Boolean']['output']>;
  /** The party that made a request or an invitation takes it back. */
  withdrawNegotiation?: Maybe<NegotiationResult>;
  /** Withdraws the open negotiation and makes another pet of the listing the subject of the conversation. */
  withdrawNegotiationAndSwitchPetContext?: Maybe<WithdrawNegotiationAndSwitchPetContextResult>;
};


export type MutationAcceptNegotiationArgs = {
  input: NegotiationInput;
};


export type MutationActivateUserArgs = {
  token: Scalars['String']['input'];
};


export type MutationAddListingToFavoritesArgs = {
  input: ListingFavoriteInput;
};


export type MutationAddMyContactInformationArgs = {
  input: MyContactInformationInput;
};


export type MutationAddPetToFavoritesArgs = {
  input: PetFavoriteInput;
};


export type MutationAwaitingKycNegotiationArgs = {
  input: NegotiationInput;
};


export type MutationAwarenessPromptCtaClickedArgs = {
  input: AwarenessPromptInput;
};


export type MutationBumpListingViewCounterArgs = {
  listingId: Scalars['ID']['input'];
};


export type MutationBumpPetListingViewCounterArgs = {
  petId: Scalars['String']['input'];
};


export type MutationCompleteNegotiationArgs = {
  input: NegotiationInput;
};


export type MutationConfirmFileUploadArgs = {
  input: ConfirmFileUploadInput;
};


export type MutationConfirmPetPaymentTermsArgs = {
  petPaymentId: Scalars['UUID']['input'];
};


export type MutationCreatePayByPinPaymentArgs = {
  input: CreatePayByPinPaymentInput;
};


export type MutationCreatePayByPinPaymentIntentArgs = {
  input: CreatePayByPinPaymentIntentInput;
};


export type MutationCreatePetParentArgs = {
  input: CreatePetParentInput;
};


export type MutationCreatePetPaymentIntentV2Args = {
  input: CreatePetPaymentIntentV2Input;
};


export type MutationCreatePetPaymentSellerOnboardingArgs = {
  input: CreatePetPaymentSellerOnboardingInput;
};


export type MutationCreateUploadFormArgs = {
  input: CreateUploadFormInput;
};


export type MutationDeclineSellerNegotiationArgs = {
  input: NegotiationInput;
};


export type MutationDeleteListingSavedSearchArgs = {
  input: DeleteListingSavedSearchInput;
};


export type MutationDeletePhoneNumberArgs = {
  input: DeletePhoneNumberInput;
};


export type MutationDismissAwarenessPromptArgs = {
  input: AwarenessPromptInput;
};


export type MutationGenerateRedirectTokenArgs = {
  redirectUrl: Scalars['String']['input'];
};


export type MutationLoginArgs = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
};


export type MutationLoginWithOtpArgs = {
  email: Scalars['String']['input'];
};


export type MutationLoginWithSocialArgs = {
  accessKey: Scalars['String']['input'];
  type: UserSocialTypeEnum;
};


export type MutationMarkAwarenessPromptShownArgs = {
  input: AwarenessPromptInput;
};


export type MutationOpenDirectConversationArgs = {
  input: OpenDirectConversationInput;
};


export type MutationOpenListingConversationArgs = {
  input: OpenListingConversationInput;
};


export type MutationPetPaymentActivatePetInsuranceArgs = {
  input: PetPaymentActivatePetInsuranceInput;
};


export type MutationRegenerateTokenArgs = {
  refreshToken: Scalars['String']['input'];
};


export type MutationRegisterUserArgs = {
  input: RegisterUserInput;
};


export type MutationRegisterUserWithTokenAndSocialArgs = {
  input: RegisterUserWithTokenAndSocialInput;
};


export type MutationRemoveListingFromFavoritesArgs = {
  input: ListingFavoriteInput;
};


export type MutationRemovePetFromFavoritesArgs = {
  input: PetFavoriteInput;
};


export type MutationReportListingArgs = {
  input: ReportListingInput;
};


export type MutationReportUserArgs = {
  input: ReportUserInput;
};


export type MutationRequestNegotiationArgs = {
  input: NegotiationInput;
};


export type MutationResend2FaCodeArgs = {
  input: Resend2FaInput;
};


export type MutationResendActivationLinkArgs = {
  email: Scalars['String']['input'];
  redirectUrl?: InputMaybe<Scalars['String']['input']>;
};


export type MutationResetPasswordArgs = {
  email: Scalars['String']['input'];
};


export type MutationSaveBreederDirectoryArgs = {
  input: SaveBreederDirectoryInput;
};


export type MutationSaveListingSavedSearchArgs = {
  input: SaveListingSavedSearchInput;
};


export type MutationSendAnalyticsArgs = {
  input: SendAnalyticsInput;
};


export type MutationSendOtpCodeArgs = {
  input: SendOtpCodeInput;
};


export type MutationSendPetContextAdminMessageArgs = {
  input: PetContextAdminMessageInput;
};


export type MutationSetUserBreederMediaArgs = {
  input: SetUserBreederMediaInput;
};


export type MutationSubmitBuyerApplicationArgs = {
  input: SubmitBuyerApplicationInput;
};


export type MutationUpdate2FaSettingArgs = {
  input: Update2FaSettingInput;
};


export type MutationUpdateChannelPetContextArgs = {
  input: UpdateChannelPetContextInput;
};


export type MutationUpdateListingSavedSearchArgs = {
  input: UpdateListingSavedSearchInput;
};


export type MutationUpdatePetParentArgs = {
  id: Scalars['ID']['input'];
  input: UpdatePetParentInput;
};


export type MutationUpdatePetParentStatusArgs = {
  id: Scalars['ID']['input'];
  input: UpdatePetParentStatusInput;
};


export type MutationUpdatePhoneNumberArgs = {
  input: UpdatePhoneNumberInput;
};


export type MutationUpdateUserArgs = {
  input: UpdateUserInput;
};


export type MutationUpdateUserBankAccountDetailsArgs = {
  input: UserBankAccountDetailsInput;
};


export type MutationUpdateVerificationStateByUserArgs = {
  input: UpdateVerificationStateByUserInput;
};


export type MutationUpsertMyKcLicenseArgs = {
  input: UserKcLicenseInput;
};


export type MutationUpsertMyLicenseArgs = {
  input: UserLicenseInput;
};


export type MutationVerify2FaCodeArgs = {
  input: TwoFaLoginInput;
};


export type MutationVerifyAdminImpersonationTokenArgs = {
  token: Scalars['String']['input'];
};


export type MutationVerifyAuthOtpCodeArgs = {
  input: VerifyAuthOtpCodeInput;
};


export type MutationVerifyOtpCodeArgs = {
  input: VerifyOtpCodeInput;
};


export type MutationVerifyPaymentPinArgs = {
  input: VerifyPaymentPinInput;
};


export type MutationWithdrawNegotiationArgs = {
  input: NegotiationInput;
};


export type MutationWithdrawNegotiationAndSwitchPetContextArgs = {
  input: WithdrawNegotiationAndSwitchPetContextInput;
};

export type MyContactInformation = {
  __typename?: 'MyContactInformation';
  /** One line. */
  address?: Maybe<Scalars['String']['output']>;
  phoneNumbers?: Maybe<Array<UserPhoneNumber>>;
};

/** Only what is missing. */
export type MyContactInformationInput = {
  address?: InputMaybe<LocationInput>;
  phoneNumber?: InputMaybe<PhoneNumberInput>;
};

export type MyIdVerification = {
  __typename?: 'MyIdVerification';
  status?: Maybe<MyIdVerificationStatus>;
  updatedAt?: Maybe<Scalars['String']['output']>;
};

export const MyIdVerificationStatus = {
  Pending: 'Pending',
  Unverified: 'Unverified',
  Verified: 'Verified'
} as const;

export type MyIdVerificationStatus = typeof MyIdVerificationStatus[keyof typeof MyIdVerificationStatus];
export const NegotiationInitiatedBy = {
  Buyer: 'Buyer',
  Seller: 'Seller'
} as const;

export type NegotiationInitiatedBy = typeof NegotiationInitiatedBy[keyof typeof NegotiationInitiatedBy];
export type NegotiationInput = {
  channelId: Scalars['ID']['input'];
  metadata?: InputMaybe<NegotiationMetadataInput>;
  paymentType?: InputMaybe<NegotiationPaymentType>;
};

/** Minor units. */
export type NegotiationMetadataInput = {
  amount?: InputMaybe<Scalars['Int']['input']>;
  depositAmount?: InputMaybe<Scalars['Int']['input']>;
};

export const NegotiationPaymentType = {
  PayByPin: 'pay_by_pin',
  PetPayment: 'pet_payment'
} as const;

export type NegotiationPaymentType = typeof NegotiationPaymentType[keyof typeof NegotiationPaymentType];
export type NegotiationResult = {
  __typename?: 'NegotiationResult';
  success?: Maybe<Scalars['Boolean']['output']>;
};

export const NegotiationStatus = {
  Accepted: 'Accepted',
  AdminApprovalRejected: 'AdminApprovalRejected',
  AwaitingAdminApproval: 'AwaitingAdminApproval',
  AwaitingBalancePaymentConfirmation: 'AwaitingBalancePaymentConfirmation',
  AwaitingDepositPaymentConfirmation: 'AwaitingDepositPaymentConfirmation',
  AwaitingKycVerification: 'AwaitingKycVerification',
  AwaitingPaymentConfirmation: 'AwaitingPaymentConfirmation',
  BalancePaymentConfirmed: 'BalancePaymentConfirmed',
  BuyerCanceled: 'BuyerCanceled',
  Completed: 'Completed',
  DepositPaymentConfirmed: 'DepositPaymentConfirmed',
  KycVerificationFailed: 'KycVerificationFailed',
  KycVerificationPassed: 'KycVerificationPassed',
  KycVerificationStarted: 'KycVerificationStarted',
  KycVerificationSubmitted: 'KycVerificationSubmitted',
  PaymentConfirmed: 'PaymentConfirmed',
  Pending: 'Pending',
  Refunded: 'Refunded',
  Rejected: 'Rejected',
  Requested: 'Requested',
  SellerCanceled: 'SellerCanceled',
  SellerDeclined: 'SellerDeclined',
  Withdrawn: 'Withdrawn'
} as const;

export type NegotiationStatus = typeof NegotiationStatus[keyof typeof NegotiationStatus];
export const NoticeType = {
  DepositsInfo: 'DepositsInfo'
} as const;

export type NoticeType = typeof NoticeType[keyof typeof NoticeType];
export type NumberRangeInput = {
  gt?: InputMaybe<Scalars['Float']['input']>;
  gte?: InputMaybe<Scalars['Float']['input']>;
  lt?: InputMaybe<Scalars['Float']['input']>;
  lte?: InputMaybe<Scalars['Float']['input']>;
};

export type OpenDirectConversationInput = {
  userId: Scalars['ID']['input'];
};

export type OpenDirectConversationResult = {
  __typename?: 'OpenDirectConversationResult';
  /** Channel id of the chat service. */
  channelId?: Maybe<Scalars['ID']['output']>;
};

export type OpenListingConversationInput = {
  listingId: Scalars['ID']['input'];
  petId?: InputMaybe<Scalars['ID']['input']>;
  /** Leave the conversation's pets as they are when a reservation is under way. */
  skipPetContextSwitch?: InputMaybe<Scalars['Boolean']['input']>;
};

export type OpenListingConversationResult = {
  __typename?: 'OpenListingConversationResult';
  /** Channel id of the chat service. */
  channelId?: Maybe<Scalars['ID']['output']>;
  /** No message yet. */
  isChannelEmpty?: Maybe<Scalars['Boolean']['output']>;
  /** Set when a reservation of the pet is under way in this conversation. */
  petReservationStatus?: Maybe<PetReservationStatus>;
};

export type PageMetadata = {
  __typename?: 'PageMetadata';
  /** From 1. */
  page?: Maybe<Scalars['Int']['output']>;
  size?: Maybe<Scalars['Int']['output']>;
  total?: Maybe<Scalars['Int']['output']>;
  totalPages?: Maybe<Scalars['Int']['output']>;
};

export type PaginationInput = {
  /** From 1. */
  page: Scalars['Int']['input'];
  size: Scalars['Int']['input'];
};

export const ParentStatus = {
  Active: 'Active',
  Deleted: 'Deleted',
  Hidden: 'Hidden'
} as const;

export type ParentStatus = typeof ParentStatus[keyof typeof ParentStatus];
export const ParentType = {
  Father: 'Father',
  Mother: 'Mother'
} as const;

export type ParentType = typeof ParentType[keyof typeof ParentType];
export type PayByPinPayment = {
  __typename?: 'PayByPinPayment';
  id: Scalars['ID']['output'];
};

export type PayByPinPaymentIntent = {
  __typename?: 'PayByPinPaymentIntent';
  amount?: Maybe<PayByPinPaymentIntentAmount>;
  paymentItems?: Maybe<Array<PetPaymentPaymentItem>>;
  petName?: Maybe<Scalars['String']['output']>;
  publishableKey?: Maybe<Scalars['String']['output']>;
  /** Client secret for the payment sheet. */
  token?: Maybe<Scalars['String']['output']>;
};

export type PayByPinPaymentIntentAmount = {
  __typename?: 'PayByPinPaymentIntentAmount';
  balance?: Maybe<Scalars['Int']['output']>;
  /** 0 when the pet can only be paid in full. */
  deposit?: Maybe<Scalars['Int']['output']>;
  fee?: Maybe<Scalars['Int']['output']>;
  taxAmount?: Maybe<Scalars['Int']['output']>;
  total?: Maybe<Scalars['Int']['output']>;
};

export const PayByPinPayoutStatus = {
  Cancelled: 'Cancelled',
  Created: 'Created',
  Executed: 'Executed',
  Failed: 'Failed',
  Scheduled: 'Scheduled'
} as const;

export type PayByPinPayoutStatus = typeof PayByPinPayoutStatus[keyof typeof PayByPinPayoutStatus];
export const PayByPinTransactionStatus = {
  Blocked: 'Blocked',
  Cancelled: 'Cancelled',
  Created: 'Created',
  DepositPaid: 'DepositPaid',
  Paid: 'Paid',
  PendingBuyerConfirmation: 'PendingBuyerConfirmation',
  Refunded: 'Refunded',
  RehomingCompleted: 'RehomingCompleted'
} as const;

export type PayByPinTransactionStatus = typeof PayByPinTransactionStatus[keyof typeof PayByPinTransactionStatus];
export const PayByPinVerificationStatus = {
  Failed: 'failed',
  Processing: 'processing',
  Verified: 'verified'
} as const;

export type PayByPinVerificationStatus = typeof PayByPinVerificationStatus[keyof typeof PayByPinVerificationStatus];
export const PaymentChannelEnum = {
  Android: 'ANDROID',
  Ios: 'IOS',
  Web: 'WEB'
} as const;

export type PaymentChannelEnum = typeof PaymentChannelEnum[keyof typeof PaymentChannelEnum];
export const PaymentProvider = {
  Apple: 'Apple',
  GooglePlay: 'GooglePlay'
} as const;

export type PaymentProvider = typeof PaymentProvider[keyof typeof PaymentProvider];
export const PaymentTarget = {
  Deposit: 'Deposit',
  Listing: 'Listing'
} as const;

export type PaymentTarget = typeof PaymentTarget[keyof typeof PaymentTarget];
export const PerformanceMetricEnum = {
  AdTechScriptsLoaded: 'AdTechScriptsLoaded',
  AdsTargetingReady: 'AdsTargetingReady',
  ChatConversationsLoaded: 'ChatConversationsLoaded',
  ChatConversationsLoading: 'ChatConversationsLoading',
  ChatInitialization: 'ChatInitialization',
  ChatInitialized: 'ChatInitialized',
  ChatLoading: 'ChatLoading',
  ChatMessagesLoaded: 'ChatMessagesLoaded',
  ChatMessagesLoading: 'ChatMessagesLoading',
  ChatPageEnter: 'ChatPageEnter',
  ChatPageLoaded: 'ChatPageLoaded',
  CookieConsentReady: 'CookieConsentReady',
  RefreshAds: 'RefreshAds'
} as const;

export type PerformanceMetricEnum = typeof PerformanceMetricEnum[keyof typeof PerformanceMetricEnum];
export type Pet = {
  __typename?: 'Pet';
  /** Minor units, unlike `price`. */
  depositAmount?: Maybe<Scalars['Int']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /** Option key such as "pets.dogs.sex.female". */
  gender?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  media?: Maybe<PetMedia>;
  /** "DefaultPet" marks a placeholder that is never shown. */
  name?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Price>;
  readyToLeave?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  status?: Maybe<PetStatus>;
};

export type PetContextAdminMessageInput = {
  channelId: Scalars['ID']['input'];
  petId: Scalars['ID']['input'];
};

export type PetFavoriteInput = {
  petId: Scalars['ID']['input'];
};

export type PetFiltersInput = {
  petStatus?: InputMaybe<Array<PetStatus>>;
};

export type PetInsurance = {
  __typename?: 'PetInsurance';
  coverEndDate?: Maybe<Scalars['String']['output']>;
  coverStartDate?: Maybe<Scalars['String']['output']>;
  policyNumber?: Maybe<Scalars['String']['output']>;
  /** Name of the insurer. */
  provider?: Maybe<Scalars['String']['output']>;
};

export type PetInsuranceActivation = {
  __typename?: 'PetInsuranceActivation';
  activated?: Maybe<Scalars['Boolean']['output']>;
  petInsurance?: Maybe<PetInsurance>;
  pets?: Maybe<Array<PetInsurancePetActivation>>;
  /** Why nothing was activated: text key below "petInsurance", such as "InsurancePastTime". */
  warning?: Maybe<Scalars['String']['output']>;
};

export type PetInsuranceOwnerInput = {
  address: Scalars['String']['input'];
  forename: Scalars['String']['input'];
  honorific: Scalars['String']['input'];
  phoneNumber: Scalars['String']['input'];
  postcode: Scalars['String']['input'];
  surname: Scalars['String']['input'];
};

export type PetInsurancePetActivation = {
  __typename?: 'PetInsurancePetActivation';
  activated?: Maybe<Scalars['Boolean']['output']>;
  petInsurance?: Maybe<PetInsurance>;
};

export type PetInsurancePetInput = {
  /** "Female" or "Male". */
  gender: Scalars['String']['input'];
  name: Scalars['String']['input'];
};

/** One pet of a litter listing, identified by `petId`. `id` and `slug` are the litter listing's, shared by its pets. */
export type PetListing = {
  __typename?: 'PetListing';
  /** Entries may be empty. */
  attributes: Array<Maybe<ListingAttribute>>;
  /** Dotted key such as "pets.dogs". */
  category?: Maybe<Scalars['String']['output']>;
  created_at: Scalars['String']['output'];
  /** Shortened text: `boostedLength` characters for a boosted listing, `length` for any other. */
  displayDescription?: Maybe<Scalars['String']['output']>;
  favoritesCount: Scalars['Int']['output'];
  generalInformation?: Maybe<ListingGeneralInformation>;
  id: Scalars['ID']['output'];
  /** The first `length` images; all without it. */
  images?: Maybe<Array<Image>>;
  imagesCount?: Maybe<Scalars['Int']['output']>;
  /** False keeps its videos from playing by themselves in search results. */
  isAutoplayedVideoOnSearch?: Maybe<Scalars['Boolean']['output']>;
  isBoosted?: Maybe<Scalars['Boolean']['output']>;
  /** For the signed-in user. */
  isFavorite?: Maybe<Scalars['Boolean']['output']>;
  isUserIdentityVerified?: Maybe<Scalars['Boolean']['output']>;
  /** Advert number shown to users. */
  listingNumber?: Maybe<Scalars['Int']['output']>;
  listingPackage?: Maybe<ListingPackage>;
  locationV3?: Maybe<ListingLocationV3>;
  /** For pets the breed. */
  mainAttribute?: Maybe<ListingAttribute>;
  motherImage?: Maybe<Image>;
  petId: Scalars['ID']['output'];
  petSlug?: Maybe<Scalars['String']['output']>;
  petStatus?: Maybe<PetStatus>;
  profileImage?: Maybe<Image>;
  publishedAt?: Maybe<Scalars['String']['output']>;
  refreshedAt?: Maybe<Scalars['String']['output']>;
  /** Null when the search has no place. */
  searchLocationDistance?: Maybe<SearchLocationDistance>;
  slug?: Maybe<Scalars['String']['output']>;
  status?: Maybe<ListingStatus>;
  user?: Maybe<User>;
  videos?: Maybe<Array<ListingVideo>>;
  videosCount?: Maybe<Scalars['Int']['output']>;
  viewsCount: Scalars['Int']['output'];
};


/** One pet of a litter listing, identified by `petId`. `id` and `slug` are the litter listing's, shared by its pets. */
export type PetListingDisplayDescriptionArgs = {
  boostedLength?: InputMaybe<Scalars['Int']['input']>;
  length?: InputMaybe<Scalars['Int']['input']>;
};


/** One pet of a litter listing, identified by `petId`. `id` and `slug` are the litter listing's, shared by its pets. */
export type PetListingImagesArgs = {
  length?: InputMaybe<Scalars['Int']['input']>;
};

export type PetListingsFiltersInput = {
  petStatus?: InputMaybe<Array<PetStatus>>;
  status?: InputMaybe<Array<ListingStatus>>;
  userId?: InputMaybe<Scalars['ID']['input']>;
};

export type PetMedia = {
  __typename?: 'PetMedia';
  images?: Maybe<Array<PetMediaImage>>;
};

export type PetMediaImage = {
  __typename?: 'PetMediaImage';
  url?: Maybe<Scalars['String']['output']>;
};

/** A breeder's mother or father animal. */
export type PetParent = {
  __typename?: 'PetParent';
  breedCategoryAttributeId?: Maybe<Scalars['ID']['output']>;
  breedKey?: Maybe<Scalars['String']['output']>;
  categoryId?: Maybe<Scalars['ID']['output']>;
  /** "pets.dogs" or "pets.cats". */
  categoryKey?: Maybe<Scalars['String']['output']>;
  createdAt?: Maybe<Scalars['String']['output']>;
  /** Midnight UTC of the birthday. */
  dateOfBirth?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /** In the site's height unit. */
  height?: Maybe<Scalars['Float']['output']>;
  id: Scalars['ID']['output'];
  media?: Maybe<Array<Image>>;
  name?: Maybe<Scalars['String']['output']>;
  parentType?: Maybe<ParentType>;
  status?: Maybe<ParentStatus>;
  updatedAt?: Maybe<Scalars['String']['output']>;
  userId?: Maybe<Scalars['String']['output']>;
  /** In the site's weight unit. */
  weight?: Maybe<Scalars['Float']['output']>;
};

export type PetParentResult = {
  __typename?: 'PetParentResult';
  petParent?: Maybe<PetParent>;
};

export const PetParentSortField = {
  BreedKey: 'breedKey',
  CategoryKey: 'categoryKey',
  CreatedAt: 'createdAt',
  Name: 'name',
  ParentType: 'parentType',
  Status: 'status',
  UpdatedAt: 'updatedAt'
} as const;

export type PetParentSortField = typeof PetParentSortField[keyof typeof PetParentSortField];
export type PetParentsFiltersInput = {
  status?: InputMaybe<ParentStatus>;
};

export type PetPayment = {
  __typename?: 'PetPayment';
  balanceAmount?: Maybe<Scalars['Int']['output']>;
  /** Channel id of the chat service. */
  chatConversationId?: Maybe<Scalars['ID']['output']>;
  depositAmount?: Maybe<Scalars['Int']['output']>;
  feeAmount?: Maybe<Scalars['Int']['output']>;
  feeIncludingVatAmount?: Maybe<Scalars['Int']['output']>;
  listingId?: Maybe<Scalars['ID']['output']>;
  numberOfPets?: Maybe<Scalars['Int']['output']>;
  state?: Maybe<PetPaymentStatus>;
};

export type PetPaymentActivatePetInsuranceInput = {
  owner: PetInsuranceOwnerInput;
  petPaymentId: Scalars['UUID']['input'];
  pets: Array<PetInsurancePetInput>;
};

/** The whole pet payment. */
export type PetPaymentAmount = {
  __typename?: 'PetPaymentAmount';
  balance?: Maybe<Scalars['Int']['output']>;
  deposit?: Maybe<Scalars['Int']['output']>;
  fee?: Maybe<Scalars['Int']['output']>;
  total?: Maybe<Scalars['Int']['output']>;
};

export const PetPaymentIntentType = {
  Balance: 'BALANCE',
  Deposit: 'DEPOSIT',
  FullPayment: 'FULL_PAYMENT'
} as const;

export type PetPaymentIntentType = typeof PetPaymentIntentType[keyof typeof PetPaymentIntentType];
export type PetPaymentIntentV2 = {
  __typename?: 'PetPaymentIntentV2';
  /** What this intent pays. */
  paymentIntentType?: Maybe<PetPaymentIntentType>;
  paymentItems?: Maybe<Array<PetPaymentPaymentItem>>;
  petPaymentAmount?: Maybe<PetPaymentAmount>;
  /** Client secret for the payment sheet. */
  token?: Maybe<Scalars['String']['output']>;
  /** Paid now. */
  totalPaymentAmount?: Maybe<Scalars['Int']['output']>;
};

export const PetPaymentKycStatus = {
  AdminApproved: 'AdminApproved',
  AdminRejected: 'AdminRejected',
  Failed: 'Failed',
  PendingAdminReview: 'PendingAdminReview',
  Rejected: 'Rejected',
  Started: 'Started',
  Submitted: 'Submitted',
  Unverified: 'Unverified',
  Verified: 'Verified'
} as const;

export type PetPaymentKycStatus = typeof PetPaymentKycStatus[keyof typeof PetPaymentKycStatus];
export type PetPaymentParticipant = {
  __typename?: 'PetPaymentParticipant';
  /** Account id at the payment provider. */
  externalId?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  kycStatus?: Maybe<PetPaymentKycStatus>;
  userId?: Maybe<Scalars['ID']['output']>;
};

export type PetPaymentPaymentItem = {
  __typename?: 'PetPaymentPaymentItem';
  /** 0 is shown as free. */
  amount?: Maybe<Scalars['Int']['output']>;
  /** Text key of the group's heading. */
  group?: Maybe<Scalars['String']['output']>;
  /** Text key. */
  name?: Maybe<Scalars['String']['output']>;
  /** Null for the main items; Other: shown apart, below the total. */
  type?: Maybe<PetPaymentPaymentItemType>;
};

export const PetPaymentPaymentItemType = {
  Other: 'Other'
} as const;

export type PetPaymentPaymentItemType = typeof PetPaymentPaymentItemType[keyof typeof PetPaymentPaymentItemType];
export const PetPaymentPaymentType = {
  DepositFirst: 'DEPOSIT_FIRST',
  FullPayment: 'FULL_PAYMENT'
} as const;

export type PetPaymentPaymentType = typeof PetPaymentPaymentType[keyof typeof PetPaymentPaymentType];
export const PetPaymentPetInsuranceProvider = {
  Agria: 'Agria',
  KennelClub: 'KennelClub'
} as const;

export type PetPaymentPetInsuranceProvider = typeof PetPaymentPetInsuranceProvider[keyof typeof PetPaymentPetInsuranceProvider];
export type PetPaymentSellerOnboarding = {
  __typename?: 'PetPaymentSellerOnboarding';
  /** One-time https address; a secret. */
  onboardingUrl?: Maybe<Scalars['String']['output']>;
};

export const PetPaymentStatus = {
  BalanceOnlyPaymentCompleted: 'BalanceOnlyPaymentCompleted',
  BalancePayoutCompleted: 'BalancePayoutCompleted',
  BalancePayoutFailure: 'BalancePayoutFailure',
  BalancePayoutRequested: 'BalancePayoutRequested',
  Blocked: 'Blocked',
  BuyerCanceled: 'BuyerCanceled',
  Cancelled: 'Cancelled',
  Chargeback: 'Chargeback',
  Completed: 'Completed',
  Created: 'Created',
  DepositFirstBalancePaymentCompleted: 'DepositFirstBalancePaymentCompleted',
  DepositFirstBalancePaymentPending: 'DepositFirstBalancePaymentPending',
  DepositFirstDepositPayoutCompleted: 'DepositFirstDepositPayoutCompleted',
  DepositFirstDepositPayoutFailure: 'DepositFirstDepositPayoutFailure',
  DepositFirstDepositPayoutRequested: 'DepositFirstDepositPayoutRequested',
  DepositFirstPaymentCompleted: 'DepositFirstPaymentCompleted',
  DepositPayoutCompleted: 'DepositPayoutCompleted',
  DepositPayoutFailure: 'DepositPayoutFailure',
  DepositPayoutRequested: 'DepositPayoutRequested',
  FullPaymentCompleted: 'FullPaymentCompleted',
  FullPaymentDepositPayoutCompleted: 'FullPaymentDepositPayoutCompleted',
  FullPaymentDepositPayoutFailure: 'FullPaymentDepositPayoutFailure',
  FullPaymentDepositPayoutRequested: 'FullPaymentDepositPayoutRequested',
  GuaranteeRefunded: 'GuaranteeRefunded',
  PaymentCompleted: 'PaymentCompleted',
  PaymentError: 'PaymentError',
  PaymentPending: 'PaymentPending',
  PaymentRevoked: 'PaymentRevoked',
  PendingBuyerConfirmation: 'PendingBuyerConfirmation',
  RefundFailed: 'RefundFailed',
  Refunded: 'Refunded',
  SellerCanceled: 'SellerCanceled'
} as const;

export type PetPaymentStatus = typeof PetPaymentStatus[keyof typeof PetPaymentStatus];
export const PetReservationStatus = {
  Accepted: 'Accepted',
  PaymentConfirmed: 'PaymentConfirmed',
  Requested: 'Requested'
} as const;

export type PetReservationStatus = typeof PetReservationStatus[keyof typeof PetReservationStatus];
export const PetStatus = {
  Available: 'Available',
  Deleted: 'Deleted',
  Rehomed: 'Rehomed',
  Reserved: 'Reserved'
} as const;

export type PetStatus = typeof PetStatus[keyof typeof PetStatus];
export type PhoneNumberInput = {
  /** With the plus sign. */
  countryCode: Scalars['String']['input'];
  extension?: InputMaybe<Scalars['String']['input']>;
  number: Scalars['String']['input'];
  preferredContactMethod?: InputMaybe<PreferredContactMethod>;
};

export const PhoneNumberType = {
  Primary: 'PRIMARY',
  Secondary: 'SECONDARY'
} as const;

export type PhoneNumberType = typeof PhoneNumberType[keyof typeof PhoneNumberType];
export const PreferredContactMethod = {
  Call: 'Call',
  Text: 'Text',
  TextAndCall: 'TextAndCall'
} as const;

export type PreferredContactMethod = typeof PreferredContactMethod[keyof typeof PreferredContactMethod];
export type Price = {
  __typename?: 'Price';
  /** Whole currency units. */
  amount?: Maybe<Scalars['Float']['output']>;
  /** ISO 4217 code. */
  currency?: Maybe<Scalars['String']['output']>;
};

export type Query = {
  __typename?: 'Query';
  /** Previous application of the signed-in buyer, whatever listing it was for; null without one. */
  buyerApplication?: Maybe<BuyerApplication>;
  findNearestSearchLocationV3?: Maybe<SearchLocationV3>;
  /** Null for an unknown place. */
  findSearchLocationV3?: Maybe<SearchLocationV3>;
  /** Token of the signed-in user for the chat and video service. */
  getAccessToken?: Maybe<StreamChatAccessToken>;
  getListing?: Maybe<Listing>;
  /** Classic (litter) listing. */
  getListingBySlug?: Maybe<Listing>;
  /** Regions that the results of a search around a town fall into. */
  getListingLocationOptions?: Maybe<Array<SearchLocationOption>>;
  /** All pets of a litter listing, whatever their status. */
  getListingPetsBySlug?: Maybe<ListingPets>;
  getListings?: Maybe<GetListingsResult>;
  getListingsForSearch?: Maybe<GetListingsForSearchResult>;
  /** Null without a site subscription. */
  getMembership?: Maybe<Membership>;
  getMyBreederDirectory?: Maybe<BreederDirectory>;
  getMyContactInformation?: Maybe<MyContactInformation>;
  getMyFavoriteListings?: Maybe<GetListingsResult>;
  getMyFavoritePetListings?: Maybe<GetPetListingsResult>;
  /** Null when the user never started a check. */
  getMyIdVerification?: Maybe<MyIdVerification>;
  /** The same user as `me`. */
  getMyInformation?: Maybe<User>;
  /** Without deleted ones. */
  getMyPetParents?: Maybe<Array<PetParent>>;
  getMySavedSearches?: Maybe<GetUserListingSavedSearchesResult>;
  /** By the slug of the pet. */
  getPetListingBySlug?: Maybe<PetListing>;
  getPetListingLocationOptions?: Maybe<Array<SearchLocationOption>>;
  getPetListings?: Maybe<GetPetListingsResult>;
  getPetListingsForSearch?: Maybe<GetPetListingsForSearchResult>;
  /** Active ones, unless `filters` ask for others. */
  getPetParentsForUser?: Maybe<GetPetParentsForUserResult>;
  getPetPayment?: Maybe<PetPayment>;
  /** Seller account of the signed-in user with the payment provider; null without one. */
  getPetPaymentParticipant?: Maybe<PetPaymentParticipant>;
  /** In the order in which they are offered. */
  getReportReason?: Maybe<Array<ListingReportReason>>;
  getReviewsWithImages?: Maybe<GetReviewsWithImagesResult>;
  getSearchLocationV3Autocomplete?: Maybe<Array<SearchLocationV3>>;
  getSimilarListings?: Maybe<Array<Listing>>;
  /** Public profile. */
  getUser?: Maybe<User>;
  /** Payout accounts of the signed-in user; the first one is in use. */
  getUserBankAccountDetails?: Maybe<Array<UserBankAccountDetails>>;
  /**
   * Reveals the phone numbers of the seller `id`; every call counts. Refused with "user.contactAttemptLimit" until a
   * phone number has been verified, with "user.phoneNumberRevealLimitReached" (daily limit) and with
   * "user.phoneNumberMonthlyRevealLimitReached".
   */
  getUserBreederContactDetails?: Maybe<UserBreederContactDetails>;
  /** Photos and videos of the signed-in user's profile. */
  getUserBreederMedia?: Maybe<UserBreederMedia>;
  getUserKYCStatus?: Maybe<UserKycStatus>;
  /** In the order in which they are offered. */
  getUserReportReason?: Maybe<Array<UserReportReason>>;
  /** Premium buyer membership: early messages to sellers. */
  hasBuyerVasMembership?: Maybe<Scalars['Boolean']['output']>;
  isBreedEligibleForInsurance?: Maybe<BenefitEligibility>;
  /** Whether this pet of this seller (`userId`) can be reserved with a PIN. */
  isEligibleForPayByPin?: Maybe<Scalars['Boolean']['output']>;
  /** Whether the free pet insurance can be activated for a paid and collected pet. */
  isEligibleForPetPaymentBenefit?: Maybe<BenefitEligibility>;
  /** User of the access token; null when signed out. */
  me?: Maybe<User>;
};


export type QueryBuyerApplicationArgs = {
  input?: InputMaybe<BuyerApplicationInput>;
};


export type QueryFindNearestSearchLocationV3Args = {
  input: RequiredCoordinatesInput;
};


export type QueryFindSearchLocationV3Args = {
  input: FindSearchLocationV3Input;
};


export type QueryGetAccessTokenArgs = {
  input: GetAccessTokenInput;
};


export type QueryGetListingArgs = {
  id: Scalars['String']['input'];
};


export type QueryGetListingBySlugArgs = {
  slug: Scalars['String']['input'];
};


export type QueryGetListingLocationOptionsArgs = {
  input: GetListingLocationOptionsInput;
};


export type QueryGetListingPetsBySlugArgs = {
  slug: Scalars['String']['input'];
};


export type QueryGetListingsArgs = {
  input: GetListingsInput;
};


export type QueryGetListingsForSearchArgs = {
  input: GetListingsForSearchInput;
};


export type QueryGetMyFavoriteListingsArgs = {
  input: GetListingsInput;
};


export type QueryGetMyFavoritePetListingsArgs = {
  input: GetMyFavoritePetListingsInput;
};


export type QueryGetMySavedSearchesArgs = {
  input: GetUserListingSavedSearchesInput;
};


export type QueryGetPetListingBySlugArgs = {
  slug: Scalars['String']['input'];
};


export type QueryGetPetListingLocationOptionsArgs = {
  input: GetPetListingLocationOptionsInput;
};


export type QueryGetPetListingsArgs = {
  input: GetPetListingsInput;
};


export type QueryGetPetListingsForSearchArgs = {
  input: GetListingsForSearchInput;
};


export type QueryGetPetParentsForUserArgs = {
  input: GetPetParentsForUserInput;
};


export type QueryGetPetPaymentArgs = {
  petPaymentId: Scalars['UUID']['input'];
};


export type QueryGetReviewsWithImagesArgs = {
  input: GetReviewsWithImagesInput;
};


export type QueryGetSearchLocationV3AutocompleteArgs = {
  input: FindLocationInput;
};


export type QueryGetSimilarListingsArgs = {
  input: GetSimilarListingsInput;
};


export type QueryGetUserArgs = {
  id: Scalars['String']['input'];
};


export type QueryGetUserBreederContactDetailsArgs = {
  id: Scalars['ID']['input'];
  listingId?: InputMaybe<Scalars['ID']['input']>;
  petId?: InputMaybe<Scalars['ID']['input']>;
};


export type QueryGetUserKycStatusArgs = {
  input: GetUserKycStatusInput;
};


export type QueryGetUserReportReasonArgs = {
  context?: InputMaybe<UserReportReasonScope>;
};


export type QueryHasBuyerVasMembershipArgs = {
  input: HasBuyerVasMembershipInput;
};


export type QueryIsBreedEligibleForInsuranceArgs = {
  input: IsBreedEligibleForInsuranceInput;
};


export type QueryIsEligibleForPayByPinArgs = {
  petId?: InputMaybe<Scalars['ID']['input']>;
  petSlug?: InputMaybe<Scalars['String']['input']>;
  userId: Scalars['ID']['input'];
};


export type QueryIsEligibleForPetPaymentBenefitArgs = {
  petPaymentId: Scalars['UUID']['input'];
};

export const RateLimitStrategy = {
  CountEveryRequestPerApiAndUser: 'CountEveryRequestPerApiAndUser',
  CountEveryRequestPerIp: 'CountEveryRequestPerIP',
  CountFailedRequestsPerIp: 'CountFailedRequestsPerIP'
} as const;

export type RateLimitStrategy = typeof RateLimitStrategy[keyof typeof RateLimitStrategy];
export type RedirectToken = {
  __typename?: 'RedirectToken';
  token?: Maybe<Scalars['String']['output']>;
};

/** Needs `password`, or `socialAccessToken` with `socialType`. */
export type RegisterUserInput = {
  charityId?: InputMaybe<Scalars['String']['input']>;
  /** Required for rescues, like `charityId`. */
  charityName?: InputMaybe<Scalars['String']['input']>;
  companyId?: InputMaybe<Scalars['String']['input']>;
  /** Required for companies, like `companyId`. */
  companyName?: InputMaybe<Scalars['String']['input']>;
  /** Required unless `socialType` is Gmail, GoogleOneTap or Apple. */
  email?: InputMaybe<Scalars['String']['input']>;
  firstName: Scalars['String']['input'];
  lastName: Scalars['String']['input'];
  password?: InputMaybe<Scalars['String']['input']>;
  /** Breeders. */
  profileName?: InputMaybe<Scalars['String']['input']>;
  receiveNewsletter: Scalars['Boolean']['input'];
  /** Relative path. */
  redirectUrl?: InputMaybe<Scalars['String']['input']>;
  /** Device fingerprint, Base64. */
  seonSession?: InputMaybe<Scalars['String']['input']>;
  socialAccessToken?: InputMaybe<Scalars['String']['input']>;
  socialType?: InputMaybe<UserSocialTypeEnum>;
  type: UserTypeEnum;
  userIntent?: InputMaybe<UserIntentTypeEnum>;
  /** Consent to marketing e-mails from partners. */
  zizaRevoPromotions?: InputMaybe<Scalars['Boolean']['input']>;
};

export type RegisterUserResult = {
  __typename?: 'RegisterUserResult';
  accessToken?: Maybe<Token>;
  email?: Maybe<Scalars['String']['output']>;
  refreshToken?: Maybe<Token>;
};

/** Needs `registrationToken`, or `socialAccessToken` with `socialType`. */
export type RegisterUserWithTokenAndSocialInput = {
  charityId?: InputMaybe<Scalars['String']['input']>;
  /** Required for rescues, like `charityId`. */
  charityName?: InputMaybe<Scalars['String']['input']>;
  companyId?: InputMaybe<Scalars['String']['input']>;
  /** Required for companies, like `companyId`. */
  companyName?: InputMaybe<Scalars['String']['input']>;
  firstName: Scalars['String']['input'];
  lastName: Scalars['String']['input'];
  /** Breeders. */
  profileName?: InputMaybe<Scalars['String']['input']>;
  receiveNewsletter: Scalars['Boolean']['input'];
  /** Relative path. */
  redirectUrl?: InputMaybe<Scalars['String']['input']>;
  registrationToken?: InputMaybe<Scalars['String']['input']>;
  /** Device fingerprint, Base64. */
  seonSession?: InputMaybe<Scalars['String']['input']>;
  socialAccessToken?: InputMaybe<Scalars['String']['input']>;
  socialType?: InputMaybe<UserSocialTypeEnum>;
  type: UserTypeEnum;
  userIntent?: InputMaybe<UserIntentTypeEnum>;
  /** Consent to marketing e-mails from partners. */
  zizaRevoPromotions?: InputMaybe<Scalars['Boolean']['input']>;
};

export type ReportListingInput = {
  /** At most 3000 characters. */
  details: Scalars['String']['input'];
  email: Scalars['String']['input'];
  firstName: Scalars['String']['input'];
  listingId: Scalars['ID']['input'];
  reason: ReportReasonEnum;
};

export const ReportReasonEnum = {
  AgainstAdPostingRules: 'AgainstAdPostingRules',
  IncorrectMisleadingPetDescription: 'IncorrectMisleadingPetDescription',
  IssueWithAdvertiser: 'IssueWithAdvertiser',
  LicenseRequired: 'LicenseRequired',
  Other: 'Other',
  SpamFakeAlert: 'SpamFakeAlert',
  WelfareConcernUnwellPets: 'WelfareConcernUnwellPets'
} as const;

export type ReportReasonEnum = typeof ReportReasonEnum[keyof typeof ReportReasonEnum];
export type ReportUserInput = {
  context: UserReportReasonScope;
  /** Channel id; required with the context Chat. */
  conversationId?: InputMaybe<Scalars['ID']['input']>;
  /** Required (5 to 3000 characters) with OtherReason. */
  details?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  reason: UserReportReasonEnum;
  userId: Scalars['ID']['input'];
};

export type RequiredCoordinatesInput = {
  latitude: Scalars['Float']['input'];
  longitude: Scalars['Float']['input'];
};

export type Resend2FaInput = {
  twoFAVerificationToken: Scalars['String']['input'];
};

export type Resend2FaResult = {
  __typename?: 'Resend2FAResult';
  isSent?: Maybe<Scalars['Boolean']['output']>;
};

export type ReviewWithImage = {
  __typename?: 'ReviewWithImage';
  created_at?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  image?: Maybe<Image>;
  petName?: Maybe<Scalars['String']['output']>;
  /** 1 to 5. */
  rating?: Maybe<Scalars['Float']['output']>;
  review?: Maybe<Scalars['String']['output']>;
  reviewer?: Maybe<User>;
};

export type SaveBreederDirectoryInput = {
  /** Breed option keys. */
  breeds?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type SaveListingSavedSearchInput = {
  filters?: InputMaybe<ListingSavedSearchFiltersInput>;
  /** At most 100 characters. */
  name: Scalars['String']['input'];
  petFilters?: InputMaybe<PetFiltersInput>;
};

export type SearchAggregation = {
  __typename?: 'SearchAggregation';
  count?: Maybe<Scalars['Int']['output']>;
  key?: Maybe<Scalars['String']['output']>;
};

export type SearchExperiment = {
  __typename?: 'SearchExperiment';
  name?: Maybe<Scalars['String']['output']>;
  variant?: Maybe<Scalars['String']['output']>;
};

/** Both units are filled. */
export type SearchLocationDistance = {
  __typename?: 'SearchLocationDistance';
  kilometers?: Maybe<Scalars['Float']['output']>;
  miles?: Maybe<Scalars['Float']['output']>;
};

export type SearchLocationOption = {
  __typename?: 'SearchLocationOption';
  adminRegion1?: Maybe<Scalars['String']['output']>;
  adminRegion2?: Maybe<Array<SearchLocationOptionRegion>>;
  /** Matching listings. */
  count?: Maybe<Scalars['Int']['output']>;
};

export type SearchLocationOptionRegion = {
  __typename?: 'SearchLocationOptionRegion';
  count?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<Scalars['String']['output']>;
};

export const SearchLocationType = {
  ConstitutionalGroup: 'ConstitutionalGroup',
  Country: 'Country',
  County: 'County',
  Locality: 'Locality',
  Municipality: 'Municipality',
  Postcode: 'Postcode',
  Region: 'Region',
  Town: 'Town'
} as const;

export type SearchLocationType = typeof SearchLocationType[keyof typeof SearchLocationType];
export type SearchLocationV3 = {
  __typename?: 'SearchLocationV3';
  adminRegion1?: Maybe<Scalars['String']['output']>;
  adminRegion2?: Maybe<Scalars['String']['output']>;
  coordinates?: Maybe<Coordinates>;
  country?: Maybe<Scalars['String']['output']>;
  indexed?: Maybe<Scalars['Boolean']['output']>;
  postalTown?: Maybe<Scalars['String']['output']>;
  type?: Maybe<SearchLocationV3Type>;
  /** Identifies the place; begins and ends with "/". */
  urlTree?: Maybe<Scalars['String']['output']>;
};

/** An empty list, or one that names all its second-level regions, leaves out the whole first-level region. */
export type SearchLocationV3ExcludeInput = {
  adminRegion1?: InputMaybe<Scalars['String']['input']>;
  adminRegion2?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type SearchLocationV3FilterInput = {
  /** Regions left out of the search. */
  exclude?: InputMaybe<Array<SearchLocationV3ExcludeInput>>;
  /** Kilometres. */
  radius?: InputMaybe<Scalars['Float']['input']>;
  urlTree?: InputMaybe<Scalars['String']['input']>;
};

export const SearchLocationV3Status = {
  Unverified: 'Unverified',
  Verified: 'Verified'
} as const;

export type SearchLocationV3Status = typeof SearchLocationV3Status[keyof typeof SearchLocationV3Status];
export const SearchLocationV3Type = {
  AdminRegion1: 'AdminRegion1',
  AdminRegion2: 'AdminRegion2',
  Country: 'Country',
  PostalTown: 'PostalTown'
} as const;

export type SearchLocationV3Type = typeof SearchLocationV3Type[keyof typeof SearchLocationV3Type];
export const SellerReviewSortField = {
  CreatedAt: 'created_at',
  Rating: 'rating',
  Relevance: 'relevance'
} as const;

export type SellerReviewSortField = typeof SellerReviewSortField[keyof typeof SellerReviewSortField];
export type SellerReviewSortInput = {
  field: SellerReviewSortField;
  order: SortingOrder;
};

export type SendAnalyticsInput = {
  /** "LISTING_VIEWED", "CHAT_LISTING" or "CHAT_DIRECT". */
  event: Scalars['String']['input'];
  /** Parameters as JSON text. */
  meta: Scalars['String']['input'];
};

export type SendOtpCodeInput = {
  phoneNumber: PhoneNumberInput;
};

/** File ids. */
export type SetUserBreederMediaInput = {
  images: Array<Scalars['ID']['input']>;
  videos: Array<Scalars['ID']['input']>;
};

export const Sex = {
  Female: 'FEMALE',
  Male: 'MALE'
} as const;

export type Sex = typeof Sex[keyof typeof Sex];
export type SortingInput = {
  /**
   * Listings: "refreshedAt", "created_at", "price_value", "searchLocation", "relevance"; pets also "petId";
   * saved searches: "created_at".
   */
  field: Scalars['String']['input'];
  order: SortingOrder;
};

export const SortingOrder = {
  Asc: 'asc',
  Desc: 'desc'
} as const;

export type SortingOrder = typeof SortingOrder[keyof typeof SortingOrder];
export type StartVerificationResult = {
  __typename?: 'StartVerificationResult';
  /** One-time token for the verification SDK. */
  token?: Maybe<Scalars['String']['output']>;
};

export const StatisticsMetrics = {
  ListingChatContact: 'ListingChatContact',
  ListingPhoneContact: 'ListingPhoneContact',
  ListingSave: 'ListingSave',
  ListingView: 'ListingView',
  PetChatContact: 'PetChatContact',
  PetListingView: 'PetListingView',
  PetPhoneContact: 'PetPhoneContact'
} as const;

export type StatisticsMetrics = typeof StatisticsMetrics[keyof typeof StatisticsMetrics];
export type StreamChatAccessToken = {
  __typename?: 'StreamChatAccessToken';
  accessToken?: Maybe<Scalars['String']['output']>;
};

export const StripeIdentityStatus = {
  Rejected: 'Rejected',
  Verified: 'Verified'
} as const;

export type StripeIdentityStatus = typeof StripeIdentityStatus[keyof typeof StripeIdentityStatus];
export type SubmitBuyerApplicationInput = {
  listingId: Scalars['ID']['input'];
  userQuestionnaire: Array<BuyerApplicationQuestionAndAnswerInput>;
};

export const SubscriptionInterval = {
  Monthly: 'MONTHLY',
  Yearly: 'YEARLY'
} as const;

export type SubscriptionInterval = typeof SubscriptionInterval[keyof typeof SubscriptionInterval];
export const SubscriptionType = {
  Breeder: 'Breeder',
  CompanyL: 'CompanyL',
  CompanyM: 'CompanyM',
  CompanyS: 'CompanyS',
  FeaturedBreeder: 'FeaturedBreeder',
  Individual: 'Individual',
  RescueCenter: 'RescueCenter'
} as const;

export type SubscriptionType = typeof SubscriptionType[keyof typeof SubscriptionType];
export type Token = {
  __typename?: 'Token';
  expireAt?: Maybe<Scalars['String']['output']>;
  /**
   * An access token is a JSON Web Token whose payload holds `id`, `email`, `type` (a `UserTypeEnum`),
   * `pin` (the seller's payment PIN), `verifications` {`phoneNumber`} and `exp`.
   */
  token?: Maybe<Scalars['String']['output']>;
};

export const TwoFactorAuthType = {
  Email: 'EMAIL',
  Off: 'OFF',
  Sms: 'SMS'
} as const;

export type TwoFactorAuthType = typeof TwoFactorAuthType[keyof typeof TwoFactorAuthType];
export type Update2FaSettingInput = {
  setting: TwoFactorAuthType;
};

export type Update2FaSettingResult = {
  __typename?: 'Update2FASettingResult';
  stored?: Maybe<Scalars['Boolean']['output']>;
  twoFactorAuthSetting?: Maybe<TwoFactorAuthType>;
};

export type UpdateChannelPetContextInput = {
  channelId: Scalars['ID']['input'];
  petIds: Array<Scalars['ID']['input']>;
};

export type UpdateChannelPetContextResult = {
  __typename?: 'UpdateChannelPetContextResult';
  channelId?: Maybe<Scalars['ID']['output']>;
  petIds?: Maybe<Array<Scalars['ID']['output']>>;
};

export type UpdateListingSavedSearchInput = {
  id: Scalars['ID']['input'];
  notify?: InputMaybe<Scalars['Boolean']['input']>;
};

export type UpdatePetParentInput = {
  /** Breed option key. */
  breed?: InputMaybe<Scalars['String']['input']>;
  /** Midnight UTC of the birthday. */
  dateOfBirth?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  height?: InputMaybe<Scalars['Float']['input']>;
  /** File ids of uploaded photos, or ids of the photos kept. */
  mediaIds?: InputMaybe<Array<Scalars['ID']['input']>>;
  name?: InputMaybe<Scalars['String']['input']>;
};

export type UpdatePetParentStatusInput = {
  status: ParentStatus;
};

export type UpdatePhoneNumberInput = {
  phoneNumber: PhoneNumberInput;
};

export type UpdateUserInput = {
  /** 100 to 3500 characters. */
  about?: InputMaybe<Scalars['String']['input']>;
  contactDetails?: InputMaybe<ContactDetailsInput>;
  generalInformations?: InputMaybe<GeneralInformationsInput>;
  /** File id of an uploaded picture. */
  profileImageId?: InputMaybe<Scalars['ID']['input']>;
};

export type UpdateUserResult = {
  __typename?: 'UpdateUserResult';
  /** The new address must be confirmed through an e-mailed link. */
  emailChanged?: Maybe<Scalars['Boolean']['output']>;
  user?: Maybe<User>;
};

export type UpdateVerificationStateByUserInput = {
  event: ClientVerificationEvents;
};

export type UploadForm = {
  __typename?: 'UploadForm';
  form?: Maybe<UploadFormTarget>;
  mediaId?: Maybe<Scalars['ID']['output']>;
};

/** Post a multipart form to `url`: all `fields` first, in their order, then the file as "file". */
export type UploadFormTarget = {
  __typename?: 'UploadFormTarget';
  /** Record of texts. */
  fields?: Maybe<Scalars['JSON']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

export const UploadType = {
  BreederKcLicense: 'BREEDER_KC_LICENSE',
  BreederLicense: 'BREEDER_LICENSE',
  BreederMedia: 'BREEDER_MEDIA',
  ChatMedia: 'CHAT_MEDIA',
  ListingMedia: 'LISTING_MEDIA',
  ProfilePicture: 'PROFILE_PICTURE'
} as const;

export type UploadType = typeof UploadType[keyof typeof UploadType];
/** Fields described as own account are null on the records of other users. */
export type User = {
  __typename?: 'User';
  about?: Maybe<Scalars['String']['output']>;
  /** Own account. */
  accountCategories?: Maybe<UserAccountCategories>;
  activeListingsCount?: Maybe<Scalars['Int']['output']>;
  activePetsCount?: Maybe<Scalars['Int']['output']>;
  /** Seconds. */
  averageResponseTime?: Maybe<Scalars['Int']['output']>;
  breederDirectory?: Maybe<BreederDirectory>;
  breederMedia?: Maybe<UserBreederMedia>;
  contactDetails?: Maybe<UserContactDetails>;
  createdAt?: Maybe<Scalars['String']['output']>;
  generalInformations?: Maybe<UserGeneralInformations>;
  /** Own account. The user has a pay-by-PIN PIN. */
  hasPaymentPin?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  /** Own account. */
  identityStatus?: Maybe<IdentityStatus>;
  /** Own account. Identity verification is offered to this user. */
  identityVerificationEnabled?: Maybe<Scalars['Boolean']['output']>;
  /** Own account. The chat connects at start instead of when the chat is first opened. */
  isEligibleForLiveChatUpdates?: Maybe<Scalars['Boolean']['output']>;
  isFullServiceBreeder?: Maybe<Scalars['Boolean']['output']>;
  /** Own account. The payment provider's check has passed. */
  isKYCVerified?: Maybe<Scalars['Boolean']['output']>;
  /** Own account. */
  isTopBreeder?: Maybe<Scalars['Boolean']['output']>;
  isTransportAllowed?: Maybe<Scalars['Boolean']['output']>;
  isUserIdentityVerified?: Maybe<Scalars['Boolean']['output']>;
  kcLicense?: Maybe<UserKcLicense>;
  lastActive?: Maybe<Scalars['String']['output']>;
  /** Own account. Days since the last listing was created; null when there was none. */
  lastListingCreationInDays?: Maybe<Scalars['Int']['output']>;
  license?: Maybe<UserLicense>;
  /** Set when a marketer runs the account. */
  marketerId?: Maybe<Scalars['ID']['output']>;
  /** Own account. */
  notifications?: Maybe<UserNotifications>;
  /** Own account. */
  payByPinKycVerified?: Maybe<Scalars['Boolean']['output']>;
  paymentsConfirmed?: Maybe<Scalars['Boolean']['output']>;
  profileImage?: Maybe<Image>;
  /** 0 to 5. */
  sellerReviewsAverageRating?: Maybe<Scalars['Float']['output']>;
  sellerReviewsCount?: Maybe<Scalars['Int']['output']>;
  /** Own account. */
  soldListings?: Maybe<Scalars['Int']['output']>;
  /** Own account. */
  twoFactorAuthentication?: Maybe<TwoFactorAuthType>;
  verifications?: Maybe<UserVerifications>;
};

/** Category keys. */
export type UserAccountCategories = {
  __typename?: 'UserAccountCategories';
  level1Categories?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
  level2Categories?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
};

export type UserAccountType = {
  __typename?: 'UserAccountType';
  type?: Maybe<UserTypeEnum>;
};

export type UserBankAccountDetails = {
  __typename?: 'UserBankAccountDetails';
  accountNumber?: Maybe<Scalars['String']['output']>;
  routingNumber?: Maybe<Scalars['String']['output']>;
};

export type UserBankAccountDetailsInput = {
  accountNumber: Scalars['String']['input'];
  routingNumber: Scalars['String']['input'];
};

export const UserBaseTypeEnum = {
  Breeder: 'Breeder',
  CompanyFree: 'CompanyFree',
  Individual: 'Individual',
  Marketer: 'Marketer',
  Rescue: 'Rescue'
} as const;

export type UserBaseTypeEnum = typeof UserBaseTypeEnum[keyof typeof UserBaseTypeEnum];
export type UserBreederContactDetails = {
  __typename?: 'UserBreederContactDetails';
  /** Free text. */
  availability?: Maybe<Scalars['String']['output']>;
  notAvailableOnSundays?: Maybe<Scalars['Boolean']['output']>;
  phoneNumbers?: Maybe<Array<UserBreederPhoneNumber>>;
};

/** At most 5 images and 5 videos. */
export type UserBreederMedia = {
  __typename?: 'UserBreederMedia';
  images?: Maybe<Array<Image>>;
  videos?: Maybe<Array<UserBreederMediaVideo>>;
};

export type UserBreederMediaVideo = {
  __typename?: 'UserBreederMediaVideo';
  id: Scalars['ID']['output'];
  /** Address of the preview image. */
  thumbs?: Maybe<Scalars['String']['output']>;
  /** "video/mp4", "video/youtube" or "video/vimeo". */
  type?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

export type UserBreederPhoneNumber = {
  __typename?: 'UserBreederPhoneNumber';
  /** With the plus sign. */
  countryCode?: Maybe<Scalars['String']['output']>;
  extension?: Maybe<Scalars['String']['output']>;
  /** Address of a picture that shows the number. */
  image?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  preferredContactMethod?: Maybe<PreferredContactMethod>;
};

export type UserContactDetails = {
  __typename?: 'UserContactDetails';
  /** Free text. */
  availability?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  isTransportAllowed?: Maybe<Scalars['Boolean']['output']>;
  location?: Maybe<UserLocation>;
  locationV3?: Maybe<UserLocationV3>;
  notAvailableOnSundays?: Maybe<Scalars['Boolean']['output']>;
  /** No contact by e-mail or chat. */
  phoneCallsOnly?: Maybe<Scalars['Boolean']['output']>;
  /** Own account. Others see numbers through `getUserBreederContactDetails`. */
  phoneNumber?: Maybe<UserPhoneNumber>;
  /** Own account. */
  secondaryPhoneNumber?: Maybe<UserPhoneNumber>;
  showPhoneNumber?: Maybe<Scalars['Boolean']['output']>;
  website?: Maybe<Scalars['String']['output']>;
};

export type UserGeneralInformations = {
  __typename?: 'UserGeneralInformations';
  charityId?: Maybe<Scalars['String']['output']>;
  charityName?: Maybe<Scalars['String']['output']>;
  companyId?: Maybe<Scalars['String']['output']>;
  companyName?: Maybe<Scalars['String']['output']>;
  firstName?: Maybe<Scalars['String']['output']>;
  lastName?: Maybe<Scalars['String']['output']>;
  profileName?: Maybe<Scalars['String']['output']>;
  userType?: Maybe<UserAccountType>;
};

export const UserIntentTypeEnum = {
  FindAPet: 'FindAPet',
  HomeAPet: 'HomeAPet',
  StudService: 'StudService'
} as const;

export type UserIntentTypeEnum = typeof UserIntentTypeEnum[keyof typeof UserIntentTypeEnum];
export type UserKycStatus = {
  __typename?: 'UserKYCStatus';
  status?: Maybe<PetPaymentKycStatus>;
};

/** Kennel-club membership. Expiry date and photo: own account. */
export type UserKcLicense = {
  __typename?: 'UserKcLicense';
  authorityName?: Maybe<Scalars['String']['output']>;
  expiryDate?: Maybe<Scalars['String']['output']>;
  /** Address of the photo. */
  licensePhoto?: Maybe<Scalars['String']['output']>;
  /** File id of the photo. */
  licensePhotoId?: Maybe<Scalars['ID']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  status?: Maybe<KcLicenseStatus>;
};

export type UserKcLicenseInput = {
  authorityName?: InputMaybe<Scalars['String']['input']>;
  expiryDate?: InputMaybe<Scalars['String']['input']>;
  /** File id of an uploaded photo. */
  licensePhoto?: InputMaybe<Scalars['ID']['input']>;
  number: Scalars['String']['input'];
};

/** Breeder's licence. Expiry date and photo: own account. */
export type UserLicense = {
  __typename?: 'UserLicense';
  authorityName?: Maybe<Scalars['String']['output']>;
  expiryDate?: Maybe<Scalars['String']['output']>;
  isValid?: Maybe<Scalars['Boolean']['output']>;
  /** Address of the photo. */
  licensePhoto?: Maybe<Scalars['String']['output']>;
  /** File id of the photo. */
  licensePhotoId?: Maybe<Scalars['ID']['output']>;
  licensePhotoThumbnail?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  status?: Maybe<LicenseStatus>;
};

export type UserLicenseInput = {
  authorityName?: InputMaybe<Scalars['String']['input']>;
  expiryDate?: InputMaybe<Scalars['String']['input']>;
  isValid: Scalars['Boolean']['input'];
  /** File id of an uploaded photo. */
  licensePhoto?: InputMaybe<Scalars['ID']['input']>;
  number: Scalars['String']['input'];
};

/** Others see `city` and `coordinates` only. */
export type UserLocation = {
  __typename?: 'UserLocation';
  /** Largest first, like the levels below. */
  areaLevel1?: Maybe<Scalars['String']['output']>;
  areaLevel2?: Maybe<Scalars['String']['output']>;
  areaLevel3?: Maybe<Scalars['String']['output']>;
  areaLevel4?: Maybe<Scalars['String']['output']>;
  areaLevel5?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  coordinates?: Maybe<Coordinates>;
  country?: Maybe<Scalars['String']['output']>;
  locality?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  /** Geocoding result as JSON text. */
  raw?: Maybe<Scalars['String']['output']>;
  street?: Maybe<Scalars['String']['output']>;
};

/** `raw` and `postalCode`: own account. */
export type UserLocationV3 = {
  __typename?: 'UserLocationV3';
  adminRegion1?: Maybe<Scalars['String']['output']>;
  adminRegion2?: Maybe<Scalars['String']['output']>;
  coordinates?: Maybe<Coordinates>;
  country?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  postalTown?: Maybe<Scalars['String']['output']>;
  /** Geocoding result as JSON text. */
  raw?: Maybe<Scalars['String']['output']>;
};

export type UserNotifications = {
  __typename?: 'UserNotifications';
  newsletter?: Maybe<Scalars['Boolean']['output']>;
};

export type UserPhoneNumber = {
  __typename?: 'UserPhoneNumber';
  /** With the plus sign. */
  countryCode?: Maybe<Scalars['String']['output']>;
  extension?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  preferredContactMethod?: Maybe<PreferredContactMethod>;
  verified?: Maybe<Scalars['Boolean']['output']>;
};

export type UserReportReason = {
  __typename?: 'UserReportReason';
  reason?: Maybe<UserReportReasonEnum>;
};

export const UserReportReasonEnum = {
  Advertising: 'Advertising',
  AdvertisingOrSpam: 'AdvertisingOrSpam',
  AnimalWelfareConcern: 'AnimalWelfareConcern',
  CrudeLanguageHarassment: 'CrudeLanguageHarassment',
  FraudOrScam: 'FraudOrScam',
  OtherReason: 'OtherReason',
  SuspectedScam: 'SuspectedScam'
} as const;

export type UserReportReasonEnum = typeof UserReportReasonEnum[keyof typeof UserReportReasonEnum];
export const UserReportReasonScope = {
  Chat: 'Chat',
  Profile: 'Profile'
} as const;

export type UserReportReasonScope = typeof UserReportReasonScope[keyof typeof UserReportReasonScope];
export const UserRole = {
  Admin: 'Admin',
  Moderator: 'Moderator',
  User: 'User'
} as const;

export type UserRole = typeof UserRole[keyof typeof UserRole];
export const UserSocialTypeEnum = {
  Apple: 'Apple',
  Facebook: 'Facebook',
  Gmail: 'Gmail',
  GoogleOneTap: 'GoogleOneTap'
} as const;

export type UserSocialTypeEnum = typeof UserSocialTypeEnum[keyof typeof UserSocialTypeEnum];
export const UserStatus = {
  Active: 'Active',
  Blocked: 'Blocked',
  Closed: 'Closed',
  Deleted: 'Deleted',
  Inactive: 'Inactive',
  Registered: 'Registered'
} as const;

export type UserStatus = typeof UserStatus[keyof typeof UserStatus];
export const UserTypeEnum = {
  Breeder: 'Breeder',
  CompanyFree: 'CompanyFree',
  CompanyLarge: 'CompanyLarge',
  CompanyMedium: 'CompanyMedium',
  CompanySmall: 'CompanySmall',
  FeaturedBreeder: 'FeaturedBreeder',
  FeaturedIndividual: 'FeaturedIndividual',
  FeaturedRescue: 'FeaturedRescue',
  Individual: 'Individual',
  Marketer: 'Marketer',
  Rescue: 'Rescue'
} as const;

export type UserTypeEnum = typeof UserTypeEnum[keyof typeof UserTypeEnum];
export type UserVerifications = {
  __typename?: 'UserVerifications';
  email?: Maybe<Scalars['Boolean']['output']>;
  facebook?: Maybe<Scalars['Boolean']['output']>;
  gmail?: Maybe<Scalars['Boolean']['output']>;
  phoneNumber?: Maybe<Scalars['Boolean']['output']>;
};

export const ValueAddedServiceType = {
  Boost: 'Boost',
  ListingFee: 'ListingFee'
} as const;

export type ValueAddedServiceType = typeof ValueAddedServiceType[keyof typeof ValueAddedServiceType];
export const Variant = {
  A: 'A',
  B: 'B'
} as const;

export type Variant = typeof Variant[keyof typeof Variant];
export type VerificationResult = {
  __typename?: 'VerificationResult';
  success?: Maybe<Scalars['Boolean']['output']>;
};

export const VerificationState = {
  MoreInformationRequested: 'MoreInformationRequested',
  OnReview: 'OnReview',
  OptionalProcessInitiated: 'OptionalProcessInitiated',
  PhoneFlowStarted: 'PhoneFlowStarted',
  Rejected: 'Rejected',
  Required: 'Required',
  ResultsPending: 'ResultsPending',
  Started: 'Started',
  UserDataSubmitted: 'UserDataSubmitted',
  Verified: 'Verified'
} as const;

export type VerificationState = typeof VerificationState[keyof typeof VerificationState];
export type VerifyAuthOtpCodeInput = {
  /** Compared as typed, case included. */
  otpCode: Scalars['String']['input'];
  otpVerificationToken: Scalars['String']['input'];
};

export type VerifyAuthOtpCodeResult = {
  __typename?: 'VerifyAuthOtpCodeResult';
  accessToken?: Maybe<Token>;
  refreshToken?: Maybe<Token>;
  registrationToken?: Maybe<Scalars['String']['output']>;
  /** No account for the address yet: the sign-up continues with `registrationToken`. */
  requiresSignup?: Maybe<Scalars['Boolean']['output']>;
  twoFAFlow?: Maybe<TwoFactorAuthType>;
  twoFAVerificationToken?: Maybe<Scalars['String']['output']>;
};

export type VerifyOtpCodeInput = {
  phoneNumber: PhoneNumberInput;
  verificationCode: Scalars['String']['input'];
};

export type VerifyPaymentPinInput = {
  /** 4 digits, given to the buyer by the seller. */
  pin: Scalars['String']['input'];
  sellerId: Scalars['ID']['input'];
};

export const ViewingRequestMeetingType = {
  InPerson: 'InPerson',
  VideoCall: 'VideoCall'
} as const;

export type ViewingRequestMeetingType = typeof ViewingRequestMeetingType[keyof typeof ViewingRequestMeetingType];
export const ViewingRequestStatus = {
  Accepted: 'Accepted',
  Completed: 'Completed',
  Declined: 'Declined',
  Pending: 'Pending'
} as const;

export type ViewingRequestStatus = typeof ViewingRequestStatus[keyof typeof ViewingRequestStatus];
export type WithdrawNegotiationAndSwitchPetContextInput = {
  channelId: Scalars['ID']['input'];
  listingId: Scalars['ID']['input'];
  petId: Scalars['ID']['input'];
};

export type WithdrawNegotiationAndSwitchPetContextResult = {
  __typename?: 'WithdrawNegotiationAndSwitchPetContextResult';
  /** Absent when the switch failed. */
  channelId?: Maybe<Scalars['ID']['output']>;
  petReservationStatus?: Maybe<PetReservationStatus>;
};

export type TwoFaLoginInput = {
  twoFAOtpCode: Scalars['String']['input'];
  twoFAVerificationToken: Scalars['String']['input'];
};
