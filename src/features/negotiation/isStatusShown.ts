import { NegotiationStatus } from '@/shared-common/schema.generated';
import { statusMessages } from './messages/statusMessages';

/** Some statuses are news for one side only, or for neither: they draw no card. */
export const isStatusShown = (status: NegotiationStatus, isSeller: boolean) => {
  if (status === NegotiationStatus.Requested || status === NegotiationStatus.Accepted) return true;
  const row = statusMessages[status];
  return Boolean(isSeller ? row?.seller : row?.buyer);
};
