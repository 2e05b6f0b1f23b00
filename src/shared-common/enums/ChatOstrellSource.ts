export const ChatOstrellSource = {
  ListingDetails: 'listingDetails',
  PreviewModal: 'previewModal',
  PetPaymentBankDetailsError: 'petPaymentBankDetailsError',
} as const;
export type ChatOstrellSource = (typeof ChatOstrellSource)[keyof typeof ChatOstrellSource];
