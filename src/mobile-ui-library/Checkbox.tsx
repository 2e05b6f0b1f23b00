import { type ReactNode, useId } from 'react';
import { Platform, Pressable, View } from 'react-native';
import { BaseIcon } from './icon/BaseIcon';
import { TouchableOpacity } from './TouchableOpacity';
import { joinClasses } from './theme/joinClasses';
import { colors } from './theme/theme';

type Props = {
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
  /** Draws the label. It carries `nativeID`, so that box and label are read out together. */
  renderLabel?: (props: { nativeID: string }) => ReactNode;
  /** One control as wide as its place and as high as a thumb needs. Its label holds no links. */
  isFullRow?: boolean;
  hasError?: boolean;
  disabled?: boolean;
  className?: string;
  testID?: string;
};

const Box = ({ checked, disabled, hasError }: Pick<Props, 'checked' | 'disabled' | 'hasError'>) => (
  <View
    className={joinClasses(
      'size-[24px] items-center justify-center rounded-[4px] border-2 border-grey-300 bg-surface-primary',
      checked && 'border-green-500 bg-green-500',
      disabled && 'border-grey-300 bg-action-disabled',
      hasError && 'border-red-500',
      hasError && checked && 'bg-red-500',
    )}
  >
    {checked && (
      <BaseIcon
        name="Checkmark"
        style={{ fontSize: 14, color: disabled ? colors['grey-300'] : colors.white }}
      />
    )}
  </View>
);

export const Checkbox = ({
  checked,
  onCheckedChange,
  renderLabel,
  isFullRow = false,
  hasError = false,
  disabled = false,
  className,
  testID,
}: Props) => {
  const nativeID = useId();
  const toggle = () => onCheckedChange(!checked);
  // A phone reads what stands inside a control anyway.
  const isLabelSaid = isFullRow && Platform.OS !== 'web';
  const control = {
    role: 'checkbox',
    'aria-checked': checked,
    'aria-invalid': hasError,
    'aria-labelledby': renderLabel && !isLabelSaid ? nativeID : undefined,
    testID,
    disabled,
    onPress: toggle,
  } as const;
  const box = <Box checked={checked} disabled={disabled} hasError={hasError} />;
  const label = renderLabel?.({ nativeID });

  if (isFullRow) {
    return (
      <TouchableOpacity
        {...control}
        className={joinClasses('min-h-[48px] flex-row items-center gap-200', className)}
      >
        {box}
        <View className="flex-1">{label}</View>
      </TouchableOpacity>
    );
  }
  return (
    <View className={joinClasses('flex-row items-center gap-200', className)}>
      <TouchableOpacity {...control}>{box}</TouchableOpacity>
      {label && (
        // Not a control of its own for screen readers, so that links in the label stay within reach.
        <Pressable accessible={false} tabIndex={-1} disabled={disabled} className="shrink" onPress={toggle}>
          {label}
        </Pressable>
      )}
    </View>
  );
};
