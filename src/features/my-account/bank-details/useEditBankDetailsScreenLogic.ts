import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { BankDetails } from '@/features/payments/BankDetails';
import {
  GetUserBankAccountDetailsDocument,
  useUpdateUserBankAccountDetailsMutation,
} from '@/features/payments/payments.generated';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { logger } from '@/services/logger/logger';
import { t } from '@/translations/i18n';
import { getRedactedAccountNumber } from './redactAccountNumber';

type State =
  | { name: 'fetching-data' }
  | { name: 'fetching-data-failed'; error: string; action: () => void }
  | { name: 'editing'; action: (details: BankDetails) => void }
  | { name: 'submitting' };

const NO_DETAILS = 'Failed to fetch account details';

/** In words: what the network layer says of its own failures is for the log. */
const describe = (failure: Error) =>
  failure.message === NO_DETAILS ? NO_DETAILS : t(getFailureKey(failure, 'common:unknownErrorMobile'));

/** The account to which buyers' payments go. */
export const useEditBankDetailsScreenLogic = () => {
  const navigation = useNavigation();
  const client = useApolloClient();
  const notification = useNotification();
  const [updateDetails] = useUpdateUserBankAccountDetailsMutation();
  const [state, setState] = useState<State>({ name: 'fetching-data' });
  const [defaultAccountDetails, setDefaultAccountDetails] = useState<BankDetails>();

  const report = (error: unknown, operation: string) => {
    logger.recordError(error, `useEditBankDetailsScreenLogic, ${operation}`);
    if (CombinedGraphQLErrors.is(error) || ServerError.is(error))
      notification.graphqlErrorNotification(error);
    else notification.errorNotification(getFailureKey(error, 'common:unknownErrorMobile'));
  };

  const submitAccountDetails = async ({ accountNumber, routingNumber }: BankDetails) => {
    setState({ name: 'submitting' });
    const input = { accountNumber, routingNumber };
    const isSaved = await updateDetails({ variables: { input } }).then(
      () => true,
      (error) => {
        report(error, 'submitAccountDetails');
        return false;
      },
    );
    setState({ name: 'editing', action: submitAccountDetails });
    if (!isSaved) return;
    notification.successNotification('petPayment:bankDetails.editSuccessful');
    if (navigation.isFocused()) navigation.goBack();
  };

  const fetchAccountDetails = async () => {
    // Not even the cache keeps a whole account number.
    const { data } = await client.query({
      query: GetUserBankAccountDetailsDocument,
      fetchPolicy: 'no-cache',
    });
    const [details] = data?.getUserBankAccountDetails ?? [];
    if (!details) throw new Error(NO_DETAILS);
    setDefaultAccountDetails({
      accountNumber: getRedactedAccountNumber(details.accountNumber),
      routingNumber: details.routingNumber ?? '',
    });
    setState({ name: 'editing', action: submitAccountDetails });
  };

  const load = () =>
    fetchAccountDetails().catch((error: Error) => {
      setState({ name: 'fetching-data-failed', error: describe(error), action: getAccountDetails });
      report(error, 'fetchAccountDetails');
    });
  const getAccountDetails = () => {
    notification.removeErrors();
    setState({ name: 'fetching-data' });
    load();
  };

  const loadFirst = useEffectEvent(() => {
    load();
  });
  useEffect(() => loadFirst(), []);

  return { state, defaultAccountDetails };
};
