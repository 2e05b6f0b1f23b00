import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { useForm } from '@/mobile-ui-library/form/useForm';
import { getTranslationKey, UNKNOWN_ERROR_KEY } from '@/services/graphql/getTranslationKey';
import { getGraphQLErrors } from '@/services/graphql/serverErrors';
import { useLookBeforeResend } from '@/services/lost-answers/useLookBeforeResend';
import { useStoreSurely } from '@/services/lost-answers/useStoreSurely';
import { fetchUser } from '@/services/user/fetchUser';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import type { PhoneNumberInput } from '@/shared-common/schema.generated';
import type { PhoneNumberOtpValues } from '../PhoneNumberOtpValues';
import { useSendOtpCodeMutation, useVerifyOtpCodeMutation } from '../phoneVerification.generated';
import { getValidPhoneNumber } from './getValidPhoneNumber';

type Options = {
  form: Pick<ReturnType<typeof useForm<PhoneNumberOtpValues>>, 'getValues' | 'trigger'>;
  graphqlErrorNotification: (failure: unknown) => void;
};

const isProved = (
  { contactDetails, verifications }: MinimalUserFragment,
  { countryCode, number }: PhoneNumberInput,
) => {
  const stored = contactDetails?.phoneNumber;
  const isThisOne = stored?.countryCode === countryCode && stored.number === number;
  return isThisOne && Boolean(verifications?.phoneNumber);
};

/** Has a code sent and checked. Each request gives whether it was made and went well. */
export const usePhoneCodeMutations = ({ form, graphqlErrorNotification }: Options) => {
  const client = useApolloClient();
  const [serverError, setServerError] = useState<string>();
  const [send, { loading: isSending }] = useSendOtpCodeMutation({ onError: graphqlErrorNotification });
  const [verify, { loading: isVerifying }] = useVerifyOtpCodeMutation();
  const { storeSurely, isLooking: isAsking } = useStoreSurely();

  const { resend, isLooking } = useLookBeforeResend(graphqlErrorNotification);

  /** A code is taken once: after a lost answer the account tells whether it was right. */
  const findProof = async (phoneNumber: PhoneNumberInput) => {
    const user = await fetchUser(client);
    return user && isProved(user, phoneNumber) ? { data: true } : undefined;
  };
  /** Asks the account at once, too: whoever has closed the window tries no second time. */
  const prove = (phoneNumber: PhoneNumberInput, verificationCode: string) =>
    storeSurely(
      () => verify({ variables: { input: { phoneNumber, verificationCode } } }),
      (user) => isProved(user, phoneNumber),
    ).then(
      () => ({ data: true }),
      (error: unknown) => {
        const [refusal] = getGraphQLErrors(error);
        if (refusal) setServerError(getTranslationKey(refusal));
        else graphqlErrorNotification(error);
        return { error };
      },
    );

  const attempt = async (
    fields: (keyof PhoneNumberOtpValues)[],
    request: (values: PhoneNumberOtpValues) => Promise<{ data?: unknown } | undefined>,
  ) => {
    setServerError(undefined);
    if (!(await form.trigger(fields))) return false;
    const answer = await request(form.getValues()).catch(() => setServerError(UNKNOWN_ERROR_KEY));
    return Boolean(answer?.data);
  };

  return {
    /** A key of the string table. */
    serverError,
    loading: isSending || isVerifying || isLooking || isAsking,
    sendCode: () =>
      attempt(['phoneNumber'], ({ phoneNumber }) =>
        send({ variables: { input: { phoneNumber: getValidPhoneNumber(phoneNumber) } } }),
      ),
    verifyCode: () =>
      attempt(['phoneNumber', 'verificationCode'], ({ verificationCode, ...values }) => {
        const phoneNumber = getValidPhoneNumber(values.phoneNumber);
        return resend<{ data?: unknown }, { data?: unknown; error?: unknown }>(
          () => findProof(phoneNumber),
          async (proof) => proof ?? prove(phoneNumber, verificationCode),
        );
      }),
  };
};
