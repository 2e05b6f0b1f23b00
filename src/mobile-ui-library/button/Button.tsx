import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, type PressableProps, View } from 'react-native';
import { DOUBLE_TAP } from '../doubleTap';
import { Spinner } from '../loader/Spinner';
import { TouchableOpacity } from '../TouchableOpacity';
import { joinClasses } from '../theme/joinClasses';
import { type ButtonSize, type ButtonVariant, SIZE_CLASS, VARIANT_CLASS } from './buttonClasses';
import { type IconRenderProps, useButtonStyling } from './useButtonStyling';

type IconNode = ReactNode | ((props: IconRenderProps) => ReactNode);

export type ButtonProps = Omit<PressableProps, 'children' | 'disabled'> & {
  variant?: ButtonVariant;
  size?: ButtonSize;
  disabled?: boolean;
  loading?: boolean;
  /** A circle of the size's height, with `children` as its icon. Give it an `accessibilityLabel`. */
  iconOnly?: boolean;
  icon?: IconNode;
  children?: IconNode;
};

const draw = (node: IconNode, props: IconRenderProps) => (typeof node === 'function' ? node(props) : node);

/** On a busy phone the second tap of two comes before `loading` is drawn: what the first has begun isn't done twice. */
const useSingleTap = (onPress: PressableProps['onPress']) => {
  const begunAt = useRef(0);
  return (event: GestureResponderEvent) => {
    if (Date.now() - begunAt.current < DOUBLE_TAP) return;
    const result: unknown = onPress?.(event);
    if (!(result instanceof Promise)) return;
    begunAt.current = Date.now();
    result.finally(() => {
      begunAt.current = 0;
    });
  };
};

export const Button = ({
  variant = 'primary',
  size = 'medium',
  disabled = false,
  loading = false,
  iconOnly = false,
  icon,
  className,
  style,
  children,
  onPress,
  ...props
}: ButtonProps) => {
  const press = useSingleTap(onPress);
  const isDisabled = disabled || loading;
  const { TextComponent, getTextClass, getIconRenderProps } = useButtonStyling({ variant, size, isDisabled });
  const classes = VARIANT_CLASS[variant];
  const sizes = SIZE_CLASS[size];

  return (
    <TouchableOpacity
      role="button"
      // Also at rest: Android goes on saying "busy" of a button whose label goes with its spinner.
      aria-label={props.accessibilityLabel ?? (typeof children === 'string' ? children : undefined)}
      aria-busy={loading}
      {...props}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={press}
      // A function keeps the touchable from dimming: pressed buttons have colours of their own.
      style={typeof style === 'function' ? style : () => style}
      className={joinClasses(
        'flex-row items-center justify-center border-2',
        classes.rest,
        !isDisabled && classes.pressed,
        iconOnly ? sizes.iconOnly : sizes.box,
        isDisabled && classes.disabled,
        className,
      )}
    >
      {({ pressed }) => {
        const isPressed = pressed && !isDisabled;
        const iconProps = getIconRenderProps(isPressed);
        const textClass = getTextClass({ pressed: isPressed });
        if (loading) return <Spinner colorClassName={textClass} />;
        if (iconOnly) return draw(children, iconProps);
        return (
          <>
            {icon != null && (
              // The icon is taller than the label; the margin keeps all buttons of a size equally high.
              <View
                className={joinClasses(
                  '-my-[2px] items-center justify-center overflow-hidden',
                  sizes.iconBox,
                )}
              >
                {draw(icon, iconProps)}
              </View>
            )}
            {children != null && (
              <TextComponent className={joinClasses('shrink text-center', textClass)}>
                {draw(children, iconProps)}
              </TextComponent>
            )}
          </>
        );
      }}
    </TouchableOpacity>
  );
};
