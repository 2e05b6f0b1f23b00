/*
 * Draws one attribute value as an icon, plain text or a link, depending on its type and on whether
 * it has an address.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { FormattedAttribute } from './formatListingAttributes';
import { openAttributeLink } from './openAttributeLink';

/**
 * Rows ask for 20; bullets leave the size out and get the default of 24.
 */
type Props = { attribute: FormattedAttribute; iconSize?: number };

/**
 * Booleans are settled first, since React renders nothing for a bare `true` or `false`.
 */
export const ListingDetailsAttributesValue = ({ attribute: { value, href }, iconSize = 24 }: Props) => {
  if (typeof value === 'boolean') {
    // The icon carries the meaning, so its wrapper is labelled yes or no for screen readers.
    const color = colors[value ? 'color-success-dark' : 'color-content-tertiary'];
    return (
      <View accessible role="img" aria-label={t(value ? 'common:yes' : 'common:no')} className="self-start">
        <BaseIcon name={value ? 'Checkmark' : 'Close'} style={{ fontSize: iconSize, color }} />
      </View>
    );
  }
  // An empty address counts as none. With an address, the translated word for a link is shown and
  // not the value itself.
  if (!href) return <TextPStandard>{value}</TextPStandard>;
  return (
    <TextPStandard role="link" className="text-info-dark underline" onPress={() => openAttributeLink(href)}>
      {t('listingDetails:link')}
    </TextPStandard>
  );
};
