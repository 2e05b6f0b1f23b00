// One file a namespace.
import accountTypes from './en/accountTypes.json';
import addListing from './en/addListing.json';
import appStoreRatingFeedback from './en/appStoreRatingFeedback.json';
import attributes from './en/attributes.json';
import breedersLicense from './en/breedersLicense.json';
import buyerApplication from './en/buyerApplication.json';
import buyerApplicationQuestionnaire from './en/buyerApplicationQuestionnaire.json';
import buyerApplicationWizard from './en/buyerApplicationWizard.json';
import buyerVas from './en/buyerVas.json';
import categories from './en/categories.json';
import categoriesInfo from './en/categoriesInfo.json';
import categoriesSeo from './en/categoriesSeo.json';
import chat from './en/chat.json';
import checkout from './en/checkout.json';
import codePush from './en/codePush.json';
import common from './en/common.json';
import countries from './en/countries.json';
import filters from './en/filters.json';
import footer from './en/footer.json';
import forceUpdateModal from './en/forceUpdateModal.json';
import header from './en/header.json';
import home from './en/home.json';
import idVerification from './en/idVerification.json';
import listingDetails from './en/listingDetails.json';
import listingStatus from './en/listingStatus.json';
import listings from './en/listings.json';
import listingTile from './en/listingTile.json';
import login from './en/login.json';
import maintenance from './en/maintenance.json';
import mediaUpload from './en/mediaUpload.json';
import membership from './en/membership.json';
import menu from './en/menu.json';
import myAccount from './en/myAccount.json';
import negotiation from './en/negotiation.json';
import negotiationOngoing from './en/negotiationOngoing.json';
import onBoarding from './en/onBoarding.json';
import otp from './en/otp.json';
import payByPin from './en/payByPin.json';
import petInsurance from './en/petInsurance.json';
import petPayment from './en/petPayment.json';
import petStatus from './en/petStatus.json';
import phoneNumber from './en/phoneNumber.json';
import postalCode from './en/postalCode.json';
import pushNotification from './en/pushNotification.json';
import reportReason from './en/reportReason.json';
import routing from './en/routing.json';
import seoDescription from './en/seoDescription.json';
import seoTitle from './en/seoTitle.json';
import server from './en/server.json';
import signup from './en/signup.json';
import userDetails from './en/userDetails.json';
import userIntent from './en/userIntent.json';
import userProfile from './en/userProfile.json';
import userReport from './en/userReport.json';
import userStatus from './en/userStatus.json';
import validation from './en/validation.json';
import vas from './en/vas.json';
import videoCall from './en/videoCall.json';

export const translations = {
  accountTypes,
  addListing,
  appStoreRatingFeedback,
  attributes,
  breedersLicense,
  buyerApplication,
  buyerApplicationQuestionnaire,
  buyerApplicationWizard,
  buyerVas,
  categories,
  categoriesInfo,
  categoriesSeo,
  chat,
  checkout,
  codePush,
  common,
  countries,
  filters,
  footer,
  forceUpdateModal,
  header,
  home,
  idVerification,
  listingDetails,
  listingStatus,
  listingTile,
  listings,
  login,
  maintenance,
  mediaUpload,
  membership,
  menu,
  myAccount,
  negotiation,
  negotiationOngoing,
  onBoarding,
  otp,
  payByPin,
  petInsurance,
  petPayment,
  petStatus,
  phoneNumber,
  postalCode,
  pushNotification,
  reportReason,
  routing,
  seoDescription,
  seoTitle,
  server,
  signup,
  userDetails,
  userIntent,
  userProfile,
  userReport,
  userStatus,
  validation,
  vas,
  videoCall,
};
