export const ViewingRequestMessageType = {
  ViewingRequest: 'ViewingRequest',
  ViewingRequestAccepted: 'ViewingRequestAccepted',
  ViewingRequestOfferAlternativeDate: 'ViewingRequestOfferAlternativeDate',
  ViewingRequestDeclined: 'ViewingRequestDeclined',
  ViewingRequestWithdrawn: 'ViewingRequestWithdrawn',
  ViewingRequestCancelled: 'ViewingRequestCancelled',
} as const;
export type ViewingRequestMessageType =
  (typeof ViewingRequestMessageType)[keyof typeof ViewingRequestMessageType];
