/*
 * Builds a complete avatar from a profile image: the picture if there is an address for it, a user
 * icon beneath it, and the caller's children last, so that they can lie over both.
 */
import type { ReactNode } from 'react';
import { BaseIcon } from '../icon/BaseIcon';
import { getOriginalImageUrl } from '../images/imageUrls';
import { colors } from '../theme/theme';
import { Avatar } from './Avatar';
import { AvatarFallback } from './AvatarFallback';
import { AvatarImage } from './AvatarImage';
import { type AvatarSize, SIZE_TO_IMAGE_WIDTH } from './avatarSizes';

const ICON_SIZE: Record<AvatarSize, number> = { xs: 12, s: 20, m: 20, l: 32, xl: 64 };

type Props = {
  profileImage?: { originalImage?: string | null } | null;
  size?: AvatarSize;
  className?: string;
  fallbackIconSize?: number;
  /** Drawn over the picture: a badge, a control. */
  children?: ReactNode;
};

/** A person's picture, or a sign that there is none. */
export const UserAvatar = ({ profileImage, size = 'm', className, fallbackIconSize, children }: Props) => {
  // Also the key of the avatar. Another address mounts a new one, whose loaded flag begins as
  // false; otherwise the old picture's flag would hide the fallback while the new one loads.
  const src = profileImage?.originalImage;
  // The width follows the size, so 'm' asks for 120. Without a usable address no image is mounted
  // and the icon stays.
  const uri = getOriginalImageUrl({ src, width: SIZE_TO_IMAGE_WIDTH[size] });
  return (
    <Avatar key={src} size={size} className={className}>
      {uri && <AvatarImage source={{ uri }} />}
      <AvatarFallback size={size}>
        <BaseIcon
          name="User"
          style={{ fontSize: fallbackIconSize ?? ICON_SIZE[size], color: colors['color-content-invert'] }}
        />
      </AvatarFallback>
      {children}
    </Avatar>
  );
};
