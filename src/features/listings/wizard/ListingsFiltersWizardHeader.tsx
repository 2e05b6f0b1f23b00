/*
 * Draws the bar above the wizard: a title between a button for going back and one for closing.
 * Going back is left wholly to the caller, whereas closing tells the caller first and then leaves
 * the screen through the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = {
  title?: string;
  /**
   * When false, an empty box takes the button's place.
   */
  shouldRenderBackButton: boolean;
  onGoBack: () => void;
  onCancel: () => void;
};

/**
 * The icon has no text of its own, so the label is what a screen reader says.
 */
const IconButton = ({ name, label, onPress }: { name: string; label: string; onPress: () => void }) => (
  <TouchableOpacity role="button" accessibilityLabel={label} onPress={onPress}>
    <BaseIcon name={name} style={{ fontSize: 24, color: colors['color-action-primary'] }} />
  </TouchableOpacity>
);

export const ListingsFiltersWizardHeader = ({ title, shouldRenderBackButton, onGoBack, onCancel }: Props) => {
  // The bar keeps clear of the status bar itself, since the wizard's screen asks for the bottom
  // edge only.
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const close = () => {
    // Comes before `goBack`, so the wizard is reset while its screen is still there.
    onCancel();
    navigation.goBack();
  };
  // The row spreads its children apart. Without the 24.5px box on the first step the title would
  // move to the left edge, and jump once the arrow appears. A long title shrinks to one line and
  // leaves the buttons their room.
  return (
    <View className="border-b border-border-secondary bg-surface-primary" style={{ paddingTop: top }}>
      <View className="h-[56px] flex-row items-center justify-between gap-300 px-300">
        {shouldRenderBackButton ? (
          <IconButton name="ArrowLeft" label={t('common:back')} onPress={onGoBack} />
        ) : (
          <View className="w-[24.5px]" />
        )}
        <TextH5SemiBold role="heading" numberOfLines={1} className="shrink">
          {title}
        </TextH5SemiBold>
        <IconButton name="Close" label={t('common:close')} onPress={close} />
      </View>
    </View>
  );
};
