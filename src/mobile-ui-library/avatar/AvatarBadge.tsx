/*
 * Places a round mark against the lower right of the view around it, with its box and offset
 * picked by size and shape. A string child is set in caption text; any other child is drawn as
 * given. The mark lies on layer 1, as the picture does, so it must come after the picture in the
 * avatar to be drawn over it.
 */
import { View, type ViewProps } from 'react-native';
import { TextPCaptionSemiBold } from '../text/TextPCaptionSemiBold';
import { joinClasses } from '../theme/joinClasses';
import type { AvatarShape, AvatarSize } from './avatarSizes';

const BOX_CLASS: Record<AvatarSize, string> = {
  xs: 'size-200',
  s: 'size-250',
  m: 'size-300',
  l: 'size-350',
  xl: 'size-600',
};

const ON_CIRCLE = '-bottom-[1px] -right-[1px]';
/**
 * On a square the offset changes with the size: 'm' has -3px and reaches past the edge, while 'xl'
 * has 7px and stays inside.
 */
const ON_SQUARE: Record<AvatarSize, string> = {
  xs: '-bottom-[1px] -right-[1px]',
  s: '-bottom-50 -right-50',
  m: '-bottom-[3px] -right-[3px]',
  l: 'bottom-100 right-100',
  xl: 'bottom-[7px] right-[7px]',
};

type Props = ViewProps & { size?: AvatarSize; shape?: AvatarShape };

/** A small mark on an avatar's lower right corner. */
export const AvatarBadge = ({ size = 'm', shape = 'circle', className, children, ...props }: Props) => (
  <View
    {...props}
    className={joinClasses(
      'absolute z-[1] items-center justify-center rounded-full border border-surface-primary bg-content-primary',
      BOX_CLASS[size],
      shape === 'circle' ? ON_CIRCLE : ON_SQUARE[size],
      className,
    )}
  >
    {typeof children === 'string' ? (
      <TextPCaptionSemiBold className="text-content-invert">{children}</TextPCaptionSemiBold>
    ) : (
      children
    )}
  </View>
);
