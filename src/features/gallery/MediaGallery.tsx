import { useWindowDimensions } from 'react-native';
import { Config } from '@/config/Config';
import { formatGalleryMedia } from '@/features/listing-media/formatGalleryMedia';
import { ImageGallerySlider } from '@/features/listing-media/ImageGallerySlider';
import { VideoType } from '@/shared-common/enums/VideoType';
import { GallerySection } from './GallerySection';

const MARGINS = 64;

const image = (name: string) => ({
  originalImage: `${Config.CLOUDFRONT_HOSTNAME}/originalImages/${name}/original.jpg`,
});
const film = (name: string) =>
  new URL(`/videos/puppy-playing/${name}`, Config.CLOUDFRONT_HOSTNAME).toString();

const mother = image('dog.labrador.portrait.meadow.7');
const images = [image('dog.labrador.sitting.garden.7'), mother, image('dog.labrador.lying.beach.7')];
const videos = [
  {
    id: 'film',
    type: VideoType.Mp4,
    url: film('film.mp4'),
    hlsUrl: film('missing.m3u8'),
    thumbs: images[0]?.originalImage,
  },
  { id: 'no-number', type: VideoType.Vimeo, url: 'https://vimeo.com/no-number' },
];
const breeder = {
  generalInformations: { userType: { type: 'Breeder' } },
  license: { status: 'Approved' },
  kcLicense: { status: 'Approved' },
} as const;

export const MediaGallery = () => {
  const width = useWindowDimensions().width - MARGINS;
  return (
    <GallerySection title="Pictures and films" testID="gallery-media">
      <ImageGallerySlider
        width={width}
        media={formatGalleryMedia(images, videos, {
          motherOriginalImage: mother.originalImage,
          isHLSEnabled: true,
        })}
        user={breeder}
        shouldShowBoost
        shouldShowExpandButton={false}
      />
      <ImageGallerySlider width={width} media={formatGalleryMedia([mother])} />
      <ImageGallerySlider width={width} media={[]} />
    </GallerySection>
  );
};
