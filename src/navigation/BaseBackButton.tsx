import { useNavigation } from '@react-navigation/native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { t } from '@/translations/i18n';

type Props = { titleKey: string; onPress?: () => void };

export const BaseBackButton = ({ titleKey, onPress }: Props) => {
  const navigation = useNavigation();
  return (
    <Button
      variant="ghost-primary"
      testID="back-button"
      // The arrow stands on the screen's left edge, as wide as the button is.
      className="-ml-300"
      icon={({ color, size }) => <BaseIcon name="ArrowLeft" style={{ color, fontSize: size }} />}
      onPress={() => (onPress ? onPress() : navigation.goBack())}
    >
      {t(titleKey)}
    </Button>
  );
};
