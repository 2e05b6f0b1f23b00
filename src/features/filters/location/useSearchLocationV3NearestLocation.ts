/*
 * Finds the nearest known place for a pair of coordinates and reports failures itself, so a caller
 * only has to look at the result.
 */
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { Coordinates } from '@/platform/devicePosition';
import { isRefusal } from '@/services/graphql/serverErrors';
import { useFindNearestSearchLocationV3LazyQuery } from '../filters.generated';
import { isOvertaken } from './isOvertaken';

type Notification = Pick<
  ReturnType<typeof useNotification>,
  'errorNotification' | 'graphqlErrorNotification'
>;

export const useSearchLocationV3NearestLocation = ({ notification }: { notification: Notification }) => {
  // Each call asks the server again, and its answer is not kept in the cache.
  const [find] = useFindNearestSearchLocationV3LazyQuery({ fetchPolicy: 'no-cache' });

  const tell = (failure: unknown) => {
    // A failure that counts as overtaken stays silent.
    if (isOvertaken(failure)) return;
    if (isRefusal(failure)) notification.graphqlErrorNotification(failure);
    else notification.errorNotification('common:geolocation.positionUnavailable');
  };

  return {
    /** Null when no place is known near there; nothing when the search failed, which has been told then. */
    onLocateMe: ({ latitude, longitude }: Coordinates) =>
      find({ variables: { input: { latitude, longitude } } })
        .then(({ data, error }) => {
          // A lazy query can resolve with an error instead of rejecting. Throwing it sends both
          // cases through the same catch.
          if (error) throw error;
          return data?.findNearestSearchLocationV3 ?? null;
        })
        .catch(tell),
  };
};
