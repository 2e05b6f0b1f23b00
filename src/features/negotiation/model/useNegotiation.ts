import type {
  NegotiationChannel,
  NegotiationListing,
  NegotiationPet,
} from '@/features/payments/NegotiationTrackingMetadata';
import type { ChannelNegotiationData } from '@/shared-common/ChatChannelCustomData';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelMember } from '@/shared-frontend/chat/channelMembers';
import { getChannelPets, hasOngoingNegotiation } from '@/shared-frontend/chat/channelSubject';
import { isReservationDisabled } from '@/shared-frontend/chat/isReservationDisabled';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';
import { getDaysToCollection, getPetAgeInDays, getRecommendedCollectionDate } from './whenPetMayLeave';

/** Amounts in whole units. */
export type NegotiationViewPet = NegotiationPet & { id: string; price: number; deposit: number };

export type NegotiationView = ChannelNegotiationData & {
  isDisabled: boolean;
  isInitiatedBySeller: boolean;
  recommendedCollectionDate: Date | null;
  daysToCollection: number | null;
};

/** All that a conversation's reservation shows, to either side. */
export type NegotiationViewModel = {
  channel: NegotiationChannel;
  currentUser: { isSeller: boolean; isBuyer: boolean };
  listing: NegotiationListing;
  negotiation: NegotiationView;
  pet: NegotiationPet;
  pets: NegotiationViewPet[];
  shouldPresentInitialStatus: boolean;
};

export type NegotiationOptions = {
  channel: ChannelSnapshot;
  currentUserId?: string;
  marketplace: { negotiation: Pick<MarketplaceConfig['negotiation'], 'minimumPetAgeToLeaveInDays'> };
  isPayByPinInNegotiationsEnabled: boolean;
  today: number;
};

/** Nothing for a conversation that is about no advert. Depends on its input alone. */
export const useNegotiation = ({
  channel,
  currentUserId,
  marketplace,
  isPayByPinInNegotiationsEnabled,
  today,
}: NegotiationOptions): NegotiationViewModel | undefined => {
  const { id, data, state } = channel;
  const listing = data?.listing;
  if (!listing) return undefined;
  const members = Object.values(state.members);
  const seller = members.find(({ user }) => user?.id === listing.userId)?.user;
  const pets = getChannelPets(data);
  const [pet] = pets;
  const petAge = getPetAgeInDays(listing.dateOfBirth, today);
  const daysToCollection = getDaysToCollection({ marketplace, category: listing.category, petAge });
  const isSeller = listing.userId === currentUserId;
  const { negotiation } = data;

  return {
    channel: {
      channelId: id,
      member: getChannelMember(channel, { userID: currentUserId })?.user?.name ?? '',
      price: transformPriceFromCents(data.price?.value),
      deposit: transformPriceFromCents((pet?.id ? pet : listing).depositAmount?.value),
      isAnyUserManagedByMarketer: members.some(({ user }) => Boolean(user?.marketerId)),
    },
    currentUser: { isSeller, isBuyer: !isSeller },
    listing: {
      id: listing.id,
      userId: listing.userId,
      breed: listing.breed,
      category: listing.category,
      slug: listing.slug,
      dateOfBirth: listing.dateOfBirth,
      type: listing.type,
      numberOfFemales: listing.numberOfFemales,
      numberOfMales: listing.numberOfMales,
      isSellerVerified:
        (isPayByPinInNegotiationsEnabled ? seller?.isPayByPinEligible : seller?.kycVerified) ?? false,
      petAge,
    },
    negotiation: {
      ...negotiation,
      isDisabled: isReservationDisabled(channel),
      isInitiatedBySeller: negotiation?.initiatedBy === NegotiationInitiatedBy.Seller,
      recommendedCollectionDate: getRecommendedCollectionDate(daysToCollection, today),
      daysToCollection,
    },
    pet: { id: pet?.id, name: pet?.name },
    pets: pets.map(({ id: petId, name, price, depositAmount }) => ({
      id: petId,
      name,
      price: transformPriceFromCents(price?.value),
      deposit: transformPriceFromCents(depositAmount?.value),
    })),
    // A record without a status is no beginning: nothing shows for it.
    shouldPresentInitialStatus:
      !negotiation?.startedAt || (Boolean(negotiation.details) && !hasOngoingNegotiation(channel)),
  };
};
