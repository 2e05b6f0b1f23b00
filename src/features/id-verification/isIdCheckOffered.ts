import { MyIdVerificationStatus } from '@/shared-common/schema.generated';

type Options = {
  identityVerificationEnabled?: boolean | null;
  status?: MyIdVerificationStatus | null;
};

/** Whether a person can have their identity checked: not while one check is looked at, nor after it went well. */
export const isIdCheckOffered = ({ identityVerificationEnabled, status }: Options) =>
  Boolean(identityVerificationEnabled) &&
  status !== MyIdVerificationStatus.Pending &&
  status !== MyIdVerificationStatus.Verified;
