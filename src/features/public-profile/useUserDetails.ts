import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { isRefusedWith } from '@/services/graphql/serverErrors';
import type { UserDetailsRouteParams } from './UserDetailsRouteParams';
import { useBreederProfileViewedTracking } from './useBreederProfileViewedTracking';
import { useFormattedUsers } from './useFormattedUsers';
import { useGetUserProfileDetailsQuery } from './userProfile.generated';

export const useUserDetails = () => {
  const { userId = '', ostrell_source, openChatOnMount } = useUnwrapParams<UserDetailsRouteParams>();
  const { data, loading, error, refetch } = useGetUserProfileDetailsQuery({
    variables: { id: userId },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const found = data?.getUser;
  const [user] = useFormattedUsers(found ? [found] : undefined);
  useBreederProfileViewedTracking(user, ostrell_source);
  return {
    user,
    loading,
    openChatOnMount,
    /** Why nobody could be loaded. A user that the server doesn't know is no failure. */
    failure: isRefusedWith(error, 'user.notExists') ? undefined : error,
    retry: () => {
      // A failure shows on the screen again.
      refetch().catch(() => undefined);
    },
  };
};
