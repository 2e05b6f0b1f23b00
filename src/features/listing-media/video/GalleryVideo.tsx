import { View } from 'react-native';
import { VideoPlayer } from './VideoPlayer';

type Props = { uri: string; thumbUri?: string | null; fallbackUrl?: string; isVisible: boolean };

export const GalleryVideo = ({ uri, thumbUri, ...playback }: Props) => (
  <View className="flex-1 items-center justify-center">
    <VideoPlayer {...playback} video={{ uri }} thumbnail={thumbUri ? { uri: thumbUri } : undefined} />
  </View>
);
