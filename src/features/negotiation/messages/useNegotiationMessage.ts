import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import type { ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { findMessageMetaValueByKey } from '@/shared-frontend/chat/messageKinds';
import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import type { NegotiationViewModel } from '../model/useNegotiation';

export type NegotiationMessage = Pick<ChatMessage, 'custom_type' | 'created_at' | 'sorted_metaarray'>;

export type NegotiationMessageModel = {
  customType?: string;
  isHistoric: boolean;
  withAction: boolean;
  isSellerVerified: boolean;
  isInitiatedBySeller: boolean;
  formattedPrice: string;
  petName?: string;
  numberOfPets: number;
};

type Options = {
  message: NegotiationMessage;
  marketplace: Pick<MarketplaceConfig, 'currency'>;
  /** Missing where the conversation is about no advert; then there is nothing to say. */
  negotiation?: Pick<NegotiationViewModel, 'negotiation' | 'currentUser'>;
  language: string;
  isNegotiationEnabled: boolean;
};

const sellerVerification: readonly string[] = [
  NegotiationStatus.AwaitingKycVerification,
  NegotiationStatus.KycVerificationStarted,
  NegotiationStatus.KycVerificationSubmitted,
  NegotiationStatus.KycVerificationFailed,
];

/** The status whose message is live for the viewer: the other side's steps leave the last one of the own side live. */
const getLiveStatus = ({ negotiation, currentUser }: NonNullable<Options['negotiation']>) => {
  const status = negotiation.details?.status;
  if (currentUser.isBuyer && status && sellerVerification.includes(status))
    return NegotiationStatus.Requested;
  return currentUser.isSeller && status === NegotiationStatus.AwaitingBalancePaymentConfirmation
    ? NegotiationStatus.DepositPaymentConfirmed
    : status;
};

/** Times that can't be read compare as false, so that the status alone decides. */
const isFromEarlierNegotiation = (createdAt?: Date | string, startedAt?: string) =>
  new Date(createdAt ?? Number.NaN).getTime() < new Date(startedAt ?? Number.NaN).getTime();

const isText = (value: unknown, expected: string) => String(value).toLowerCase() === expected;

/** What a negotiation's system message says, and whether its buttons still act. */
export const useNegotiationMessage = ({
  message,
  marketplace,
  negotiation,
  language,
  isNegotiationEnabled,
}: Options): NegotiationMessageModel | undefined => {
  if (!negotiation) return undefined;
  const read = (key: string): unknown => {
    const value = findMessageMetaValueByKey(message, key);
    return Array.isArray(value) ? value[0] : value;
  };
  const liveStatus = getLiveStatus(negotiation);
  const isHistoric =
    !liveStatus ||
    message.custom_type !== liveStatus ||
    isFromEarlierNegotiation(message.created_at, negotiation.negotiation.startedAt);
  const amount = Number.parseInt(String(read('amount')), 10) || 0;
  const petName = read('petName');

  return {
    customType: message.custom_type,
    isHistoric,
    withAction: isNegotiationEnabled && !isHistoric,
    isSellerVerified: isText(read('isKycVerified'), 'true'),
    isInitiatedBySeller: isText(read('initiatedBy'), 'seller'),
    formattedPrice: wholePriceFormatter(language, { amount: amount / 100 }, marketplace.currency.code),
    petName: petName == null ? undefined : String(petName),
    numberOfPets: Number(read('numberOfPets') ?? 1),
  };
};
