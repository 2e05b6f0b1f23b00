import { useEffect, useRef } from 'react';
import {
  useBumpListingViewCounterMutation,
  useBumpPetListingViewCounterMutation,
} from '../listingDetails.generated';

type Options = { listingId?: string; petId?: string; isPetListingSearchEnabled: boolean };

/** Counts one view a screen, however often its record or the flags change. */
export const useListingDetailsBumpViewsCount = ({ listingId, petId, isPetListingSearchEnabled }: Options) => {
  const isCounted = useRef(false);
  const [countListing] = useBumpListingViewCounterMutation({ onError: ignore });
  const [countPet] = useBumpPetListingViewCounterMutation({ onError: ignore });

  useEffect(() => {
    if (isCounted.current || !listingId) return;
    isCounted.current = true;
    if (isPetListingSearchEnabled && petId) countPet({ variables: { petId } });
    else countListing({ variables: { id: listingId } });
  }, [listingId, petId, isPetListingSearchEnabled, countListing, countPet]);
};

const ignore = () => undefined;
