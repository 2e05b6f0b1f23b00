/*
 * Lists the reasons for a report and takes in reports and analytics events. Reports on listings
 * and on users end up in the same list, world.sent.reports, once their subject is known to exist.
 * Events go to a list of their own.
 */
import {
  type MutationReportListingArgs,
  type MutationReportUserArgs,
  type MutationSendAnalyticsArgs,
  type QueryGetUserReportReasonArgs,
  ReportReasonEnum,
  UserReportReasonEnum,
  UserReportReasonScope,
} from '@/shared-common/schema.generated';
import { ApiError } from './ApiError';
import { type Answer, type Call, signedIn } from './Call';

/**
 * The Record type demands a list for each scope, so a new scope won't compile without one. Reasons
 * are answered in the order written here.
 */
const userReasons: Record<UserReportReasonScope, UserReportReasonEnum[]> = {
  [UserReportReasonScope.Chat]: [
    UserReportReasonEnum.SuspectedScam,
    UserReportReasonEnum.CrudeLanguageHarassment,
    UserReportReasonEnum.AdvertisingOrSpam,
    UserReportReasonEnum.OtherReason,
  ],
  [UserReportReasonScope.Profile]: [
    UserReportReasonEnum.FraudOrScam,
    UserReportReasonEnum.AnimalWelfareConcern,
    UserReportReasonEnum.Advertising,
    UserReportReasonEnum.OtherReason,
  ],
};

export const reportAnswers = {
  getReportReason: () => Object.values(ReportReasonEnum).map((reason) => ({ id: reason, reason })),
  reportListing: ({ input }: MutationReportListingArgs, { world }: Call) => {
    if (!world.adverts.has(input.listingId)) throw new ApiError('listing.notFound');
    world.sent.reports.push(input);
    return true;
  },
  // Without a context the reasons for a profile are given.
  getUserReportReason: ({ context }: QueryGetUserReportReasonArgs) =>
    userReasons[context ?? UserReportReasonScope.Profile].map((reason) => ({ reason })),
  reportUser: ({ input }: MutationReportUserArgs, call: Call) => {
    signedIn(call);
    // Checked before the push, so a report on an unknown user leaves no record.
    if (!call.world.accounts.has(input.userId)) throw new ApiError('user.notExists');
    call.world.sent.reports.push(input);
    return true;
  },
  sendAnalytics: ({ input }: MutationSendAnalyticsArgs, { world }: Call) => {
    // meta arrives as JSON text and is stored parsed. Malformed text makes JSON.parse throw before
    // the push, so no event is recorded.
    world.sent.events.push({ event: input.event, meta: JSON.parse(input.meta) });
    return true;
  },
} satisfies Record<string, Answer>;
