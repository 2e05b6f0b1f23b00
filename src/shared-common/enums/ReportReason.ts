import { ReportReasonEnum } from '@/shared-common/schema.generated';

export const ReportReason = {
  AgainstAdPostingRules: ReportReasonEnum.AgainstAdPostingRules,
  WelfareConcernUnwellPets: ReportReasonEnum.WelfareConcernUnwellPets,
  SpamFakeAlert: ReportReasonEnum.SpamFakeAlert,
  IssueWithAdvertiser: ReportReasonEnum.IssueWithAdvertiser,
  IncorrectMisleadingPetDescription: ReportReasonEnum.IncorrectMisleadingPetDescription,
  LicenseRequired: ReportReasonEnum.LicenseRequired,
  Other: ReportReasonEnum.Other,
} as const;
export type ReportReason = ReportReasonEnum;
