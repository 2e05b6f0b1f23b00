import { useFetchUserIdentityStatus } from '@/features/id-verification/useFetchUserIdentityStatus';
import { type MinimalUserFragment, useGetUserKycStatusQuery } from '@/services/user/user.generated';

/** What both the operator and the payment provider know of the user's identity. */
export const useIdVerificationRecord = (user: MinimalUserFragment) => {
  const { data } = useGetUserKycStatusQuery({ variables: { input: { userId: user.id } } });
  return {
    ...useFetchUserIdentityStatus({ user }),
    isUserIdVerifiedByPaymentProvider: data?.getUserKYCStatus?.status === 'Verified',
  };
};
