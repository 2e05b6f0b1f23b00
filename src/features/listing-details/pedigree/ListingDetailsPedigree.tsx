/*
 * Shows a horse's ancestry as two blocks, one for the sire's line and one for the dam's, each with
 * a parent on top and two grandparents indented below. The hook supplies the names by attribute
 * key, while pedigreeLines fixes which boxes are drawn and in what order. A tree trunk is placed
 * absolutely at the left of each block to tie its three boxes together.
 */
import { View } from 'react-native';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { makeListingAttributeLabel } from '../attributes/formatListingAttributes';
import type { ListingRecord } from '../ListingRecord';
import { ListingDetailsPedigreeHorse } from './ListingDetailsPedigreeHorse';
import { TreeTrunk } from './TreeTrunk';
import { pedigreeLines, useListingDetailsPedigree } from './useListingDetailsPedigree';

/** A horse's parents and grandparents, as soon as one of them is known. */
export const ListingDetailsPedigree = ({ listing }: { listing: ListingRecord }) => {
  const { formattedPedigreeAttributes: names } = useListingDetailsPedigree({ listing });
  // Empty values never reach names, so no keys means that no ancestor is known. A single name is
  // enough to draw all six boxes, and those without one say that the value is unknown.
  if (!Object.keys(names).length) return null;
  return (
    <View className="gap-300 border-t border-grey-100 bg-surface-primary px-300 pt-400 pb-200">
      <TextH2PalmBig role="heading" className="text-grey-700">
        {t('listingDetails:pedigreeTitle')}
      </TextH2PalmBig>
      {pedigreeLines.map(({ title, ancestors }) => (
        <View key={title} className="gap-300">
          <TextH3PalmMedium role="heading" className="text-grey-700">
            {t(title)}
          </TextH3PalmMedium>
          <View>
            {ancestors.map((key, index) => (
              <ListingDetailsPedigreeHorse
                key={key}
                value={names[key]}
                label={makeListingAttributeLabel(key, t)}
                topLevel={index === 0}
              />
            ))}
            <View className="absolute top-[45px] left-200">
              <TreeTrunk stroke={colors['grey-300']} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
};
