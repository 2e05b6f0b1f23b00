import type { AnyObjectSchema } from 'yup';
import { ReportReason, UserReportReason } from '@/shared-common/enums/ReportReason';
import { UserReportReasonScope } from '@/shared-common/schema.generated';
import { optionalEmail, requiredEmail, requiredPersonName, requiredRecord } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';

const { string } = schemaBuilder;

const uuid = string().required().isUuid();
const details = string().trim().max(3000);

const userReportFields = {
  userId: uuid,
  reason: string().oneOf(Object.values(UserReportReason)).required(),
  details: details
    .notRequired()
    .when('reason', ([reason], schema) =>
      reason === UserReportReason.OtherReason ? details.required().min(5) : schema,
    ),
};

/** For a form whose reasons the server has offered: it may know more of them than this app. */
export const withOfferedReasons = <TSchema extends AnyObjectSchema>(schema: TSchema) =>
  schema.shape({ reason: string().required() });

export const ReportUserSchema = requiredRecord({
  ...userReportFields,
  context: string().oneOf([UserReportReasonScope.Profile]).required(),
  email: optionalEmail.max(100),
  firstName: requiredPersonName.notRequired().max(100),
});

export const ReportChatUserSchema = requiredRecord({
  ...userReportFields,
  context: string().oneOf([UserReportReasonScope.Chat]).required(),
  conversationId: string().required(),
});

export const ReportListingSchema = requiredRecord({
  listingId: uuid,
  email: requiredEmail.max(100),
  firstName: requiredPersonName.max(100).label('First name'),
  details: details.required(),
  reason: string().oneOf(Object.values(ReportReason)).required(),
});
