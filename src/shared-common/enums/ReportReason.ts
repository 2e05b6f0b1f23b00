export { UserReportReasonEnum as UserReportReason } from '@/shared-common/schema.generated';

export const ReportReason = {
  AgainstAdPostingRules: 'AgainstAdPostingRules',
  WelfareConcernUnwellPets: 'WelfareConcernUnwellPets',
  SpamFakeAlert: 'SpamFakeAlert',
  IssueWithAdvertiser: 'IssueWithAdvertiser',
  IncorrectMisleadingPetDescription: 'IncorrectMisleadingPetDescription',
  LicenseRequired: 'LicenseRequired',
  Other: 'Other',
} as const;
export type ReportReason = (typeof ReportReason)[keyof typeof ReportReason];
