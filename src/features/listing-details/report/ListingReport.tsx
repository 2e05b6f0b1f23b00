/*
 * Draws the button that asks for the report form. It keeps no state of its own: the page that
 * renders it passes openModal and decides what that opens.
 */
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { t } from '@/translations/i18n';

export const ListingReport = ({ openModal }: { openModal: () => void }) => (
  <Button
    variant="ghost-danger"
    testID="listing-report-button"
    className="self-center"
    icon={({ color, size }) => <BaseIcon name="Warning" style={{ color, fontSize: size }} />}
    onPress={openModal}
  >
    {t('listingDetails:reportListing')}
  </Button>
);
