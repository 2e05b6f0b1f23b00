export const BUYER_APPLICATION_WIZARD_ROUTE = {
  BuyerApplicationWizardScreen: 'BuyerApplicationWizardScreen',
} as const;
