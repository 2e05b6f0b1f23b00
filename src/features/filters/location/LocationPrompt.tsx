/*
 * A box that looks like an input but opens the place search when pressed, with a locate button at
 * its end. The two are siblings, so locating does not also trigger onPress. The spoken label joins
 * the caption and the region, as in "caption, Kent", and is the caption alone when there is no
 * region.
 */
import { View } from 'react-native';
import { LocationButton } from '@/mobile-ui-library/form/LocationButton';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import type { LocationRecord } from '@/services/places/LocationRecord';
import { t } from '@/translations/i18n';

type Props = {
  /** A search may also cover a whole region, which can be changed but not measured from. */
  region?: string | null;
  /**
   * Shows the locate button as busy; the rest of the box can still be pressed.
   */
  isLocating: boolean;
  onPress: () => void;
  /**
   * Has to cope with null as well as with a place.
   */
  onLocateMe: (here: LocationRecord | null) => void;
};

/** Asks for a town. */
export const LocationPrompt = ({ region, isLocating, onPress, onLocateMe }: Props) => (
  <View className="gap-100">
    <TextPCaption className="text-content-secondary">{t('filters:placeYouLiveIn')}</TextPCaption>
    <View className="h-[48px] flex-row items-center rounded-[8px] border border-grey-300 pr-[10px]">
      <TouchableOpacity
        role="button"
        aria-label={[t('filters:placeYouLiveIn'), region].filter(Boolean).join(', ')}
        testID="filters-location-button"
        className="h-full flex-1 justify-center pl-300"
        onPress={onPress}
      >
        <TextPStandard numberOfLines={1} className="text-brand">
          {region}
        </TextPStandard>
      </TouchableOpacity>
      <LocationButton isBusy={isLocating} onPress={onLocateMe} />
    </View>
  </View>
);
