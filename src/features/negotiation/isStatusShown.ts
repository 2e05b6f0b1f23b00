import { NegotiationStatus } from '@/shared-common/schema.generated';
import { messageLooks } from './messages/messageLooks';

/** Some statuses are news for one side only, or for neither: they draw no card. */
export const isStatusShown = (status: NegotiationStatus, isSeller: boolean) => {
  if (status === NegotiationStatus.Requested || status === NegotiationStatus.Accepted) return true;
  const look = messageLooks[status];
  return Boolean(isSeller ? look?.seller : look?.buyer);
};
