/*
 * Puts together the facts below a page's header: a payment banner if allowed, the attributes, the
 * description and the litter list. The subcategory picks grouped or flat attributes, and the kind
 * of listing decides on which side of the facts the litter stands.
 */
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { PetPaymentAwarenessBanner } from '@/features/contact/PetPaymentAwarenessBanner';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import { ListingDetailsAttributesGroups } from './attributes/ListingDetailsAttributesGroups';
import { ListingDetailsAttributesList } from './attributes/ListingDetailsAttributesList';
import type { ListingRecord, LitterPet } from './ListingRecord';
import { ListingDetailsLitterList } from './litter/ListingDetailsLitterList';
import { PetDetailsDescription } from './PetDetailsDescription';
import { shouldShowPaymentPromotions } from './shouldShowPaymentPromotions';

/**
 * Typed as plain strings so that `includes` accepts whatever category a listing carries. Adding a
 * subcategory here switches its adverts from the flat list to groups.
 */
const groupedCategories: string[] = [PetsSubcategory.Dogs, PetsSubcategory.Cats];

type Props = {
  listing: ListingRecord;
  litterListing: readonly LitterPet[];
  onLitterListLayout: ViewProps['onLayout'];
  litterListRef: Ref<View>;
};

/** What an advert says of the pet, and who else is in the litter. */
export const PetFacts = ({ listing, litterListing, onLitterListLayout, litterListRef }: Props) => {
  // The flag alone is not enough: the banner also needs `shouldShowPaymentPromotions` to agree for
  // this listing.
  const isNegotiationEnabled = useFeatureFlag(FeatureFlags.ChatNegotiationEnabled);
  const pet = isPetListing(listing) ? listing : undefined;
  // A missing category becomes '', which is not in the list, so such an advert gets the flat list.
  // The capital letter matters, as JSX would take a lowercase name for a built-in element.
  const Attributes = groupedCategories.includes(listing.category ?? '')
    ? ListingDetailsAttributesGroups
    : ListingDetailsAttributesList;
  // Built once and placed in one of two spots below. A whole advert shows its litter above the
  // attributes, with the border at the bottom; a single pet shows it after the description, with
  // the border on top. Either way the line falls between the litter and the facts, and the ref is
  // attached to one list.
  const litter = (
    <ListingDetailsLitterList
      ref={litterListRef}
      litter={litterListing}
      listing={listing}
      borderPlacement={pet ? 'top' : 'bottom'}
      onLitterListLayout={onLitterListLayout}
    />
  );

  return (
    <>
      {isNegotiationEnabled && shouldShowPaymentPromotions(listing) && (
        <View className="pt-200">
          <PetPaymentAwarenessBanner listing={listing} petId={pet?.petId} />
        </View>
      )}
      <View className="mt-200 bg-surface-primary">
        {!pet && litter}
        <View className="gap-400 px-300 py-400">
          <Attributes listing={listing} />
          <View className="border-t border-border-secondary" />
          <PetDetailsDescription
            description={listing.generalInformation?.description}
            petDescription={pet?.generalInformation?.petDescription}
            listingNumber={listing.listingNumber}
          />
        </View>
        {pet && litter}
      </View>
    </>
  );
};
