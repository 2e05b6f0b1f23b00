/*
 * Fills the avatar with a brand coloured ground and its children until the shared flag says that
 * the picture is there. While the picture loads, this part stands in the normal flow beneath it.
 * The size only picks the text variant of a string child; an icon or other element must bring its
 * own size.
 */
import { View, type ViewProps } from 'react-native';
import { Text, type TextVariant } from '../text/Text';
import { joinClasses } from '../theme/joinClasses';
import { useAvatar } from './AvatarContext';
import { type AvatarShape, type AvatarSize, SHAPE_CLASS } from './avatarSizes';

const TEXT_VARIANT: Record<AvatarSize, TextVariant> = {
  xs: 'p-caption-semi-bold',
  s: 'h6-semi-bold',
  m: 'h5-semi-bold',
  l: 'h2-palm-big',
  xl: 'h1-palm-extra',
};

type Props = ViewProps & { size?: AvatarSize; shape?: AvatarShape };

/** What stands in an avatar without a picture: initials or an icon. */
export const AvatarFallback = ({ size = 'm', shape = 'circle', className, children, ...props }: Props) => {
  const { isLoaded } = useAvatar();
  // Leaving the ground out keeps it from showing through a picture with transparent parts. An
  // error after a load turns the flag back, and the fallback returns.
  if (isLoaded) return null;
  return (
    <View
      // The avatar says the whole name.
      aria-hidden
      {...props}
      className={joinClasses(
        'h-full w-full items-center justify-center overflow-hidden bg-brand',
        SHAPE_CLASS[shape],
        className,
      )}
    >
      {typeof children === 'string' ? (
        <Text variant={TEXT_VARIANT[size]} className="text-content-invert">
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  );
};
