import { View } from 'react-native';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import type { FormattedAttribute } from './formatListingAttributes';
import { ListingDetailsAttributesValue } from './ListingDetailsAttributesValue';

/** Label on the left, value on the right, each in its half. */
export const AttributeRow = ({ attribute }: { attribute: FormattedAttribute }) => (
  <View className="flex-row gap-200 py-100">
    <TextPStandard className="flex-1 text-content-secondary">{attribute.label}</TextPStandard>
    <View testID="attribute-value" className="flex-1">
      <ListingDetailsAttributesValue attribute={attribute} iconSize={20} />
    </View>
  </View>
);
