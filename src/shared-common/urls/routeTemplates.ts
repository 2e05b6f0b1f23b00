/** Paths of the web site in English. A site's own words take their place under the same names. */
export const fixedPaths = {
  listingsList: '/listings-list/',
  homepage: '/homepage/',
  about: '/about/',
  aboutMobile: '/static/mobile/about/',
  careers: '/careers/',
  press: '/press/',
  pressMobile: '/static/mobile/press/',
  gdpr: '/gdpr/',
  privacyPolicy: '/privacy-policy/',
  privacyPolicyMobile: '/static/mobile/privacy-policy/',
  termsAndConditions: '/terms-and-conditions/',
  termsAndConditionsMobile: '/static/mobile/terms/',
  articles: '/articles/',
  breedersList: '/breeders/',
  messages: '/messages/',
  login: '/login/',
  forgotPassword: '/forgot-password/',
  signup: '/signup/',
  checkYourMail: '/check-your-mail/',
  myAccount: '/my-account/',
  settings: '/account/settings/',
  myProfile: '/account/my-profile/',
  myAdverts: '/account/my-adverts/',
  myFavoriteAdverts: '/account/favorite-adverts/',
  mySavedSearches: '/account/saved-searches/',
  myBankInformation: '/my-bank-information/',
  myBreeders: '/my-breeders/',
  addBreeder: '/add-breeder/',
  managedAds: '/managed-ads/',
  subscriptionCheckout: '/subscription-checkout/',
  subscriptionSuccess: '/subscription-success/',
  forcedLogout: '/forced-logout/',
  idVerificationConfirmation: '/id-verification-confirmation/',
  petPaymentTerms: '/tendwise-terms-and-conditions/',
  petPaymentTermsMobile: '/tendwise-terms-and-conditions-mobile/',
  payByPinBankAccount: '/pay-by-pin-bank-account/',
  myPets: '/account/my-pets/',
  orderHistory: '/order-history/',
  confirmRehomingSuccess: '/confirm-rehoming-success/',
  petInsuranceAgriaActivate: '/pet-insurance-agria-activate/',
} as const;

export type LinkTemplate = {
  path: string;
  /** Values that are appended to the path. */
  query?: readonly string[];
  /** Values that are not written in lower case. */
  keepsCase?: readonly string[];
};

const source = ['ostrell_source'] as const;
const vasOrder = ['orderId', 'slug', 'boost', 'bump', 'sub'] as const;
const performance = ['listingId', 'startDate', 'endDate'] as const;
const newListing = ['category', 'subcategory', 'listingType', 'restore', 'step'] as const;
const pinTransactions = ['ostrell_source', 'chatConversationId'] as const;
const pinCheckout = ['pet', 'seller', 'pin', 'chatConversationId', 'paymentFailure'] as const;
const pinComplete = ['petID', 'seller', 'pin', 'chatConversationId', 'paymentIntentType'] as const;
const pinContact = ['pet', 'seller', 'pin', 'chatConversationId'] as const;
const pinTerms = ['pet', 'seller', 'chatConversationId'] as const;
const insurance = [
  'activated',
  'policyNumber',
  'coverStartDate',
  'coverEndDate',
  'provider',
  'warning',
] as const;

export const linkTemplates = {
  listingDetails: { path: '/classifieds/[slug]/', query: source },
  petDetails: { path: '/classifieds/pets/[slug]/', query: source },
  article: { path: '/article/[slug].html' },
  resetPassword: { path: '/reset-password/', query: ['t', 'exp'] },
  changeEmail: { path: '/change-email/[token]/' },
  confirmEmail: { path: '/signup/confirm-email/[token]/' },
  bankDetails: { path: '/bank-details/', query: source, keepsCase: source },
  promoteListing: {
    path: '/promote-listing/',
    query: ['id', 'slug', 'selectedPackage', 'boost', 'editFlow'],
  },
  kycGate: { path: '/kyc-gate/', query: ['id', 'slug'] },
  vasCheckout: { path: '/vas-checkout/', query: vasOrder, keepsCase: vasOrder },
  promoteListingSuccess: { path: '/promote-listing-success/', query: ['slug', 'boost', 'bump', 'editFlow'] },
  submitListingSuccess: { path: '/submit-listing-success/', query: ['slug', 'editFlow'] },
  chat: { path: '/chat/', query: ['channel', 'keyRedirect', 'ostrell_source'], keepsCase: source },
  idVerificationLanding: { path: '/id-verification-landing/', query: ['token'], keepsCase: ['token'] },
  idVerificationDocuments: {
    path: '/id-verification-documents',
    query: ['onfidoToken', 'from', 'token'],
    keepsCase: ['onfidoToken', 'token'],
  },
  petPaymentTermsV2: { path: '/pet-payment-terms/[petPaymentId]/' },
  petPaymentCheckoutV2: { path: '/pet-payment-checkout/[petPaymentId]/', query: ['paymentFailure'] },
  petPaymentCompleteV2: { path: '/pet-payment-complete/[petPaymentId]/', query: ['paymentIntentType'] },
  petPaymentVerification: {
    path: '/pet-payment-verification/',
    query: ['conversationId', 'ostrell_source'],
    keepsCase: source,
  },
  petPaymentBankDetails: {
    path: '/pet-payment-bank-details/',
    query: ['conversationId', 'listingId', 'listingSlug', 'ostrell_source'],
    keepsCase: ['listingId', 'listingSlug', 'ostrell_source'],
  },
  petPaymentBankDetailsError: {
    path: '/pet-payment-bank-details-error/',
    query: ['redirect'],
    keepsCase: ['redirect'],
  },
  payByPinTransactions: {
    path: '/pay-by-pin-transactions/',
    query: pinTransactions,
    keepsCase: pinTransactions,
  },
  payByPinCheckout: { path: '/pay-by-pin-checkout/', query: pinCheckout, keepsCase: pinCheckout },
  payByPinComplete: { path: '/pay-by-pin-complete/', query: pinComplete, keepsCase: pinComplete },
  payByPinContactDetails: { path: '/pay-by-pin-contact-details/', query: pinContact, keepsCase: pinContact },
  payByPinTerms: { path: '/pay-by-pin-terms/[paymentId]/', query: pinTerms, keepsCase: pinTerms },
  payByPinSuccess: { path: '/pay-by-pin-success/', query: ['petID'], keepsCase: ['petID'] },
  petPaymentActivateBenefit: {
    path: '/pet-payment-activate-benefit/[petPaymentId]/',
    query: ['conversationId', 'slug'],
    keepsCase: ['conversationId'],
  },
  petInsuranceAgriaActivationSuccess: {
    path: '/pet-insurance-agria-activation-success/',
    query: insurance,
    keepsCase: ['policyNumber', 'provider', 'warning'],
  },
  petPaymentPreactivateBenefit: {
    path: '/pet-payment-preactivate-benefit/[petPaymentId]/',
    query: ['paymentIntentType'],
    keepsCase: ['paymentIntentType'],
  },
  petPaymentCollectionConfirmed: {
    path: '/pet-payment-collection-confirmed/[petPaymentId]/',
    query: ['conversationId', ...insurance],
    keepsCase: ['conversationId', 'policyNumber', 'provider', 'warning'],
  },
  subscription: { path: '/subscription/', query: ['r'] },
  advertPerformance: { path: '/advert-performance/', query: performance, keepsCase: performance },
  createNewListing: { path: '/create-new-listing/', query: newListing, keepsCase: newListing },
  redirect: { path: '/redirect/', query: ['token'], keepsCase: ['token'] },
  buyerVasCheckout: { path: '/buyer-vas-checkout/', query: ['redirectTo'] },
  buyerVasSuccess: { path: '/buyer-vas-success/', query: ['redirectTo'] },
} as const satisfies Record<string, LinkTemplate>;

/** Templates whose links are made in a way of their own. */
export const specialPaths = {
  user: '/user/[slug]/',
  breeder: '/breeder/[slug]/' as string | null,
  breedDetails: '/[breedRoute]/[slug]/',
  breedList: '/[breedRoute]/',
  breedGroupList: '/[breedRoute]/group/[groupSlug]/',
  articlesSearch: '/pet-advice/search/',
  editNewListing: '/edit-new-listing/',
  editPet: '/edit-pet/',
};
