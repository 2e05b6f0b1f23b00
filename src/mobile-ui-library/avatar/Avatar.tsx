/*
 * Draws the frame of an avatar and holds the one flag its parts share: whether the picture has
 * loaded. The image part sets the flag through the context and the fallback part reads it, so both
 * must be rendered inside this frame. Size and shape do not travel through the context, so whoever
 * composes the parts gives them to each one.
 */
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { joinClasses } from '../theme/joinClasses';
import { AvatarContext } from './AvatarContext';
import { type AvatarShape, type AvatarSize, SHAPE_CLASS } from './avatarSizes';

const BOX_CLASS: Record<AvatarSize, string> = {
  xs: 'size-400',
  s: 'size-500',
  m: 'size-600',
  l: 'size-900',
  xl: 'size-[120px]',
};

type Props = ViewProps & { alt?: string; size?: AvatarSize; shape?: AvatarShape };

/** Holds an `AvatarImage`, an `AvatarFallback` and, where one is wanted, an `AvatarBadge`. */
export const Avatar = ({ alt = 'Avatar', size = 'm', shape = 'circle', className, ...props }: Props) => {
  // Begins as false, so the fallback stands until the image reports a load.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <AvatarContext value={{ isLoaded, setIsLoaded }}>
      <View
        role="img"
        aria-label={alt}
        {...props}
        className={joinClasses(
          'relative shrink-0 items-center justify-center border border-border-secondary',
          BOX_CLASS[size],
          SHAPE_CLASS[shape],
          className,
        )}
      />
    </AvatarContext>
  );
};
