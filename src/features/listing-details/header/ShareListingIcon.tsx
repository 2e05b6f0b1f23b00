/*
 * Draws a round button that hands its listing to shareListing, which builds the link and opens the
 * platform's share sheet.
 */
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { SharedListing } from './makeSharableListingUrl';
import { shareListing } from './shareListing';

/**
 * The props are the SharedListing itself, so the whole object goes on to shareListing as it came.
 */
export const ShareListingIcon = (listing: SharedListing) => (
  <TouchableOpacity
    role="button"
    aria-label={t('userDetails:information.shareUser')}
    className="size-600 items-center justify-center rounded-full bg-surface-background"
    onPress={() => shareListing(listing)}
  >
    <BaseIcon name="Share" style={{ fontSize: 24, color: colors['color-action-primary'] }} />
  </TouchableOpacity>
);
