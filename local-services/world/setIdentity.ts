import { IdentityStatus, MyIdVerificationStatus } from '@/shared-common/schema.generated';
import type { Account } from './records';

/** What the operator says of a person's papers. Others see only whether they were verified. */
export const setIdentity = (account: Account, status: MyIdVerificationStatus, now: number) => {
  const isVerified = status === MyIdVerificationStatus.Verified;
  account.identity = { status, updatedAt: new Date(now).toISOString() };
  account.user.isUserIdentityVerified = isVerified;
  account.user.identityStatus = isVerified ? IdentityStatus.Verified : null;
};
