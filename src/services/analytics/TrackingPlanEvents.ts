import type { TrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';

type AdvertProperties = Omit<TrackingAdvertProperties, 'Pet ID' | 'Ad Pet Sex'>;
export type ReservationAdvertProperties = AdvertProperties & { 'Ad Items Count'?: number };
export type NegotiationAdvertProperties = Omit<AdvertProperties, 'Ad Price Local'> & {
  'Ad Price Local'?: number;
  'Pet ID'?: string;
};

export type ChannelProperties = {
  'Ad Category': string;
  'Ad Subcategory': string;
  'Ad ID': string;
  'Ad Pet Breed': string;
  'Ad Pet DOB': string;
  'Ad Type': string;
  'Ad Price': string;
  'Female Pets Count'?: number;
  'Male Pets Count'?: number;
  'Pet ID': string;
  'Ad Pet Price'?: string;
  'Chat Channel Id': string;
};
export type CallProperties = ChannelProperties & {
  'Call Type': 'Audio' | 'Video';
  'Caller Id': string;
  'Is Seller': boolean;
};
type MessageProperties = ChannelProperties & {
  'Message Content Length': number;
  'Message Type': 'Attachment' | 'Text';
};

type PaymentProperties = {
  'Payment Processing State': 'Completed';
  'Payment Provider': 'Stripe';
  'Payment Currency': string;
};
export type RevenueProperties = PaymentProperties & {
  'Is Revenue Event': true;
  'OSTRELL Revenue EUR': number;
  'OSTRELL Revenue Local Currency': number;
};

export type AuthRoute =
  | 'Ad Create'
  | 'Chat'
  | 'Favorite'
  | 'Saved Search'
  | 'Profile Create'
  | 'Profile Login'
  | 'Call'
  | 'Pay By Pin'
  | 'Unknown';
export type LoginMethod = 'Facebook' | 'Google' | 'Apple' | 'Email';

type SaveSearchProperties = {
  'Ad Location'?: string;
  'Ad Type'?: string;
  'Ad Category'?: string;
  'Search Results Count'?: number;
};
type BankDetailsProperties = { Source: string; 'Setup Status': 'First Time Setup' | 'Returning' };
type PaymentSource = { 'Pet Payment Source': 'In chat' | 'Reserve Button' };
type ParentType = { 'Parent Type': 'Mother' | 'Father' };
type AnyProperties = Record<string, unknown>;

/** Every event of the tracking plan with its properties; `undefined` for an event without any. */
export type TrackingPlanEvents = {
  adDetailsViewed: TrackingAdvertProperties & {
    'Is Boosted': boolean;
    'Avg Response Time': number;
    'Ad Videos Count'?: number;
    'Ad Media First Video Index'?: number;
  };
  listingFavorited: TrackingAdvertProperties & { 'Product Source': string };
  myFavouritesPageSeen: undefined;
  searchResultsViewed: AnyProperties;
  saveSearchCtaClicked: SaveSearchProperties;
  saveSearchInitiated: AnyProperties;
  savedSearchActivated: SaveSearchProperties;
  phoneNumberRevealed: TrackingAdvertProperties & {
    'Is Boosted': boolean;
    'Phone Reveal Source': 'ListingDetails' | 'UserProfile' | 'DescriptionCTA';
  };
  adDraftSubmitted: AnyProperties;
  adMediaSwitched: AnyProperties;

  loginScreenSeen: { 'Login Route': AuthRoute; source?: 'otp_fallback' };
  loginSubmitted: { 'Login Method': LoginMethod; 'Login Route': AuthRoute };
  authSuccessSeen: { 'Login Method': 'OTP' | 'Password' | 'Social'; 'Auth Route': 'Login' | 'Signup' };
  newAccountWarningSeen: { 'Login Method': LoginMethod; 'Login Route': AuthRoute };
  signupScreenSeen: { 'Signup Route': AuthRoute; source?: 'otp_fallback' };
  signupUserDetailsSeen: undefined;
  signupSubmitted: {
    'Marketing Newsletter Opt In': boolean;
    'Marketing Partners Opt In': boolean;
    'Signup Method': LoginMethod;
    'Signup Route': AuthRoute;
  };
  forgetPasswordRequested: undefined;
  resetPasswordPageSeen: undefined;

  firstChatMessageSent: MessageProperties & { 'Product Source': string };
  sellerResponded: MessageProperties;
  chatUnreadFilterToggled: { 'Toggle Status': 'on' | 'off' };
  chatsNotLoaded: {
    'Error Context': 'ChatChannelListLoadingErrorIndicator' | 'ChatConnectionError';
    'Error Reason': string;
  };
  chatMissingPetId: { 'Listing ID'?: string; 'Channel ID'?: string; 'Chat Source'?: string };
  chatLitterOverviewViewed: { 'Channel ID': string; 'Is Seller': boolean };
  chatLitterOverviewPetToggled: {
    'Channel ID': string;
    'Toggle Action': 'Added' | 'Removed';
    'Toggled Pet Id': string;
  };
  chatLitterOverviewConfirmed: {
    'Channel ID': string;
    'Net Change': boolean;
    'Pet Ids Added': string[];
    'Pet Ids Removed': string[];
  };
  chatLitterOverviewDismissed: {
    'Channel ID': string;
    'Had Pending Change': boolean;
    'Is Seller': boolean;
    'Time Open Seconds': number;
  };
  switchPuppyContext: {
    'Action Type': 'KeepReservation' | 'CancelReservation';
    'Pet Reservation Status'?: string;
    'Channel ID'?: string;
    'Listing ID'?: string;
    'Pet ID'?: string;
  };
  callButtonClicked: ChannelProperties & {
    'Call Type': 'Audio' | 'Video';
    'Call Product Source': 'channelHeader' | 'callbackButton' | 'tooltipCallNow';
    'Is Seller': boolean;
  };
  callInitiatedCaller: CallProperties;
  callIncomingReceiver: CallProperties;
  callAcceptedCaller: CallProperties;
  callAcceptedReceiver: CallProperties;
  callRejected: CallProperties & { 'Ring Duration'?: number };
  callEndedSuccessfully: CallProperties & { 'Is Caller': boolean; 'Call Duration': number };
  streamNotificationDeviceRegisteredSuccess: { 'Device Token': string };
  streamNotificationDeviceRegisteredError: { 'Device Token'?: string };
  introduceYourself: AnyProperties;

  reservationRequestSent: NegotiationAdvertProperties;
  reservationRequestWithdrawn: NegotiationAdvertProperties;
  petPaymentPriceConfirmed: NegotiationAdvertProperties & {
    'Confirmed Deposit'?: number;
    'Confirmed Price'?: number;
    'Has Completed KYC?'?: boolean;
    'Initiated By': string;
  };
  petPaymentStarted: undefined;
  petPaymentTermsAccepted: undefined;
  petPaymentSuccessSeen: RevenueProperties & {
    'Pet Payment Type'?: 'Deposit first' | 'Full payment with no deposit' | 'Full payment';
  };
  petPaymentBalanceSuccessSeen: PaymentProperties;
  petRehomingConfirmed: NegotiationAdvertProperties & { 'Pet Age at Collection': number };
  kycStarted: {
    Source:
      | 'Payment Acceptance'
      | 'Payment Request Received'
      | 'IDV Complete Banner'
      | 'Post Ad Thank You'
      | 'Invite To Reserve'
      | 'Draft Submit Modal';
  };
  bankDetailsSeen: BankDetailsProperties;
  bankDetailsSubmitted: BankDetailsProperties;
  insuranceFormViewed: undefined;
  insuranceFormSubmitted: undefined;
  insuranceActivationSuccessSeen: undefined;
  insuranceActivationFailureSeen: undefined;
  insuranceFormErrorSeen: AnyProperties;
  insuranceFormSkipped: AnyProperties;

  buyerApplicationSeen: undefined;
  buyerApplicationStarted: undefined;
  buyerProfileSent: {
    'Ad Category': string;
    'Ad Subcategory': string;
    'Ad ID': string;
    'Ad Pet Breed': string;
    'Has About Me?': boolean;
    'Has Viewing Date?': boolean;
    'Product Source': 'listingDetails';
    'Pet ID'?: string;
  };
  payByPinReserveClicked: ReservationAdvertProperties & PaymentSource;
  payByPinStarted: PaymentSource;
  payByPinPinScreenShown: ReservationAdvertProperties & PaymentSource;
  payByPinPinSubmitted: ReservationAdvertProperties & PaymentSource;
  payByPinUserInfoSubmitted: {
    'Buyer Additional Info Provided'?: 'Phone and Address' | 'Address' | 'Phone';
  };
  payByPinSuccessSeen: RevenueProperties &
    PaymentSource & { 'Pet Payment Type': 'Deposit first' | 'Full payment' | 'Full payment with no deposit' };
  viewedPayByPinSellerNonEligible: ReservationAdvertProperties & { 'Seller ID'?: string };
  premiumPaywallSeen: TrackingAdvertProperties;
  vasPurchaseSuccessSeen: AnyProperties;

  breederProfileViewed: { 'Breeder ID': string; 'Event Source'?: string };
  breederProfileShared: { 'Event Source': 'Account - Edit view' | 'Breeder profile - public view' };
  viewMyProfileCtaClicked: { 'Is Breeder': boolean };
  profileUpdateStarted: { 'Profile Update Route': 'Profile Settings' | 'Unknown' };
  profileUpdated: { 'Is Seller': boolean };
  profileAboutUsAdded: undefined;
  addPetParentStarted: ParentType;
  petParentAdded: ParentType;
  idVerificationStarted: { Source: 'user_profile' | 'thank_you' };
  onfidoIdvStarted: { Source: 'id_verification_page' | 'my_account_page' };
  idvComplete: undefined;
  idvCompleteBannerSeen: AnyProperties | undefined;
  idvPromptSeen: AnyProperties;

  notificationPermissionGranted: undefined;
  notificationPermissionDenied: undefined;
  notificationTokenRegistered: { Token: string };
  notificationTokenRegistrationFailed: { 'Error Reason': string };
};
