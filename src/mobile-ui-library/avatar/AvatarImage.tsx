/*
 * Lays the picture over the whole avatar and tells the avatar whether it loaded, which takes the
 * fallback away or brings it back.
 */
import { Image, type ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { joinClasses } from '../theme/joinClasses';
import { useAvatar } from './AvatarContext';
import { type AvatarShape, SHAPE_CLASS } from './avatarSizes';

type Props = Omit<ImageProps, 'onLoad' | 'onError'> & { shape?: AvatarShape; className?: string };

export const AvatarImage = ({ shape = 'circle', className, style, ...props }: Props) => {
  // Outside an `Avatar` this is the context's empty function, and a load changes nothing. The
  // handlers that call it come after the spread props, so no caller can replace them.
  const { setIsLoaded } = useAvatar();
  return (
    <View
      className={joinClasses(
        'absolute inset-0 z-[1] h-full w-full overflow-hidden',
        SHAPE_CLASS[shape],
        className,
      )}
    >
      <Image
        accessibilityLabel=""
        contentFit="cover"
        {...props}
        style={[StyleSheet.absoluteFill, style]}
        onLoad={() => setIsLoaded(true)}
        onError={() => setIsLoaded(false)}
      />
    </View>
  );
};
