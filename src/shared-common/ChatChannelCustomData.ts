import type { ChatConversationCustomTypes } from '@/shared-common/enums/ChatConversationCustomTypes';
import type {
  ListingStatus,
  NegotiationInitiatedBy,
  NegotiationStatus,
  PetPaymentStatus,
} from '@/shared-common/schema.generated';

/** `value` in cents. */
export type ChatMoney = { value: number; currency?: string };

export type ChatChannelPet = {
  id: string;
  name?: string;
  gender?: string;
  price?: ChatMoney;
  depositAmount?: ChatMoney;
};

export type ChatChannelListing = {
  id: string;
  slug: string;
  title: string;
  /** The seller. */
  userId: string;
  status?: ListingStatus;
  category?: string;
  type?: string;
  breed?: string;
  dateOfBirth?: string;
  price?: ChatMoney;
  hidePrice?: boolean;
  depositAmount?: ChatMoney;
  numberOfMales?: number;
  numberOfFemales?: number;
  city?: string;
};

/** Written by the server alone; a new negotiation replaces the record. */
export type ChannelNegotiationData = {
  startedAt?: string;
  initiatedBy?: NegotiationInitiatedBy;
  details?: {
    status: NegotiationStatus;
    metadata?: {
      amount?: number;
      depositAmount?: number;
      petPaymentId?: string;
      petPaymentStatus?: PetPaymentStatus;
    };
  };
};

/** What a conversation is about, as the server wrote it. */
export type ChatChannelCustomData = {
  id?: string;
  customType?: ChatConversationCustomTypes;
  name?: string;
  image?: string;
  frozen?: boolean;
  listing?: ChatChannelListing;
  pet?: ChatChannelPet;
  /** Wins over `pet`, unless it is empty. */
  pets?: ChatChannelPet[];
  price?: ChatMoney;
  negotiation?: ChannelNegotiationData;
  payByPinPurchasedByUserId?: string;
};
