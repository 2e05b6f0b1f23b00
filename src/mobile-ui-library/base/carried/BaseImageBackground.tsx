import { ImageBackground, type ImageBackgroundProps } from 'expo-image';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ImageSource, useImageSource } from '@/mobile-ui-library/images/useImageSource';
import { BaseImagePlaceholder } from '../BaseImagePlaceholder';

type Props = Omit<ImageBackgroundProps, 'source' | 'onLoad' | 'onError' | 'style'> & {
  source?: ImageSource;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A picture with content on it, which shows once the picture is there. */
export const BaseImageBackground = ({ source, style, children, ...props }: Props) => {
  const { uri, isLoading, imageProps } = useImageSource(source);
  if (!uri) return <BaseImagePlaceholder style={style} />;
  return (
    <ImageBackground {...props} {...imageProps} style={style}>
      {isLoading ? <BaseImagePlaceholder style={style} /> : children}
    </ImageBackground>
  );
};
