/*
 * Turns a button's variant, size and disabled state into a text component, a class builder for the
 * label and a props builder for the icon. The icon's colour is read from the label's own classes
 * for the same pressed state, so both change together.
 */
import { TextH3PalmMedium } from '../text/TextH3PalmMedium';
import { TextH6SemiBold } from '../text/TextH6SemiBold';
import { joinClasses } from '../theme/joinClasses';
import { colorOfClass } from '../theme/theme';
import {
  type ButtonSize,
  type ButtonVariant,
  ICON_SIZE,
  PRESSED_TEXT_CLASS,
  VARIANT_CLASS,
} from './buttonClasses';

type Options = { variant: ButtonVariant; size: ButtonSize; isDisabled: boolean };

export type IconRenderProps = { color: string | undefined; size: number; isPressed: boolean };

/** How a button's label and icon look in each of its states. */
export const useButtonStyling = ({ variant, size, isDisabled }: Options) => {
  // A disabled button ignores `pressed`, and its own text class stands last in the list.
  const getTextClass = ({ pressed }: { pressed: boolean }) =>
    joinClasses(
      VARIANT_CLASS[variant].text,
      pressed && !isDisabled && PRESSED_TEXT_CLASS[variant],
      isDisabled && 'text-content-tertiary',
    );

  return {
    TextComponent: size === 'xLarge' ? TextH3PalmMedium : TextH6SemiBold,
    getTextClass,
    getIconRenderProps: (isPressed: boolean): IconRenderProps => ({
      color: colorOfClass(getTextClass({ pressed: isPressed })),
      size: ICON_SIZE[size],
      isPressed,
    }),
  };
};
