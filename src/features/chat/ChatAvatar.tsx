import { Avatar } from '@/mobile-ui-library/avatar/Avatar';
import { AvatarBadge } from '@/mobile-ui-library/avatar/AvatarBadge';
import { AvatarFallback } from '@/mobile-ui-library/avatar/AvatarFallback';
import { AvatarImage } from '@/mobile-ui-library/avatar/AvatarImage';
import {
  type AvatarShape,
  type AvatarSize,
  SIZE_TO_IMAGE_WIDTH,
} from '@/mobile-ui-library/avatar/avatarSizes';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { ImageError, makeFastlyImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { colors } from '@/mobile-ui-library/theme/theme';

type Props = {
  name: string;
  image?: string;
  size: AvatarSize;
  shape?: AvatarShape;
  isBlocked?: boolean;
};

const getInitials = (name: string) =>
  name
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map((part) => [...part][0]?.toUpperCase())
    .join('');

/** An address that no picture can have counts as none. */
const getImageUrl = (src: string, width: number) => {
  try {
    return makeFastlyImageUrl({ src, width });
  } catch (error) {
    if (error instanceof ImageError || error instanceof TypeError) return undefined;
    throw error;
  }
};

/** Who or what a conversation is about: people are round, adverts and pets square. */
export const ChatAvatar = ({ name, image, size, shape = 'circle', isBlocked = false }: Props) => {
  const uri = image && getImageUrl(image, SIZE_TO_IMAGE_WIDTH[size]);
  const initials = shape === 'circle' ? getInitials(name) : '';
  return (
    <Avatar key={uri} alt={name} size={size} shape={shape}>
      {uri ? <AvatarImage shape={shape} source={{ uri }} /> : null}
      <AvatarFallback
        size={size}
        shape={shape}
        className={shape === 'square' ? 'bg-surface-secondary' : undefined}
      >
        {initials || (
          <BaseIcon name="OtherPets" style={{ fontSize: 32, color: colors['color-content-tertiary'] }} />
        )}
      </AvatarFallback>
      {isBlocked && (
        <AvatarBadge size="l" className="-bottom-100 -right-100 size-[24px] border-2 bg-error-light">
          <BaseIcon name="Blocked" style={{ fontSize: 18, color: colors['color-error-dark'] }} />
        </AvatarBadge>
      )}
    </Avatar>
  );
};
