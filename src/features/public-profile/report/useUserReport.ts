import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import {
  type ReportUserInput,
  UserReportReasonEnum,
  UserReportReasonScope,
} from '@/shared-common/schema.generated';
import {
  ReportChatUserSchema,
  ReportUserSchema,
  withOfferedReasons,
} from '@/shared-common/validation/reportSchemas';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { makeReportReasonOptions } from '@/shared-frontend/reports/makeReportReasonOptions';
import { useGetUserReportReasonsQuery, useReportUserMutation } from '../userProfile.generated';

export type ReportSubject = {
  context: UserReportReasonScope;
  /** The conversation, for a report from a chat. */
  channelId?: string;
  user: { id: string; name: string };
};

export type UserReportValues = Pick<ReportUserInput, 'context' | 'userId' | 'conversationId'> & {
  reason: UserReportReasonEnum | '';
  details: string;
};

type Options = {
  subject: ReportSubject;
  visible: boolean;
  notification: Pick<ReturnType<typeof useNotification>, 'successNotification' | 'graphqlErrorNotification'>;
  onSuccess: () => void;
};

const resolvers = {
  [UserReportReasonScope.Chat]: validationResolverFactory<UserReportValues, unknown, ReportUserInput>(
    withOfferedReasons(ReportChatUserSchema),
  ),
  [UserReportReasonScope.Profile]: validationResolverFactory<UserReportValues, unknown, ReportUserInput>(
    withOfferedReasons(ReportUserSchema),
  ),
};

export const useUserReport = ({ subject, visible, notification, onSuccess }: Options) => {
  const { context, channelId, user } = subject;
  const {
    data,
    loading: areReasonsLoading,
    refetch,
  } = useGetUserReportReasonsQuery({ variables: { context } });
  const reasons = (data?.getUserReportReason ?? []).flatMap((option) => option?.reason ?? []);
  const hasReasons = reasons.length > 0;
  const [report, { loading: isSending }] = useReportUserMutation({
    onError: notification.graphqlErrorNotification,
  });

  const values: UserReportValues = {
    context,
    userId: user.id,
    reason: hasReasons ? UserReportReasonEnum.OtherReason : '',
    details: '',
    ...(context === UserReportReasonScope.Chat && { conversationId: channelId }),
  };
  const form = useForm<UserReportValues, unknown, ReportUserInput>({
    mode: 'onBlur',
    resolver: resolvers[context],
    defaultValues: values,
  });

  const opening = useRef(0);
  const begin = useEffectEvent(() => {
    opening.current += 1;
    form.reset(values);
    // Without reasons nothing can be reported: a list that failed is asked for again.
    if (visible && !hasReasons && !areReasonsLoading) refetch().catch(() => undefined);
  });
  useEffect(() => {
    begin();
  }, [visible, context, channelId, user.id]);

  // They may come when somebody has begun to write.
  const offerReasons = useEffectEvent(() => {
    const details = form.getValues('details');
    form.reset(values);
    form.setValue('details', details, { shouldDirty: true });
  });
  useEffect(() => {
    offerReasons();
  }, [hasReasons]);

  const send = async (input: ReportUserInput) => {
    const sentFrom = opening.current;
    const result = await report({ variables: { input } });
    if (!result.data) return;
    notification.successNotification('userReport:success');
    // A slow report may end when the next one is being written.
    if (opening.current === sentFrom) onSuccess();
  };

  return {
    loading: areReasonsLoading || isSending,
    form,
    reasonOptions: makeReportReasonOptions(reasons, (reason) => `userReport:reportReason.${reason}`),
    submitReport: () => form.handleSubmit(send)(),
  };
};
