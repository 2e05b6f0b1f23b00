import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { NegotiationStatus } from '@/shared-common/schema.generated';
import { finalStatuses, getChannelPets } from '@/shared-frontend/chat/channelSubject';
import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';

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
  const { status, metadata: held } = data?.negotiation?.details ?? {};
  // Nobody stands by the price of a reservation that is over: who asks again begins with the advert's.
  const metadata = status && finalStatuses.includes(status) ? undefined : held;
  const pets = getChannelPets(data);
  const regularPrice = transformPriceFromCents(data?.price?.value);
  // The price is that of all pets, and so is the deposit within it.
  const regularDeposit = (pets[0]?.id ? pets : [data?.listing])
    .map((subject) => transformPriceFromCents(subject?.depositAmount?.value))
    .reduce((total, deposit) => total + deposit, 0);
  const agreedPrice = transformPriceFromCents(metadata?.amount, regularPrice);
  const agreedDeposit = transformPriceFromCents(metadata?.depositAmount, regularDeposit);
  const isAgreed = typeof metadata?.amount === 'number' && !(status && inVerification.includes(status));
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
