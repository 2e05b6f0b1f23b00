import { ImageBackground, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { checkImageExists } from './checkImageExists';
import { usePollForImage } from './usePollForImage';

type Props = { imageStyle?: StyleProp<ImageStyle>; style?: StyleProp<ViewStyle>; thumb_url?: string };

export const StreamChatVideoThumbnail = ({ imageStyle, style, thumb_url }: Props) => {
  const isThere = usePollForImage({ url: thumb_url, checkImageExists });
  return (
    <ImageBackground
      // Made anew once the picture is there: one that failed isn't fetched again.
      key={String(isThere)}
      accessibilityLabel="Video Thumbnail"
      source={{ uri: thumb_url }}
      imageStyle={imageStyle}
      className="size-full items-center justify-center bg-surface-secondary"
      style={style}
    >
      <View className="size-600 items-center justify-center rounded-full bg-white">
        <BaseIcon name="Play" style={{ fontSize: 24 }} />
      </View>
    </ImageBackground>
  );
};
