import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { useAuth } from '@/services/session/useAuth';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { ListingStatus } from '@/shared-common/schema.generated';
import {
  AddListingToFavoritesDocument,
  AddPetListingToFavoritesDocument,
  RemoveListingFromFavoritesDocument,
  RemovePetListingFromFavoritesDocument,
} from './listingTile.generated';

export type FavoriteListing = {
  id: string;
  /** Of a single pet. */
  petId?: string;
  isFavorite?: boolean | null;
  status?: ListingStatus | null;
};

type Options = {
  requireAuth: ReturnType<typeof useAuth>['requireAuth'];
  notification: Pick<ReturnType<typeof useNotification>, 'graphqlErrorNotification'>;
  listing: FavoriteListing;
  onAddToFavorite: () => void;
};

const describe = ({ id, petId }: FavoriteListing) =>
  petId
    ? {
        id: petId,
        reference: { __typename: 'PetListing', petId },
        add: AddPetListingToFavoritesDocument,
        remove: RemovePetListingFromFavoritesDocument,
      }
    : {
        id,
        reference: { __typename: 'Listing', id },
        add: AddListingToFavoritesDocument,
        remove: RemoveListingFromFavoritesDocument,
      };

/** The heart of one listing. It follows its own presses only; hearts made later read the cache. */
export const useListingFavorite = ({ requireAuth, notification, listing, onAddToFavorite }: Options) => {
  const client = useApolloClient();
  const [isFavorite, setIsFavorite] = useState(Boolean(listing.isFavorite));
  const [loading, setIsLoading] = useState(false);
  const canToggle = isFavorite || listing.status === ListingStatus.Active;

  const toggle = async () => {
    if (!canToggle || loading) return;
    const { id, reference, add, remove } = describe(listing);
    const next = !isFavorite;
    setIsLoading(true);
    // Only what the server has taken is shown: a heart must not be lost without a word.
    await client
      .mutate({ mutation: next ? add : remove, variables: { id } })
      .then(() => {
        setIsFavorite(next);
        const record = client.cache.identify(reference);
        if (record) client.cache.modify({ id: record, fields: { isFavorite: () => next } });
        if (next) onAddToFavorite();
      })
      .catch(notification.graphqlErrorNotification);
    setIsLoading(false);
  };

  return {
    isFavorite,
    onFavoriteClick: requireAuth(toggle, AuthOstrellSource.Favorite),
    loading,
    disabled: loading || !canToggle,
  };
};
