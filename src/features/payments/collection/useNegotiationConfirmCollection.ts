import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { format } from 'date-fns/format';
import { useRef, useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { isConnectionLost } from '@/services/network/isConnectionLost';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { PetPaymentStatus } from '@/shared-common/schema.generated';
import {
  GetPetPaymentDocument,
  IsEligibleForPetPaymentBenefitDocument,
  type IsEligibleForPetPaymentBenefitQuery,
  useChatNegotiationCompleteMutation,
} from '../payments.generated';
import type { ConfirmCollectionRouteParams } from '../paymentsRoutes';
import { getConfirmCollectionStep, type StepName } from './confirmCollectionSteps';

type Eligibility = IsEligibleForPetPaymentBenefitQuery['isEligibleForPetPaymentBenefit'];

type Options = Partial<Omit<ConfirmCollectionRouteParams, 'metadata' | 'listingSlug'>> & {
  isActionEnabled: boolean;
  notification: ReturnType<typeof useNotification>;
  marketplace: Pick<MarketplaceConfig, 'listing'>;
  onEligibilityResponse: (answer?: Eligibility) => void;
};

/** Both steps have their button in one place, and the second one releases the money. */
const DOUBLE_TAP = 400;

const getWeeks = ({ listing }: Options['marketplace'], category = '') => {
  const weeks: Partial<Record<string, number>> = listing.readyToLeave;
  return weeks[category] ?? '';
};

export const useNegotiationConfirmCollection = ({
  channelId = '',
  petPaymentId,
  isActionEnabled,
  notification,
  marketplace,
  category,
  daysToCollection = null,
  recommendedCollectionDate,
  numberOfPets,
  onEligibilityResponse,
}: Options) => {
  const client = useApolloClient();
  const [isPetConfirmedModalShown, setIsPetConfirmedModalShown] = useState(false);
  const [isPetUnderAgeModalShown, setIsPetUnderAgeModalShown] = useState(false);
  const [loading, setLoading] = useState(false);
  const steppedAt = useRef(0);
  const run = useOneAtATime();
  const [complete] = useChatNegotiationCompleteMutation({ onError: notification.graphqlErrorNotification });

  /** What the server refuses to tell counts as no. Without a connection nobody can tell, so the press is made again. */
  const ask = <TData>(query: TypedDocumentNode<TData, { petPaymentId: string }>, id: string) =>
    client
      .query({ query, variables: { petPaymentId: id }, fetchPolicy: 'network-only' })
      .then(({ data }) => data)
      .catch((failure) => {
        if (isConnectionLost(failure)) throw failure;
        return undefined;
      });

  // The answer may have been lost, not the work, and the server refuses a second completion.
  const isCollectedAlready = async (id: string) =>
    (await ask(GetPetPaymentDocument, id))?.getPetPayment?.state === PetPaymentStatus.Completed;

  const completeNegotiation = async () => {
    const { data, error } = await complete({ variables: { input: { channelId } } });
    const isCollected =
      data?.completeNegotiation?.success || (petPaymentId && (await isCollectedAlready(petPaymentId)));
    if (!isCollected) {
      if (isConnectionLost(error)) return;
      notification.errorNotification('negotiation:paymentConfirmed.actions.confirmCollection.errorMessage');
      return;
    }
    const benefit = petPaymentId
      ? (await ask(IsEligibleForPetPaymentBenefitDocument, petPaymentId))?.isEligibleForPetPaymentBenefit
      : undefined;
    notification.removeErrors();
    notification.successNotification('negotiation:paymentConfirmed.actions.confirmCollection.successMessage');
    onEligibilityResponse(benefit);
  };

  const handleCompleteNegotiation = () =>
    run(async () => {
      setLoading(true);
      await completeNegotiation().catch(notification.graphqlErrorNotification);
      setLoading(false);
    });

  const isFirstStep = !isPetConfirmedModalShown && !isPetUnderAgeModalShown;
  const handleClick = async () => {
    if (Date.now() - steppedAt.current < DOUBLE_TAP) return;
    if (!isFirstStep) return handleCompleteNegotiation();
    steppedAt.current = Date.now();
    if (daysToCollection === null) setIsPetConfirmedModalShown(true);
    else setIsPetUnderAgeModalShown(true);
  };

  const laterStep: StepName = isPetUnderAgeModalShown ? 'underAge' : 'confirm';
  const enabledStep: StepName = isFirstStep ? 'start' : laterStep;
  return {
    loading,
    isPetConfirmedModalShown,
    isPetUnderAgeModalShown,
    ...getConfirmCollectionStep(isActionEnabled ? enabledStep : 'disabled', numberOfPets),
    subheadingI18nValues: isPetUnderAgeModalShown
      ? {
          numberOfWeeks: getWeeks(marketplace, category),
          days: daysToCollection,
          count: daysToCollection ?? 0,
          recommendedDate: recommendedCollectionDate ? format(recommendedCollectionDate, 'EEEE do LLLL') : '',
        }
      : null,
    disabledSubmit: !isActionEnabled || loading,
    handleClick,
  };
};
