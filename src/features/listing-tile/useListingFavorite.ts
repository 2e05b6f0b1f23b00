import { useApolloClient } from '@apollo/client/react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { attempt } from '@/services/graphql/attempts';
import type { useAuth } from '@/services/session/useAuth';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { ListingStatus } from '@/shared-common/schema.generated';
import { changeFavorite, getKnownFavorite, useKnownFavorite } from './knownFavorites';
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
    ? { id: petId, add: AddPetListingToFavoritesDocument, remove: RemovePetListingFromFavoritesDocument }
    : { id, add: AddListingToFavoritesDocument, remove: RemoveListingFromFavoritesDocument };

/** The heart of one listing, which all places that show the listing share. */
export const useListingFavorite = ({ requireAuth, notification, listing, onAddToFavorite }: Options) => {
  const client = useApolloClient();
  const { isFavorite, isChanging: loading } = useKnownFavorite(listing);
  const canToggle = isFavorite || listing.status === ListingStatus.Active;

  const toggle = async () => {
    if (!canToggle || getKnownFavorite(listing).isChanging) return;
    const { id, add, remove } = describe(listing);
    const next = !isFavorite;
    try {
      await changeFavorite(listing, next, () =>
        attempt(add, () => client.mutate({ mutation: next ? add : remove, variables: { id } })),
      );
      if (next) onAddToFavorite();
    } catch (error) {
      notification.graphqlErrorNotification(error);
    }
  };

  return {
    isFavorite,
    onFavoriteClick: requireAuth(toggle, AuthOstrellSource.Favorite),
    loading,
    disabled: loading || !canToggle,
  };
};
