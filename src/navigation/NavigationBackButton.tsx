import { useNavigation } from '@react-navigation/native';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';

type Props = {
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  disableDefaultBehavior?: boolean;
  useCloseIcon?: boolean;
};

export const NavigationBackButton = ({
  onBack,
  style,
  disableDefaultBehavior = false,
  useCloseIcon = false,
}: Props) => {
  const navigation = useNavigation();
  const goBack = () => {
    onBack?.();
    if (!disableDefaultBehavior) navigation.goBack();
  };
  return (
    <Pressable testID="navigation-back-button" onPress={goBack} style={style}>
      <BaseIcon name={useCloseIcon ? 'Close' : 'ArrowLeft'} style={{ fontSize: 24, color: '#0a6638' }} />
    </Pressable>
  );
};
