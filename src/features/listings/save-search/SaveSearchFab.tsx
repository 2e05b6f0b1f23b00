import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { floatingShadow } from '@/mobile-ui-library/theme/floatingShadow';
import { t } from '@/translations/i18n';

/** Floats at the bottom of the place that it stands in. */
export const SaveSearchFab = ({ onPress }: { onPress: () => void }) => (
  <Button
    iconOnly
    size="xLarge"
    accessibilityLabel={t('listings:saveSearch')}
    className="absolute right-300 bottom-300"
    style={{ ...floatingShadow, elevation: 4 }}
    onPress={onPress}
  >
    {({ color, size }) => <BaseIcon name="SaveSearch" style={{ color, fontSize: size }} />}
  </Button>
);
