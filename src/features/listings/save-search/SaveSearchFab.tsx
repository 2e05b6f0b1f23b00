import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors, theme } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

const shadow = {
  ...theme.baseShadow,
  elevation: 4,
  shadowColor: colors['grey-900'],
  shadowOffset: { width: 0, height: 3 },
  shadowRadius: 6,
};

/** Floats at the bottom of the place that it stands in. */
export const SaveSearchFab = ({ onPress }: { onPress: () => void }) => (
  <Button
    iconOnly
    size="xLarge"
    accessibilityLabel={t('listings:saveSearch')}
    className="absolute right-300 bottom-300"
    style={shadow}
    onPress={onPress}
  >
    {({ color, size }) => <BaseIcon name="SaveSearch" style={{ color, fontSize: size }} />}
  </Button>
);
