export { UserReportReasonEnum as UserReportReason } from '@/shared-common/schema.generated';
