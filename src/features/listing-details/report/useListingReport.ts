/*
 * Runs the report form: it loads the possible reasons and, with a session, the person's name and
 * email, then validates and sends the report. Account data flows from the query through an effect
 * into the form, and from there through the resolver to the mutation. onSubmit tells the caller
 * whether the report went out, so closing the form is left to the caller.
 */
import { useEffect } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { ReportReason } from '@/shared-common/enums/ReportReason';
import type { ReportListingInput } from '@/shared-common/schema.generated';
import { firstLetterToLowerCase } from '@/shared-common/urls/userHandle';
import { ReportListingSchema, withOfferedReasons } from '@/shared-common/validation/reportSchemas';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { makeReportReasonOptions } from '@/shared-frontend/reports/makeReportReasonOptions';
import {
  useGetReportReasonQuery,
  useGetUserForListingReportQuery,
  useReportListingMutation,
} from '../listingDetails.generated';

type Options = {
  notification: Pick<ReturnType<typeof useNotification>, 'successNotification' | 'graphqlErrorNotification'>;
  listingId: string;
  isAuthorized: boolean;
};

/**
 * What the form holds before validation. The reason may still be '' here, whereas the mutation
 * takes the ReportListingInput that the resolver produces.
 */
export type ReportValues = {
  listingId: string;
  firstName: string;
  email: string;
  reason: ReportReason | '';
  details: string;
};

/**
 * Made once for the module, so that renders don't each build a new resolver.
 */
const resolver = validationResolverFactory<ReportValues, unknown, ReportListingInput>(
  withOfferedReasons(ReportListingSchema),
);

export const useListingReport = ({ notification, listingId, isAuthorized }: Options) => {
  const { data: reasons, loading: areReasonsLoading } = useGetReportReasonQuery();
  const { data: reporter, loading: isReporterLoading } = useGetUserForListingReportQuery({
    skip: !isAuthorized,
  });
  // With onError given, a failed mutation resolves without data instead of rejecting. That is why
  // send tests data and needs no try.
  const [report, { loading: isSending }] = useReportListingMutation({
    onError: notification.graphqlErrorNotification,
  });

  // Tests isAuthorized as well as the data, so that no account details are used without a session.
  // Anything missing becomes '', which keeps its field visible.
  const firstName = (isAuthorized && reporter?.me?.generalInformations?.firstName) || '';
  const email = (isAuthorized && reporter?.me?.contactDetails?.email) || '';
  const form = useForm<ReportValues, unknown, ReportListingInput>({
    mode: 'onBlur',
    resolver,
    defaultValues: { listingId, firstName, email, reason: '', details: '' },
  });
  const { setValue, getValues, reset } = form;
  const { errors } = form.formState;

  // Both go with the session. The report itself waits: anybody may send one.
  useEffect(() => {
    // The defaults are taken when the form is set up, and the account may arrive later, so its
    // values are written in here. Signing out writes '' over them in the same way.
    setValue('firstName', firstName);
    setValue('email', email);
  }, [firstName, email, setValue]);

  const send = async (input: ReportListingInput) => {
    const { data } = await report({ variables: { input } });
    if (!data) return false;
    notification.successNotification('listingDetails:reportModal.success');
    // Keeps the listing, name and email but clears the reason and details. reset also makes these
    // values the new defaults, so the form is no longer dirty and the submit button is disabled
    // until the next change.
    reset({ ...getValues(), reason: '', details: '' });
    return true;
  };

  // Null reasons drop out of the options because flatMap adds nothing for an empty array. Each
  // label key starts its reason with a small letter.
  return {
    // What an account holds is only asked for again when the rules refuse it.
    hiddenFields: { firstName: !!firstName && !errors.firstName, email: !!email && !errors.email },
    reasonOptions: makeReportReasonOptions(
      (reasons?.getReportReason ?? []).flatMap(({ reason }) => reason ?? []),
      (reason) => `reportReason:${firstLetterToLowerCase(reason)}`,
    ),
    loading: areReasonsLoading || isReporterLoading || isSending,
    form,
    // handleSubmit doesn't hand back what its callback returns, so the outcome is carried out
    // through isSent. When validation refuses the values the callback doesn't run, and isSent
    // stays false.
    onSubmit: async () => {
      let isSent = false;
      await form.handleSubmit(async (values) => {
        isSent = await send(values);
      })();
      return isSent;
    },
  };
};
