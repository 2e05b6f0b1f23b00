import { useApolloClient } from '@apollo/client/react';
import { equal } from '@wry/equality';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { useLookBeforeResend } from '@/services/lost-answers/useLookBeforeResend';
import { watchSession } from '@/services/session/watchSession';
import {
  type ChatBuyerApplicationFragment,
  GetBuyerApplicationDocument,
  useSubmitBuyerApplicationMutation,
} from '../buyerApplication.generated';
import type { BuyerApplicationQuestionAndAnswer } from '../questionnaire/getTranslatableQuestionnaire';

export type SubmitApplicationOptions = {
  listingId: string;
  notification: Pick<
    ReturnType<typeof useNotification>,
    'successNotification' | 'errorNotification' | 'graphqlErrorNotification'
  >;
  onSuccess: (application: ChatBuyerApplicationFragment) => void;
  onError?: () => void;
};

type Pairs = readonly BuyerApplicationQuestionAndAnswer[];

/** The variables under which the cache holds the person's last application. */
export const lastApplication = { input: {} };

const text = (name: string) => `buyerApplicationWizard:submitApplication.${name}`;
const inPairs = (application: ChatBuyerApplicationFragment) =>
  application.userQuestionnaire?.map(({ question, answer }) => [question, answer]);

/** Sends an application to a seller, who gets it once, also when the server's answer was lost on its way. */
export const useSubmitApplication = ({
  listingId,
  notification,
  onSuccess,
  onError,
}: SubmitApplicationOptions) => {
  const client = useApolloClient();
  const { resend, isLooking } = useLookBeforeResend(notification.graphqlErrorNotification);
  const run = useOneAtATime();

  const succeed = (application: ChatBuyerApplicationFragment) => {
    notification.successNotification(text('successMessage'));
    onSuccess(application);
  };
  const [submit, { loading }] = useSubmitBuyerApplicationMutation({
    onCompleted: ({ submitBuyerApplication }) => {
      if (submitBuyerApplication) return succeed(submitBuyerApplication);
      notification.errorNotification(text('errorMessage'));
      onError?.();
    },
    onError: (failure) => {
      notification.graphqlErrorNotification(failure);
      onError?.();
    },
  });

  const findReceived = async (userQuestionnaire: Pairs) => {
    const { data } = await client.query({
      query: GetBuyerApplicationDocument,
      variables: lastApplication,
      fetchPolicy: 'network-only',
    });
    const last = data?.buyerApplication;
    const isThisOne =
      last?.listingId === listingId &&
      equal(inPairs(last), inPairs({ userQuestionnaire: [...userQuestionnaire] }));
    return isThisOne ? last : undefined;
  };

  const send = (userQuestionnaire: BuyerApplicationQuestionAndAnswer[]) => {
    const isSameSession = watchSession();
    return submit({
      variables: { input: { listingId, userQuestionnaire } },
      // The next seller is told the same, unless somebody else is signed in by now.
      update: (cache, { data }) => {
        const buyerApplication = data?.submitBuyerApplication;
        if (!buyerApplication || !isSameSession()) return;
        cache.writeQuery({
          query: GetBuyerApplicationDocument,
          variables: lastApplication,
          data: { buyerApplication },
        });
      },
    });
  };

  return {
    send: (userQuestionnaire: BuyerApplicationQuestionAndAnswer[]) =>
      run(() =>
        resend(
          () => findReceived(userQuestionnaire),
          async (received) => {
            if (!received) return send(userQuestionnaire);
            succeed(received);
            return undefined;
          },
        ),
      ),
    submitting: loading || isLooking,
  };
};
