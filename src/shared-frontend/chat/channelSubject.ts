import type {
  ChatChannelCustomData,
  ChatChannelListing,
  ChatChannelPet,
} from '@/shared-common/ChatChannelCustomData';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import type { ChannelSnapshot } from './ChannelSnapshot';

/** The reservation is over without a collection; another one may begin. */
export const finalStatuses: readonly NegotiationStatus[] = [
  NegotiationStatus.BuyerCanceled,
  NegotiationStatus.SellerCanceled,
  NegotiationStatus.Withdrawn,
  NegotiationStatus.SellerDeclined,
  NegotiationStatus.Refunded,
];

export const hasOngoingNegotiation = (channel: Pick<ChannelSnapshot, 'data'>): boolean => {
  const { startedAt, details } = channel.data?.negotiation ?? {};
  return !!startedAt && !!details && !finalStatuses.includes(details.status);
};

/** The pets that the conversation is about. */
export const getChannelPets = (data?: Pick<ChatChannelCustomData, 'pet' | 'pets'>): ChatChannelPet[] => {
  if (data?.pets?.length) return data.pets;
  return data?.pet ? [data.pet] : [];
};

export const getChannelPet = (
  data?: Pick<ChatChannelCustomData, 'pet' | 'pets'>,
): ChatChannelPet | undefined => getChannelPets(data)[0];

export const hasMultiplePetsInListing = (
  listing?: Pick<ChatChannelListing, 'numberOfFemales' | 'numberOfMales'>,
): boolean => {
  const { numberOfFemales, numberOfMales } = listing ?? {};
  return (
    typeof numberOfFemales === 'number' &&
    typeof numberOfMales === 'number' &&
    numberOfFemales + numberOfMales > 1
  );
};
