/*
 * Lays out a litter under a heading as cards that wrap two to a row. It looks at the whole litter
 * once to decide whether cards have a picture area, then gives each card that same answer along
 * with the listing the litter belongs to.
 */
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { t } from '@/translations/i18n';
import type { ListingRecord, LitterPet } from '../ListingRecord';
import { getLitterListTitle } from './getLitterListTitle';
import { isLitterWithoutMedia } from './isLitterWithoutMedia';
import { ListingDetailsLitterItem } from './ListingDetailsLitterItem';

type Props = {
  litter?: readonly LitterPet[];
  listing: ListingRecord;
  /**
   * Chooses the one edge that gets a dividing line; the other has none.
   */
  borderPlacement?: 'top' | 'bottom';
  /**
   * Sits on the outer view, so the position it reports is relative to the parent of the whole
   * section.
   */
  onLitterListLayout?: ViewProps['onLayout'];
  /** The section as a whole, for pages that scroll to it. */
  ref?: Ref<View>;
};

export const ListingDetailsLitterList = ({
  litter,
  listing,
  borderPlacement = 'bottom',
  onLitterListLayout,
  ref,
}: Props) => {
  // Catches a missing litter and an empty one alike, so that no heading or border is left standing
  // over nothing.
  if (!litter?.length) return null;
  const litterWithoutMedia = isLitterWithoutMedia(litter);
  return (
    <View
      ref={ref}
      collapsable={false}
      onLayout={onLitterListLayout}
      className={`gap-300 border-border-secondary px-300 py-400 ${borderPlacement === 'top' ? 'border-t' : 'border-b'}`}
    >
      <TextH3PalmMedium role="heading">{t(getLitterListTitle(listing))}</TextH3PalmMedium>
      <View className="flex-row flex-wrap items-stretch justify-between gap-y-300">
        {litter.map((pet) => (
          <ListingDetailsLitterItem
            key={pet.id}
            pet={pet}
            listing={listing}
            litterWithoutMedia={litterWithoutMedia}
          />
        ))}
      </View>
    </View>
  );
};
