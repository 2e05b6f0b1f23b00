// The order counts: stacks register their screens in it, and start on the first one.

export const TAB_ROUTE = {
  StreamChat: 'StreamChat',
  Saved: 'Saved',
  Listings: 'Listings',
  AddListing: 'AddListing',
  MyAccount: 'MyAccount',
} as const;

export const ROOT_ROUTE = {
  OnBoarding: 'OnBoarding',
  WelcomeScreen: 'WelcomeScreen',
  Auth: 'Auth',
  MainApp: 'MainApp',
  Filters: 'Filters',
  Menu: 'Menu',
  Payments: 'Payments',
  ConfirmCollection: 'ConfirmCollection',
  BuyerVas: 'BuyerVas',
  PayByPin: 'PayByPin',
  BuyerApplicationWizard: 'BuyerApplicationWizard',
} as const;

export const FILTER_ROUTE = {
  Main: 'MainFilter',
  FilterSelect: 'FilterSelect',
  Location: 'Location',
  Category: 'Category',
} as const;

export const LISTINGS_ROUTE = {
  ListingsAll: 'ListingsAll',
  ListingDetails: 'ListingDetails',
  User: 'User',
  Search: 'Search',
  LitterDetails: 'LitterDetails',
  PetListingDetails: 'PetListingDetails',
} as const;

export const SAVED_ROUTE = {
  FavoriteListings: 'FavoriteListings',
  ListingDetails: 'ListingDetails',
  PetListingDetails: 'PetListingDetails',
} as const;

export const MY_ACCOUNT_ROUTE = {
  MyAccountMain: 'MyAccountMain',
  MyProfile: 'MyProfile',
  Settings: 'Settings',
  FavoriteListings: 'FavoriteListings',
  SavedSearches: 'SavedSearches',
  LocationSearch: 'LocationSearch',
  ListingDetails: 'ListingDetails',
  PetListingDetails: 'PetListingDetails',
  BreedsList: 'BreedsList',
  PetParentAdd: 'PetParentAdd',
  PetParentEdit: 'PetParentEdit',
  PetParentSelectBreed: 'PetParentSelectBreed',
  User: 'User',
  EditBankDetails: 'EditBankDetails',
  IdVerificationLanding: 'IdVerificationLanding',
  IdVerificationConfirmation: 'IdVerificationConfirmation',
} as const;

export const AUTH_ROUTE = {
  Login: 'Login',
  NewLogin: 'NewLogin',
  OtpVerification: 'OtpVerification',
  NewLoginUserIntent: 'NewLoginUserIntent',
  NewLoginUserType: 'NewLoginUserType',
  NewLoginNameCollection: 'NewLoginNameCollection',
  ForgotPassword: 'ForgotPassword',
  IdentityScreen: 'IdentityScreen',
  CreateAccount: 'CreateAccount',
  SelectUserIntent: 'SelectUserIntent',
  SelectAccountType: 'SelectAccountType',
  AccountDetails: 'AccountDetails',
  ActivateEmail: 'ActivateEmail',
  ConfirmEmail: 'ConfirmEmail',
  AccountCreationWarning: 'AccountCreationWarning',
} as const;

export const MENU_ROUTE = {
  SecondaryMenu: 'SecondaryMenu',
  StaticPage: 'StaticPage',
  DebugSettings: 'DebugSettings',
  UpdatesInfo: 'UpdatesInfo',
  Gallery: 'Gallery',
} as const;

export const STREAM_CHAT_ROUTE = {
  StreamChatChannelList: 'StreamChatChannelList',
  StreamChatChannel: 'StreamChatChannel',
  NegotiationBuyerRequestModalScreen: 'NegotiationBuyerRequestModalScreen',
  ChatNegotiationAcceptPaymentModalScreen: 'ChatNegotiationAcceptPaymentModalScreen',
  ChatNegotiationInviteToReserveNonKycModalScreen: 'ChatNegotiationInviteToReserveNonKycModalScreen',
  NegotiationWithdrawRequestModalScreen: 'NegotiationWithdrawRequestModalScreen',
  NegotiationSellerDeclineRequestModal: 'NegotiationSellerDeclineRequestModal',
  User: 'User',
  ListingDetails: 'ListingDetails',
  PetListingDetails: 'PetListingDetails',
} as const;
