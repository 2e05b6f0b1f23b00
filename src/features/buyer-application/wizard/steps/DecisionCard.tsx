import type { StyleProp, ViewStyle } from 'react-native';
import { PressableCard } from '@/features/listing-tile/PressableCard';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { floatingShadow } from '@/mobile-ui-library/theme/floatingShadow';
import { colors } from '@/mobile-ui-library/theme/theme';

type Props = {
  title: string;
  description?: string;
  isSelected?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const base: ViewStyle = {
  minHeight: 120,
  justifyContent: 'center',
  gap: 4,
  borderRadius: 8,
  borderWidth: 2,
  paddingHorizontal: 14,
  paddingVertical: 12,
};
const atRest: ViewStyle = {
  ...floatingShadow,
  borderColor: 'transparent',
  backgroundColor: colors['color-surface-primary'],
};
const chosen: ViewStyle = {
  borderColor: colors['color-border-success'],
  backgroundColor: colors['color-success-light'],
};

export const DecisionCard = ({
  title,
  description,
  isSelected = false,
  disabled = false,
  onPress,
  style,
  testID,
}: Props) => (
  <PressableCard
    role="radio"
    aria-checked={isSelected}
    aria-label={title}
    accessibilityValue={{ text: description }}
    accessibilityState={{ disabled, selected: isSelected }}
    testID={testID}
    disabled={disabled}
    onPress={onPress}
    style={[base, isSelected ? chosen : atRest, style]}
  >
    <TextH6SemiBold>{title}</TextH6SemiBold>
    {description ? <TextPCaption className="text-content-secondary">{description}</TextPCaption> : null}
  </PressableCard>
);
