/*
 * Works out which price and deposit the chat shows. The advert's amounts and those in the
 * negotiation's metadata are converted from cents, and the status decides which pair counts. A
 * previous price is given only when the agreed one differs from the advert's.
 */
import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import { getChannelPet } from '@/shared-frontend/chat/channelSubject';
import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';

/**
 * In these statuses the metadata may already hold the seller's price, but it doesn't count as
 * agreed yet and the advert's price stays on show.
 */
const inVerification: readonly NegotiationStatus[] = [
  NegotiationStatus.AwaitingKycVerification,
  NegotiationStatus.KycVerificationStarted,
  NegotiationStatus.KycVerificationSubmitted,
  NegotiationStatus.KycVerificationPassed,
  NegotiationStatus.KycVerificationFailed,
];

type Options = {
  channel: { data?: ChatChannelCustomData };
  language: string;
  marketplace: Pick<MarketplaceConfig, 'currency'>;
};

/** The price and deposit that the two have agreed on, or those of the advert. */
export const useNegotiationPrice = ({ channel, language, marketplace }: Options) => {
  const { data } = channel;
  const { status, metadata } = data?.negotiation?.details ?? {};
  const pet = getChannelPet(data);
  const regularPrice = transformPriceFromCents(data?.price?.value);
  // A pet with an id decides the deposit even if it has none of its own; the listing is asked only
  // when there is no such pet.
  const regularDeposit = transformPriceFromCents((pet?.id ? pet : data?.listing)?.depositAmount?.value);
  const agreedPrice = transformPriceFromCents(metadata?.amount, regularPrice);
  const agreedDeposit = transformPriceFromCents(metadata?.depositAmount, regularDeposit);
  // Tested by type and not by truthiness, so an agreed amount of 0 counts too. An amount without a
  // status is also taken as agreed.
  const isAgreed = typeof metadata?.amount === 'number' && !(status && inVerification.includes(status));
  // With an advert of 1000 and 90,000 cents in the metadata, an accepted negotiation shows 900
  // with 1000 as the previous price. While verification is going on it shows 1000 and no previous
  // price.
  const hasChanged = isAgreed && agreedPrice !== regularPrice;
  const format = (amount: number) => wholePriceFormatter(language, { amount }, marketplace.currency.code);

  return {
    currentPrice: format(hasChanged ? agreedPrice : regularPrice),
    previousPrice: hasChanged ? format(regularPrice) : null,
    deposit: format(isAgreed ? agreedDeposit : regularDeposit),
    metadata: {
      depositText: agreedDeposit > 0 ? 'chat:hasDeposit' : 'chat:noDeposit',
      rehomedText: status === NegotiationStatus.Completed ? 'chat:collectionConfirmed' : undefined,
    },
  };
};
