import { View } from 'react-native';
import { Config } from '@/config/Config';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { EmbeddedPlayer } from '@/platform/EmbeddedPlayer';
import { VideoType } from '@/shared-common/enums/VideoType';
import type { GalleryItem } from '../GalleryItem';
import { getVimeoEmbedUrl, getYoutubeEmbedUrl } from './embedUrls';

type Props = Pick<GalleryItem, 'uri' | 'id' | 'type'>;

const getEmbedUrl = ({ uri, id, type }: Props) => {
  if (type === VideoType.Youtube) return uri ? getYoutubeEmbedUrl(uri) : undefined;
  return type === VideoType.Vimeo ? getVimeoEmbedUrl(id) : undefined;
};

/** A film that lies with a public video service, in that service's player. */
export const WebViewVideoPlayer = (props: Props) => {
  const embedUrl = getEmbedUrl(props);
  if (!embedUrl) return <NotFound />;
  return (
    <View className="aspect-16/9 w-full bg-black">
      <EmbeddedPlayer
        uri={`${embedUrl}&rel=0&origin=${Config.SITE_URL}`}
        referer={Config.SITE_URL}
        mayOpen={(url) => url === 'about:blank' || url.startsWith(embedUrl)}
      />
    </View>
  );
};
