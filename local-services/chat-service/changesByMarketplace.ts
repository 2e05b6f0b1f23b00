import type { ChannelNegotiationData, ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import type { NegotiationInitiatedBy, NegotiationStatus } from '@/shared-common/schema.generated';
import type { World } from '../world/World';
import { nextTime } from './conversations';
import { tellOfChannel } from './events';
import type { Conversation } from './records';
import { writeMessage } from './writeMessage';

const conversationOf = ({ chat }: World, id: string): Conversation => {
  const conversation = chat.conversations.get(id);
  if (!conversation) throw new Error(`There is no conversation ${id}`);
  return conversation;
};

/** Merges into what a conversation says of itself. */
export const updateChannelData = (world: World, channelId: string, data: Partial<ChatChannelCustomData>) => {
  const conversation = conversationOf(world, channelId);
  conversation.updatedAt = nextTime(world, conversation);
  conversation.data = { ...conversation.data, ...data };
  tellOfChannel(world, conversation);
};

/** The marketplace's own word in a conversation. Entries without a value are left out. */
export const postSystemMessage = (
  world: World,
  channelId: string,
  customType: string,
  metadata: Record<string, unknown> = {},
  text = '',
) => {
  const meta = Object.entries(metadata).flatMap(([key, value]) => (value == null ? [] : [{ key, value }]));
  return writeMessage(world, conversationOf(world, channelId), { userId: 'system', customType, meta, text });
};

type NegotiationMetadata = NonNullable<ChannelNegotiationData['details']>['metadata'];

/** Takes a negotiation to its next status, or begins a new one where `initiatedBy` is given. */
export const moveNegotiation = (
  world: World,
  channelId: string,
  status: NegotiationStatus,
  metadata?: NegotiationMetadata,
  initiatedBy?: NegotiationInitiatedBy,
) => {
  const conversation = conversationOf(world, channelId);
  const { listing, price, pet, pets = pet ? [pet] : [], negotiation: held } = conversation.data;
  const startedAt = new Date(nextTime(world, conversation)).toISOString();
  const negotiation: ChannelNegotiationData = initiatedBy
    ? { startedAt, initiatedBy, details: { status, metadata: { ...metadata } } }
    : { startedAt, ...held, details: { status, metadata: { ...held?.details?.metadata, ...metadata } } };
  updateChannelData(world, channelId, { negotiation });
  postSystemMessage(world, channelId, status, {
    amount: negotiation.details?.metadata?.amount ?? price?.value,
    isKycVerified: Boolean(world.accounts.get(listing?.userId ?? '')?.user.isKYCVerified),
    initiatedBy: negotiation.initiatedBy,
    petName: pets.length === 1 ? pets[0]?.name : undefined,
    numberOfPets: pets.length,
  });
};
