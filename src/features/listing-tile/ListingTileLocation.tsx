import { useEffect } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { logger } from '@/services/logger/logger';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { ListingCard } from './ListingCard';
import { placeOf } from './placeOf';
import { getSearchLocationDistance, LocationError, type SearchDistance } from './searchLocationDistance';

type Props = {
  listing: Pick<ListingCard, 'locationV3' | 'searchLocationDistance'>;
  withIcon?: boolean;
};

/** A distance in another unit than the site's is no reason to lose the card. */
const readDistance = (distance?: SearchDistance) => {
  try {
    return { text: getSearchLocationDistance({ t, distance, marketplace }) };
  } catch (error) {
    if (error instanceof LocationError) return { error };
    throw error;
  }
};

export const ListingTileLocation = ({ listing, withIcon }: Props) => {
  const { text: distance, error } = readDistance(listing.searchLocationDistance);
  const place = placeOf(listing);

  const failure = error?.message;
  useEffect(() => {
    if (failure) logger.recordError(new LocationError(failure), 'LocationError');
  }, [failure]);

  return (
    <View className="shrink flex-row items-center gap-100">
      {withIcon && (
        <BaseIcon name="Location" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
      )}
      <TextPStandard className="shrink text-content-secondary" numberOfLines={1}>
        {distance ? `${place} ${distance}` : place}
      </TextPStandard>
    </View>
  );
};
