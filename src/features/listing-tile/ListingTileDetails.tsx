import { Fragment } from 'react';
import { Dimensions, View } from 'react-native';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import type { HighlightedValue, ListingDetail } from '@/shared-frontend/listings/makeHighlightedAttributes';
import { t } from '@/translations/i18n';
import { SEX_KEY } from './factsForScreenReaders';
import { GenderIcon } from './GenderIcon';

type Props = { details: readonly ListingDetail[]; truncateText?: boolean };

/** On the smallest phones four facts fit into a card in smaller letters only. */
const NARROW = 360;

type ValueProps = { value: HighlightedValue; truncateText: boolean; isSmall: boolean };

const DetailValue = ({ value, truncateText, isSmall }: ValueProps) => {
  const Value = isSmall ? TextH6SemiBold : TextH5SemiBold;
  return typeof value === 'string' ? (
    <Value numberOfLines={truncateText ? 1 : undefined}>{value}</Value>
  ) : (
    <View className="flex-row gap-200">
      {value.map(({ icon, value: count }) => (
        <View key={`${icon}-${count}`} className="flex-row items-center">
          <View accessible role="img" aria-label={t(SEX_KEY[icon])}>
            <GenderIcon icon={icon} />
          </View>
          <Value>{count}</Value>
        </View>
      ))}
    </View>
  );
};

/** A few facts side by side, each over its name. Where it gets narrow, they move closer before any is cut. */
export const ListingTileDetails = ({ details, truncateText = false }: Props) => {
  const shown = details.filter(({ value }) => value.length);
  if (!shown.length) return null;
  const isCrowded = shown.length > 3;
  const isSmall = truncateText && isCrowded && Dimensions.get('window').width < NARROW;
  const wrapping = `flex-wrap gap-y-200 ${isCrowded ? 'gap-x-300' : 'gap-x-500'}`;
  return (
    <View className={`flex-row ${truncateText ? '' : wrapping}`}>
      {shown.map(({ key, value }, index) => (
        <Fragment key={key}>
          {truncateText && index > 0 && (
            <View className={`min-w-100 shrink-[100000] ${isCrowded ? 'w-300' : 'w-500'}`} />
          )}
          <View className={key === 'price' ? 'shrink-0' : 'shrink'}>
            <DetailValue value={value} truncateText={truncateText} isSmall={isSmall} />
            <TextPCaption className="text-content-secondary" numberOfLines={truncateText ? 1 : undefined}>
              {t(`listingTile:details.${key}`)}
            </TextPCaption>
          </View>
        </Fragment>
      ))}
    </View>
  );
};
