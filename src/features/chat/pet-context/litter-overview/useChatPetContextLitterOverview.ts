import { useLitterPets } from '@/features/listing-details/useLitterPets';
import { makeOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { useRefetch } from '@/services/graphql/useRefetch';
import type { ChatChannelListing } from '@/shared-common/ChatChannelCustomData';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import { getFormattedListingAttributeValue } from '@/shared-frontend/listings/getFormattedListingAttributeValue';
import { petAgeDistanceOptions } from '@/shared-frontend/listings/makeHighlightedAttributes';
import { usePetDay } from '@/shared-frontend/listings/usePetDay';
import type { Translate } from '@/translations/i18n';
import { buildSummary } from './litterSummary';
import { buildPetListItems, getLitterPets, getPetListHeadingKey, type LitterFormats } from './petListItems';
import { useMultiPetSelection } from './useMultiPetSelection';
import { useSinglePetSelection } from './useSinglePetSelection';

export type LitterOverviewProps = {
  listing: ChatChannelListing;
  listingImage?: string;
  channelId: string;
  currentPetIds: string[];
  isNegotiationInProgress: boolean;
  isSeller?: boolean;
  hasPaid?: boolean;
  onConfirmed?: (choice: { selectedPetIds: string[] }) => void;
  onPetToggled?: (change: { petId: string; isAdding: boolean }) => void;
};

type Options = LitterOverviewProps &
  Partial<Pick<LitterFormats, 'resolveImageUrl' | 'getPetUrl'>> & {
    isMultiPetMode: boolean;
    translate: Translate;
    marketplace: MarketplaceConfig;
    onError?: (error: unknown, attributes: Record<string, unknown>) => void;
    onConfirmError?: (failure: unknown) => void;
  };

/** The pets of a litter and which of them a conversation is about: one at once, or several with a confirmation. */
export const useChatPetContextLitterOverview = ({
  listing,
  listingImage,
  channelId,
  currentPetIds,
  isNegotiationInProgress,
  isSeller = false,
  hasPaid,
  isMultiPetMode,
  translate,
  marketplace,
  resolveImageUrl = makeOriginalImageUrl,
  getPetUrl,
  onError,
  onConfirmError,
  onConfirmed,
  onPetToggled,
}: Options) => {
  const { pets: litter, loading, error, renew } = useLitterPets(listing.slug);
  const { refetch: retry, refetching: isRetrying } = useRefetch(renew, undefined);
  const channel = { channelId, currentPetIds, onPetToggled };
  const single = useSinglePetSelection({ ...channel, onError });
  const multi = useMultiPetSelection({ ...channel, onConfirmed, onConfirmError });
  const { selectedPetIds: chosenPetIds, select } = isMultiPetMode ? multi : single;
  const isReadOnly = isMultiPetMode && (isNegotiationInProgress || isSeller);
  // A choice that wasn't confirmed in time is over.
  const selectedPetIds = isReadOnly ? currentPetIds : chosenPetIds;

  const today = usePetDay(listing.dateOfBirth);
  const formatAttribute = (name: string, value?: string | null) =>
    getFormattedListingAttributeValue({
      name,
      value,
      config: { marketplace, translate, today, petAgeDistanceOptions },
    });
  const formats: LitterFormats = {
    formatPrice: (price) => wholePriceFormatter(marketplace.locale, price, marketplace.currency.code),
    formatGender: (gender) => formatAttribute('gender', gender),
    resolveImageUrl,
    getPetUrl,
  };

  const pets = getLitterPets(litter);
  const petListItems = buildPetListItems(pets, {
    ...formats,
    selectedPetIds,
    listingImage,
    hasPaid,
    isReadOnly,
  });

  return {
    loading: loading || isRetrying,
    /** Why the pets are missing. */
    failure: litter ? undefined : error,
    retry,
    summary: buildSummary({
      pets,
      visibleItems: petListItems,
      selectedPetIds,
      listing,
      listingImage,
      breed: formatAttribute(Attribute.breed, listing.breed),
      age: formatAttribute(Attribute.dateOfBirth, listing.dateOfBirth),
      formats,
      makeCountText: (count) => translate('chat:petContext.litterOverview.selectedCount', { count }),
    }),
    petListItems,
    handlePetSelect: select,
    isMultiPetMode,
    isReadOnly,
    selectedPetIds,
    handleConfirm: multi.handleConfirm,
    isConfirmLoading: multi.isConfirmLoading,
    petListHeadingKey: getPetListHeadingKey({ isSeller, isReadOnly, isMultiPetMode }),
    showConfirmActions: isMultiPetMode && !isReadOnly && selectedPetIds.length > 0,
    hasPendingChange:
      selectedPetIds.length !== currentPetIds.length ||
      selectedPetIds.some((id) => !currentPetIds.includes(id)),
  };
};
