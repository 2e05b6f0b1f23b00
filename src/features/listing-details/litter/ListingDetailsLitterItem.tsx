/*
 * Draws one pet of a litter as a card that opens the pet when pressed. The pet's status drives the
 * badge, the description for screen readers and the muted look of a rehomed pet. Gender and price
 * are formatted once and used both on screen and in that description. Whether there is a picture
 * area is decided by the parent for the litter as a whole.
 */
import { View } from 'react-native';
import { describeFacts } from '@/features/listing-tile/factsForScreenReaders';
import { PetStatusBadge } from '@/features/listing-tile/PetStatusBadge';
import { inTheFlow } from '@/mobile-ui-library/Badge';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { makePetStatusKey } from '@/shared-common/filters/petStatusFilter';
import { PetStatus } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import type { ListingRecord, LitterPet } from '../ListingRecord';
import { formatPetPrice, getPetGender } from './petFormats';
import { useOpenLitterPet } from './useOpenLitterPet';

/**
 * litterWithoutMedia speaks of the whole litter, not of this pet: a pet without a photo still gets
 * the picture area when a sibling has one, so that the cards keep the same build.
 */
type Props = { pet: LitterPet; listing: ListingRecord; litterWithoutMedia: boolean };

export const ListingDetailsLitterItem = ({ pet, listing, litterWithoutMedia }: Props) => {
  // The hook needs the listing too, since a pet without a page of its own is shown from that
  // record.
  const open = useOpenLitterPet(listing);
  const gender = getPetGender(pet, t)?.label;
  const price = formatPetPrice(pet, getLanguage(), marketplace);
  const isGone = pet.status === PetStatus.Rehomed;
  // Stays undefined for pets that aren't rehomed, so that each text below can fall back to its own
  // colour through ??.
  const muted = isGone ? 'text-content-tertiary' : undefined;
  // Only the first image is used. A pet with no media or an empty image list passes an undefined
  // src.
  const uri = getOriginalImageUrl({ src: pet.media?.images?.[0]?.url, width: 480 });
  return (
    <TouchableOpacity
      role="link"
      aria-label={pet.name ?? undefined}
      accessibilityValue={{
        text: describeFacts([pet.status && t(makePetStatusKey(pet.status)), gender, price], t),
      }}
      onPress={() => open(pet)}
      className="w-[47.5%] overflow-hidden rounded-[8px] border border-border-secondary"
    >
      {!litterWithoutMedia && (
        <View className="h-[120px]">
          <BaseImage
            source={{ uri }}
            contentFit="cover"
            className={`size-full ${isGone ? 'opacity-[0.24]' : ''}`}
          />
          {pet.status && <PetStatusBadge status={pet.status} />}
        </View>
      )}
      <View className="items-start gap-100 px-250 pt-200 pb-250">
        {litterWithoutMedia && pet.status && (
          <PetStatusBadge status={pet.status} containerStyle={inTheFlow} />
        )}
        <View>
          <TextH6SemiBold numberOfLines={2} className={muted}>
            {pet.name}
          </TextH6SemiBold>
          <TextPCaption className={muted ?? 'text-content-secondary'}>{gender}</TextPCaption>
        </View>
        <TextH6SemiBold className={muted ?? 'text-brand'}>{price}</TextH6SemiBold>
      </View>
    </TouchableOpacity>
  );
};
