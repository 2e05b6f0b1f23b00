import { useGetMyIdVerificationQuery } from '@/services/analytics/analytics.generated';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { IdentityStatus, MyIdVerificationStatus } from '@/shared-common/schema.generated';
import { isIdCheckOffered } from './isIdCheckOffered';

export const isPending = (status?: MyIdVerificationStatus | null) =>
  status === MyIdVerificationStatus.Pending;
export const isVerified = (status?: MyIdVerificationStatus | null) =>
  status === MyIdVerificationStatus.Verified;

type Options = { user?: Pick<MinimalUserFragment, 'identityVerificationEnabled' | 'identityStatus'> };

/** What the operator knows of the own identity: asked anew by each reader, told to all of them. */
export const useFetchUserIdentityStatus = ({ user }: Options) => {
  const { data, refetch } = useGetMyIdVerificationQuery({ fetchPolicy: 'network-only' });
  const { updatedAt } = data?.getMyIdVerification ?? {};
  // Until there is an answer, a verified person isn't asked to be verified again.
  const known =
    user?.identityStatus === IdentityStatus.Verified ? MyIdVerificationStatus.Verified : undefined;
  const status = data ? data.getMyIdVerification?.status : known;
  const identityVerified = isVerified(status);
  return {
    /** Names that the check has set are neither edited nor validated. */
    validationFreeFields: identityVerified ? ['firstName', 'lastName'] : [],
    identityVerificationEnabled: user?.identityVerificationEnabled,
    isCheckOffered: isIdCheckOffered({ ...user, status }),
    myIdVerificationStatus: status,
    identityVerificationPending: isPending(status),
    identityVerified,
    getMyIdVerificationStatus: () => refetch(),
    myIdVerificationUpdatedAt: updatedAt,
  };
};
