import { Config } from '@/config/Config';
import { formatGalleryMedia } from './formatGalleryMedia';

const host = Config.CLOUDFRONT_HOSTNAME;
const photo = `${host}/originalImages/100/a.jpg`;
const film = { id: '1', type: 'video/mp4', url: `${host}/f/##NAME##.mp4`, hlsUrl: `${host}/f/##NAME##.m3u8` };

test('pictures come first, in the sizes of page and fullscreen, and the mother is marked', () => {
  const media = formatGalleryMedia(
    [{ originalImage: photo }, { url: 'https://b.example/b.jpg' }, {}],
    [film],
    {
      motherOriginalImage: photo,
    },
  );
  expect(media).toEqual([
    {
      type: 'image',
      uri: `${host}/originalImages/a.jpeg?format=webp&width=938`,
      thumbUri: `${host}/originalImages/a.jpeg?format=webp&width=749`,
      showBadge: true,
    },
    {
      type: 'image',
      uri: 'https://b.example/b.jpg',
      thumbUri: 'https://b.example/b.jpg',
      showBadge: false,
    },
    { type: 'image', uri: '', thumbUri: '', showBadge: false },
    { id: '1', type: 'video/mp4', uri: `${host}/f/video.mp4` },
  ]);
});

test('no mother and no pictures', () => {
  expect(formatGalleryMedia([{ url: 'https://b.example/b.jpg' }], null, { motherOriginalImage: '' })).toEqual(
    [expect.objectContaining({ showBadge: false })],
  );
  expect(formatGalleryMedia()).toEqual([]);
});

test.each([
  ['a stream with its file', film, { uri: `${host}/f/video.m3u8`, fallbackUrl: `${host}/f/video.mp4` }],
  ['a stream alone', { ...film, url: '' }, { uri: `${host}/f/video.m3u8`, fallbackUrl: undefined }],
  ['a file alone', { ...film, hlsUrl: '' }, { uri: `${host}/f/video.mp4` }],
  ['a kind nobody knows', { ...film, type: 'video/webm', hlsUrl: null }, { type: 'video/mp4' }],
  ['a preview that is no address', { ...film, thumbs: 'thumb.jpg' }, { thumbUri: undefined }],
  [
    'a preview',
    { ...film, thumbs: 'https://b.example/t.jpg' },
    {
      thumbUri:
        'https://b.example/t.jpg?format=webp&width=320&height=240&fit=bounds&crop=4%3A3%2Coffset-y30&quality=75',
    },
  ],
  [
    'YouTube',
    { id: '2', type: 'video/youtube', url: 'https://youtu.be/x', thumbs: 'https://b.example/t.jpg' },
    { id: '2', type: 'video/youtube', uri: 'https://youtu.be/x', thumbUri: 'https://b.example/t.jpg' },
  ],
  [
    'Vimeo has no preview',
    { id: '3', type: 'video/vimeo', url: null, thumbs: 'https://b.example/t.jpg' },
    { id: '3', type: 'video/vimeo', uri: '' },
  ],
])('a film: %s', (_name, video, expected) => {
  const [item] = formatGalleryMedia([], [video], { isHLSEnabled: true });
  expect(item).toMatchObject(expected);
  if (video.type === 'video/vimeo') expect(item).not.toHaveProperty('thumbUri');
});
