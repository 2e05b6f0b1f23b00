/*
 * Clips a picture to a styled frame and shows a placeholder while there is nothing to see.
 * `useImageSource` turns the source into an address, a loading flag and image props, which are
 * spread after the caller's own and so win over them.
 */
import { Image, type ImageProps } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ImageSource, useImageSource } from '../images/useImageSource';
import { BaseImagePlaceholder } from './BaseImagePlaceholder';

type Props = Omit<ImageProps, 'source' | 'onLoad' | 'onError' | 'style' | 'children'> & {
  source?: ImageSource;
  style?: StyleProp<ViewStyle>;
  className?: string;
  isPlaceholder?: boolean;
  isVideoThumbnail?: boolean;
};

/** A picture behind a placeholder, with one fallback. */
export const BaseImage = ({ source, isPlaceholder, isVideoThumbnail, style, className, ...props }: Props) => {
  const { uri, isLoading, imageProps } = useImageSource(source);
  // Flattening a missing style gives undefined, hence the empty object. The colour is handed on
  // because the placeholder fills the frame with a ground of its own.
  const { backgroundColor } = StyleSheet.flatten(style) ?? {};
  // When empty, no image is mounted at all. While loading, the image stays mounted beneath the
  // placeholder so that it can finish; a caller's own `placeholder` then replaces the drawn one.
  const isEmpty = isPlaceholder || !uri;
  return (
    <View className={className} style={[styles.frame, style]}>
      {!isEmpty && (
        <Image
          transition={200}
          accessibilityLabel=""
          // A list uses its cards again: the last listing's picture must not stand on the next one.
          recyclingKey={uri}
          {...props}
          {...imageProps}
          style={StyleSheet.absoluteFill}
        />
      )}
      {(isEmpty || (isLoading && !props.placeholder)) && (
        <BaseImagePlaceholder
          style={backgroundColor ? { backgroundColor } : undefined}
          isVideoThumbnail={isVideoThumbnail}
        />
      )}
    </View>
  );
};

/**
 * The picture fills the frame absolutely and would otherwise stand out past rounded corners.
 */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
