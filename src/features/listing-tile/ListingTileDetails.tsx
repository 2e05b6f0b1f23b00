import { View } from 'react-native';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import type { HighlightedValue, ListingDetail } from '@/shared-frontend/listings/makeHighlightedAttributes';
import { t } from '@/translations/i18n';
import { GenderIcon } from './GenderIcon';

type Props = { details: readonly ListingDetail[]; truncateText?: boolean };

const DetailValue = ({ value, truncateText }: { value: HighlightedValue; truncateText: boolean }) =>
  typeof value === 'string' ? (
    <TextH5SemiBold numberOfLines={truncateText ? 1 : undefined}>{value}</TextH5SemiBold>
  ) : (
    <View className="flex-row gap-200">
      {value.map(({ icon, value: count }) => (
        <View key={`${icon}-${count}`} className="flex-row items-center">
          <GenderIcon icon={icon} />
          <TextH5SemiBold>{count}</TextH5SemiBold>
        </View>
      ))}
    </View>
  );

/** A few facts side by side, each over its name. */
export const ListingTileDetails = ({ details, truncateText = false }: Props) => {
  const shown = details.filter(({ value }) => value.length);
  if (!shown.length) return null;
  return (
    // Four facts stand closer, so that the price is never cut.
    <View
      className={`flex-row gap-y-200 ${shown.length > 3 ? 'gap-x-300' : 'gap-x-500'} ${truncateText ? '' : 'flex-wrap'}`}
    >
      {shown.map(({ key, value }) => (
        <View key={key} className={key === 'price' ? 'shrink-0' : 'shrink'}>
          <DetailValue value={value} truncateText={truncateText} />
          <TextPCaption className="text-content-secondary" numberOfLines={truncateText ? 1 : undefined}>
            {t(`listingTile:details.${key}`)}
          </TextPCaption>
        </View>
      ))}
    </View>
  );
};
