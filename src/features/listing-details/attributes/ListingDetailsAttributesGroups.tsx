/*
 * Draws a listing's attributes in titled groups, each with an icon. The hook supplies the groups
 * ready and in order; this code picks the look of their rows, either bullets with the mark in
 * front or label and value side by side.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { AttributeRow } from './AttributeRow';
import type { FormattedAttribute } from './formatListingAttributes';
import { ListingDetailsAttributesValue } from './ListingDetailsAttributesValue';
import { useListingDetailsAttributesGroups } from './useListingDetailsAttributesGroups';

/**
 * The first group has index 0, which is falsy, so it gets no divider or top margin; each later one
 * is set off from the group before it. Ordinary rows are indented, while bullets start at the
 * edge, where their own icon stands.
 */
export const ListingDetailsAttributesGroups = ({ listing }: { listing: ListingRecord }) => {
  const { groups } = useListingDetailsAttributesGroups({ listing, t, marketplace });
  return (
    <View>
      {groups.map(({ key, icon, label, isBulletList, attributes }, index) => (
        <View key={key} className={index ? 'mt-300 border-t border-border-secondary pt-300' : ''}>
          <View className="mb-200 flex-row items-center gap-250">
            <BaseIcon name={icon} style={{ fontSize: 24, color: colors['color-content-secondary'] }} />
            <TextH5SemiBold role="heading">{label}</TextH5SemiBold>
          </View>
          {attributes.map((attribute) =>
            isBulletList ? (
              <Bullet key={attribute.key} attribute={attribute} />
            ) : (
              <View key={attribute.key} className="pl-[36px]">
                <AttributeRow attribute={attribute} />
              </View>
            ),
          )}
        </View>
      ))}
    </View>
  );
};

/**
 * The value comes first as a mark and the label follows. A false or empty value greys the label,
 * so 'healthChecked' stored as 'false' shows a cross beside a pale label, not a missing line.
 */
const Bullet = ({ attribute }: { attribute: FormattedAttribute }) => (
  <View className="flex-row items-center gap-250 py-100">
    <ListingDetailsAttributesValue attribute={attribute} />
    <TextPStandard className={`shrink ${attribute.value ? '' : 'text-content-tertiary'}`}>
      {attribute.label}
    </TextPStandard>
  </View>
);
