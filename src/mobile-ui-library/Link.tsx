import type { ComponentProps } from 'react';
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { BaseIcon } from './icon/BaseIcon';
import { TouchableOpacity } from './TouchableOpacity';
import { TextH6SemiBold } from './text/TextH6SemiBold';
import { colors } from './theme/theme';

export const linkVariantMap = {
  primary: { text: 'color-action-primary', pressed: 'color-action-primary-pressed' },
  secondary: { text: 'color-content-secondary', pressed: 'color-content-primary' },
  inverted: { text: 'color-content-invert', pressed: 'color-content-tertiary' },
} as const;

type Props = Omit<PressableProps, 'children' | 'style'> & {
  variant?: keyof typeof linkVariantMap;
  underline?: boolean;
  children?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconProps?: ComponentProps<typeof BaseIcon>;
};

const ICON_SIZE = 13.333;

/** A text to press, with an icon if one is named. */
export const Link = ({
  variant = 'primary',
  underline = false,
  children,
  style,
  titleStyle,
  iconProps,
  ...props
}: Props) => (
  // A function keeps the touchable from dimming: the colour tells that it is pressed.
  <TouchableOpacity role="link" {...props} style={() => style} className="flex-row items-center gap-100">
    {({ pressed }) => {
      const color = colors[linkVariantMap[variant][pressed ? 'pressed' : 'text']];
      return (
        <>
          {iconProps && (
            <BaseIcon
              {...iconProps}
              {...(iconProps.svg && { width: ICON_SIZE, height: ICON_SIZE })}
              style={[{ fontSize: ICON_SIZE, color }, iconProps.style]}
            />
          )}
          {children ? (
            <TextH6SemiBold
              className="text-center"
              style={[{ color }, underline && { textDecorationLine: 'underline' }, titleStyle]}
            >
              {children}
            </TextH6SemiBold>
          ) : null}
        </>
      );
    }}
  </TouchableOpacity>
);
