import { ListingStatus } from '@/shared-common/schema.generated';
import type { ChannelSnapshot } from './ChannelSnapshot';

type Conversation = Pick<ChannelSnapshot, 'data'> & { state: Pick<ChannelSnapshot['state'], 'members'> };

/** No money moves where the advert or a member is blocked, or where the safety team has frozen the conversation. */
export const isReservationDisabled = ({ data, state: { members } }: Conversation) =>
  data?.frozen === true ||
  data?.listing?.status === ListingStatus.Blocked ||
  Object.values(members).some(({ shadow_banned }) => shadow_banned);
