import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { Coordinates } from '@/platform/devicePosition';
import { getGraphQLErrors } from '@/services/graphql/errors';
import { useFindNearestSearchLocationV3LazyQuery } from '../filters.generated';
import { isOvertaken } from './isOvertaken';

type Notification = Pick<
  ReturnType<typeof useNotification>,
  'errorNotification' | 'graphqlErrorNotification'
>;

export const useSearchLocationV3NearestLocation = ({ notification }: { notification: Notification }) => {
  const [find] = useFindNearestSearchLocationV3LazyQuery({ fetchPolicy: 'no-cache' });

  const tell = (failure: unknown) => {
    if (isOvertaken(failure)) return;
    if (getGraphQLErrors(failure).length) notification.graphqlErrorNotification(failure);
    else notification.errorNotification('common:geolocation.positionUnavailable');
  };

  return {
    /** Nothing when no place is known near there, or when the search failed, which the user is told. */
    onLocateMe: ({ latitude, longitude }: Coordinates) =>
      find({ variables: { input: { latitude, longitude } } })
        .then(({ data, error }) => {
          if (error) throw error;
          return data?.findNearestSearchLocationV3 ?? undefined;
        })
        .catch(tell),
  };
};
