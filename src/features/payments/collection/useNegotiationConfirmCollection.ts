import { useApolloClient } from '@apollo/client/react';
import { format } from 'date-fns/format';
import { useRef, useState } from 'react';
import { DOUBLE_TAP } from '@/mobile-ui-library/doubleTap';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { useIsInSight } from '@/navigation/useIsInSight';
import { isRefusal } from '@/services/graphql/serverErrors';
import { findOutcome } from '@/services/lost-answers/findOutcome';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { getBenefit, isCollectedAlready } from '../askAboutCollection';
import {
  type IsEligibleForPetPaymentBenefitQuery,
  useChatNegotiationCompleteMutation,
} from '../payments.generated';
import type { ConfirmCollectionRouteParams } from '../paymentsRoutes';
import { awaitedCollections } from './awaitedCollections';
import { getConfirmCollectionStep, type StepName } from './confirmCollectionSteps';

type Eligibility = IsEligibleForPetPaymentBenefitQuery['isEligibleForPetPaymentBenefit'];

type Options = Partial<ConfirmCollectionRouteParams> & {
  isActionEnabled: boolean;
  notification: ReturnType<typeof useNotification>;
  marketplace: Pick<MarketplaceConfig, 'listing'>;
  onEligibilityResponse: (answer?: Eligibility) => void;
};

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
  numberOfPets = 0,
  listingSlug = '',
  metadata = {},
  onEligibilityResponse,
}: Options) => {
  const client = useApolloClient();
  const isInSight = useIsInSight();
  const [isPetConfirmedModalShown, setIsPetConfirmedModalShown] = useState(false);
  const [isPetUnderAgeModalShown, setIsPetUnderAgeModalShown] = useState(false);
  const [loading, setLoading] = useState(false);
  /** Both steps have their button in one place, and the second one releases the money. */
  const steppedAt = useRef(0);
  const run = useOneAtATime();
  const [complete] = useChatNegotiationCompleteMutation();

  const tellFailure = (failure?: unknown) => {
    if (failure) notification.graphqlErrorNotification(failure);
    // Without the server's word nobody knows whether it has failed.
    if (!failure || isRefusal(failure))
      notification.errorNotification('negotiation:paymentConfirmed.actions.confirmCollection.errorMessage');
  };

  const completeNegotiation = async () => {
    // Before the money is released: who leaves without an answer is still offered the insurance.
    if (petPaymentId) await awaitedCollections.keep({ petPaymentId, numberOfPets, listingSlug, metadata });
    const find = async () => petPaymentId && isCollectedAlready(client, petPaymentId);
    const send = async () => {
      const { data } = await complete({ variables: { input: { channelId } } });
      return data?.completeNegotiation?.success || find();
    };
    if (!(await findOutcome(send, find))) return tellFailure();
    const benefit = petPaymentId ? await getBenefit(client, petPaymentId) : undefined;
    // Whoever has left may be in the middle of something: the app asks again when the form disturbs nothing.
    if (petPaymentId && !isInSight()) return;
    // The app may have asked by itself meanwhile, or belong to somebody else.
    if (petPaymentId && !(await awaitedCollections.take(petPaymentId))) return;
    notification.successNotification('negotiation:paymentConfirmed.actions.confirmCollection.successMessage');
    onEligibilityResponse(benefit);
  };

  const handleCompleteNegotiation = () =>
    run(async () => {
      setLoading(true);
      await completeNegotiation().catch(tellFailure);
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
