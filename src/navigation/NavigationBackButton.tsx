import { useNavigation } from '@react-navigation/native';
import type { PressableProps } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = {
  /** Called before going back, or in its place with `disableDefaultBehavior`. */
  onBack?: () => void;
  disableDefaultBehavior?: boolean;
  useCloseIcon?: boolean;
  style?: PressableProps['style'];
};

export const NavigationBackButton = ({
  onBack,
  disableDefaultBehavior = false,
  useCloseIcon = false,
  style,
}: Props) => {
  const navigation = useNavigation();
  const press = () => {
    onBack?.();
    if (!disableDefaultBehavior) navigation.goBack();
  };
  return (
    <TouchableOpacity
      role="button"
      aria-label={t('common:back')}
      testID="navigation-back-button"
      hitSlop={{ top: 12, left: 12, right: 25, bottom: 15 }}
      style={[
        { zIndex: 1, paddingLeft: useCloseIcon ? 0 : 10 },
        typeof style === 'function' ? style({ pressed: false }) : style,
      ]}
      onPress={press}
    >
      <BaseIcon
        name={useCloseIcon ? 'Close' : 'ArrowLeft'}
        style={{ fontSize: 24, color: colors['green-500'] }}
      />
    </TouchableOpacity>
  );
};
