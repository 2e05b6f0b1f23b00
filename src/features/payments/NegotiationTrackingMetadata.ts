import type { NegotiationInitiatedBy } from '@/shared-common/schema.generated';

/** Amounts in whole units. */
export type NegotiationChannel = {
  channelId?: string;
  /** The name of the one who is talked to. */
  member: string;
  price: number;
  deposit: number;
  isAnyUserManagedByMarketer: boolean;
};

export type NegotiationListing = {
  id: string;
  userId: string;
  slug: string;
  category?: string;
  type?: string;
  breed?: string;
  dateOfBirth?: string;
  numberOfFemales?: number;
  numberOfMales?: number;
  isSellerVerified: boolean;
  /** In days. */
  petAge: number | null;
};

export type NegotiationPet = { id?: string; name?: string };

/** What a reservation was about when one of its buttons was pressed. Only analytics read it. */
export type NegotiationTrackingMetadata = {
  channel?: NegotiationChannel;
  listing?: NegotiationListing;
  pet?: NegotiationPet;
  negotiation?: { initiatedBy?: NegotiationInitiatedBy };
};
