/** Pages outside the app; a site has those of the services that it offers. */
export type ExternalLinks = Readonly<
  Partial<
    Record<
      | 'support'
      | 'supportEmail'
      | 'newSupportTicket'
      | 'userSupportTickets'
      | 'communicationArticle'
      | 'howReviewsWork'
      | 'learnMoreAboutDepositsSeller'
      | 'learnMoreAboutDepositsBuyer'
      | 'petPaymentKycDetails'
      | 'kycVerificationInfo'
      | 'paymentTerms'
      | 'receivingPaymentsGuide'
      | 'guaranteeTerms'
      | 'paymentsGuide'
      | 'paymentsSellerTerms'
      | 'stripeTerms'
      | 'stripePrivacyPolicy'
      | 'welfareFaq'
      | 'paagFaq'
      | 'agriaFreeProduct'
      | 'agriaTermsLink'
      | 'agriaMoreInfoLink'
      | 'agriaMoreInfoWithSourceLink'
      | 'buyerApplicationSurvey'
      | 'googlePrivacy'
      | 'googleTerms'
      | 'googlePlay'
      | 'appleStore'
      | 'facebook'
      | 'instagram'
      | 'twitter'
      | 'youtube'
      | 'tiktok'
      | 'digitalClinics'
      | 'contractOfSale'
      | 'HeaderLinkLeft'
      | 'HeaderLinkRight',
      string
    >
  >
>;
