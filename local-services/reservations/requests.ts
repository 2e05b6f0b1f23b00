import {
  NegotiationInitiatedBy,
  type NegotiationInput,
  NegotiationPaymentType,
  NegotiationStatus,
  type WithdrawNegotiationAndSwitchPetContextInput,
} from '@/shared-common/schema.generated';
import { updateChannelData } from '../chat-service/changesByMarketplace';
import { changePets } from '../chat-service/petContext';
import type { Conversation } from '../chat-service/records';
import { ApiError } from '../marketplace-api/ApiError';
import { type Call, signedIn } from '../marketplace-api/Call';
import { changeStatus } from './changeStatus';
import { closed, inVerification, open, paid, reservationStatusOf } from './statuses';

const { Buyer, Seller } = NegotiationInitiatedBy;

type Side = {
  call: Call;
  conversation: Conversation;
  status?: NegotiationStatus;
  isSeller: boolean;
  /** Whether the one who asks began the reservation. */
  isOwn: boolean;
  isSellerVerified: boolean;
};

const readSide = (
  call: Call,
  { channelId, paymentType }: Pick<NegotiationInput, 'channelId' | 'paymentType'>,
): Side => {
  const { user } = signedIn(call);
  const conversation = call.world.chat.conversations.get(channelId);
  if (!conversation?.members.has(user.id) || !conversation.data.listing)
    throw new ApiError('chat.unauthorizedToAccessChatChannel');
  const { listing, negotiation } = conversation.data;
  const isSeller = listing.userId === user.id;
  const seller = call.world.accounts.get(listing.userId)?.user;
  const isByPin = paymentType === NegotiationPaymentType.PayByPin;
  return {
    call,
    conversation,
    status: negotiation?.details?.status,
    isSeller,
    isOwn: negotiation?.initiatedBy === (isSeller ? Seller : Buyer),
    isSellerVerified: Boolean(seller?.isKYCVerified || (isByPin && seller?.payByPinKycVerified)),
  };
};

/** The amounts as the seller has set them; nothing where they can't be meant. */
const readAmounts = ({ metadata }: NegotiationInput) => {
  const { amount, depositAmount } = metadata ?? {};
  if (amount == null || (depositAmount ?? 0) > amount || (depositAmount ?? 0) < 0) return undefined;
  return { amount, depositAmount: depositAmount ?? 0 };
};

type Request = { input: NegotiationInput };
/** Does what is asked and answers whether it was allowed. What isn't changes nothing. */
const answer =
  (act: (side: Side, input: NegotiationInput) => boolean) =>
  ({ input }: Request, call: Call) => ({ success: act(readSide(call, input), input) });

const move = (
  { call, conversation }: Side,
  status: NegotiationStatus,
  options?: Parameters<typeof changeStatus>[3],
) => {
  changeStatus(call.world, conversation.id, status, options);
  return true;
};

const hasPayment = ({ paymentType }: NegotiationInput) => paymentType !== NegotiationPaymentType.PayByPin;

export const requestNegotiation = answer((side, input) => {
  if (side.status && !closed.includes(side.status)) return false;
  if (!side.isSeller) {
    return !input.metadata && move(side, NegotiationStatus.Requested, { initiatedBy: Buyer });
  }
  const metadata = readAmounts(input);
  if (!metadata || !side.isSellerVerified) return false;
  return move(side, NegotiationStatus.Requested, {
    metadata,
    initiatedBy: Seller,
    hasPayment: hasPayment(input),
  });
});

const isAsked = ({ status, isSeller, isOwn }: Side) =>
  isSeller && !isOwn && status === NegotiationStatus.Requested;

export const acceptNegotiation = answer((side, input) => {
  const metadata = readAmounts(input);
  if (!metadata || !isAsked(side) || !side.isSellerVerified) return false;
  return move(side, NegotiationStatus.Accepted, { metadata, hasPayment: hasPayment(input) });
});

export const awaitingKycNegotiation = answer((side, input) => {
  const { call, conversation, status, isSeller, isSellerVerified } = side;
  const metadata = readAmounts(input);
  if (!metadata || isSellerVerified) return false;
  if (isAsked(side)) return move(side, NegotiationStatus.AwaitingKycVerification, { metadata });
  const { negotiation } = conversation.data;
  if (!isSeller || !status || !negotiation?.details || !inVerification.includes(status)) return false;
  const details = { status, metadata: { ...negotiation.details.metadata, ...metadata } };
  updateChannelData(call.world, conversation.id, { negotiation: { ...negotiation, details } });
  return true;
});

const isOpen = ({ status }: Side) => status !== undefined && open.includes(status);

export const declineSellerNegotiation = answer(
  (side) => isOpen(side) && !side.isOwn && move(side, NegotiationStatus.SellerDeclined),
);

export const withdrawNegotiation = answer(
  (side) => isOpen(side) && side.isOwn && move(side, NegotiationStatus.Withdrawn),
);

export const completeNegotiation = answer(
  (side) =>
    side.status !== undefined &&
    paid.includes(side.status) &&
    !side.isSeller &&
    side.isSellerVerified &&
    move(side, NegotiationStatus.Completed),
);

export const withdrawNegotiationAndSwitchPetContext = (
  { input }: { input: WithdrawNegotiationAndSwitchPetContextInput },
  call: Call,
) => {
  const side = readSide(call, input);
  const advert = call.world.adverts.get(input.listingId);
  const isPetThere = advert?.pets.some(({ id }) => id === input.petId);
  const isSameAdvert = side.conversation.data.listing?.id === input.listingId;
  if (!advert || !isPetThere || !isSameAdvert || side.isSeller || !isOpen(side)) return {};
  move(side, NegotiationStatus.Withdrawn);
  changePets(call.world, side.conversation, advert, [input.petId]);
  return { channelId: input.channelId, petReservationStatus: reservationStatusOf(side.status) };
};
