import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import type { ImageSource } from '@/mobile-ui-library/images/useImageSource';
import { VideoStartButton } from './VideoStartButton';

type Props = {
  thumbnail: ImageSource;
  sizeStyles?: { width: number; height: number };
  style?: StyleProp<ViewStyle>;
  onStartPress: () => void;
};

/** A film's preview with the button that starts it, which doesn't wait for the picture. */
export const VideoThumbnail = ({ thumbnail, sizeStyles, style, onStartPress }: Props) => (
  <View className="items-center justify-center bg-black" style={[sizeStyles, style]}>
    <BaseImage source={thumbnail} contentFit="cover" className="absolute inset-0" isVideoThumbnail />
    <VideoStartButton onPress={onStartPress} />
  </View>
);
