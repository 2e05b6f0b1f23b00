import { type ReactNode, useId } from 'react';
import { Pressable, View } from 'react-native';
import { twMerge } from 'tailwind-merge';
import { BaseIcon } from './icon/BaseIcon';
import { TouchableOpacity } from './TouchableOpacity';
import { colors } from './theme/theme';

type Props = {
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
  /** Draws the label. It carries `nativeID`, so that box and label are read out together. */
  renderLabel?: (props: { nativeID: string }) => ReactNode;
  /** A row as high as a thumb needs, whose label takes the rest of it: a press anywhere counts. */
  isFullRow?: boolean;
  hasError?: boolean;
  disabled?: boolean;
  className?: string;
  testID?: string;
  accessibilityLabel?: string;
};

export const Checkbox = ({
  checked,
  onCheckedChange,
  renderLabel,
  isFullRow = false,
  hasError = false,
  disabled = false,
  className,
  testID,
  accessibilityLabel,
}: Props) => {
  const nativeID = useId();
  const toggle = () => onCheckedChange(!checked);
  return (
    <View className={twMerge('flex-row items-center gap-200', isFullRow && 'min-h-[48px]', className)}>
      <TouchableOpacity
        role="checkbox"
        aria-checked={checked}
        aria-label={accessibilityLabel}
        aria-labelledby={renderLabel && nativeID}
        testID={testID}
        disabled={disabled}
        className={twMerge(
          'size-[24px] items-center justify-center rounded-[4px] border-2 border-grey-300 bg-surface-primary',
          checked && 'border-green-500 bg-green-500',
          disabled && 'border-grey-300 bg-action-disabled',
          hasError && 'border-red-500',
          hasError && checked && 'bg-red-500',
        )}
        onPress={toggle}
      >
        {checked && (
          <BaseIcon
            name="Checkmark"
            style={{ fontSize: 14, color: disabled ? colors['grey-300'] : colors.white }}
          />
        )}
      </TouchableOpacity>
      {renderLabel && (
        // Not a control of its own for screen readers, so that links in the label stay within reach.
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          className={isFullRow ? 'flex-1 justify-center self-stretch' : 'shrink'}
          onPress={toggle}
        >
          {renderLabel({ nativeID })}
        </Pressable>
      )}
    </View>
  );
};
