import { Config } from '@/config/Config';
import {
  getJpgFallbackUrl,
  getOriginalImageUrl,
  ImageError,
  makeFastlyImageUrl,
  makeImageUrl,
  makeOriginalImageUrl,
  makeVideoUrl,
} from './imageUrls';

const host = Config.CLOUDFRONT_HOSTNAME;
const cdn = 'https://cdn.example';

test.each([
  [
    'only the first name is filled, and "$&" is plain text',
    makeImageUrl(`${cdn}/##RESOLUTION##/##NAME##?##NAME##`, 'thumb', '$&'),
    `${cdn}/thumb/$&?##NAME##`,
  ],
  ['a picture without a name', makeImageUrl('##RESOLUTION##/##NAME##', 'thumb', ''), 'thumb/image'],
  ['a video without a name', makeVideoUrl('a/##NAME##'), 'a/video'],
  [
    'the original leaves the folder "100", and no other',
    makeOriginalImageUrl(`${cdn}/1004/100/jpgs/##NAME##.jpg`),
    `${cdn}/1004/jpgs/originalImage.jpeg`,
  ],
  [
    'all options in their order',
    makeFastlyImageUrl({ src: `${cdn}/a.jpg`, width: 320, height: 240, crop: '4:3,offset-y30', quality: 75 }),
    `${cdn}/a.jpg?format=webp&width=320&height=240&fit=bounds&crop=4%3A3%2Coffset-y30&quality=75`,
  ],
  [
    'no size, no fit',
    makeFastlyImageUrl({ src: `${cdn}/a.png`, width: 0, height: 0, fit: 'cover' }),
    `${cdn}/a.png?format=webply`,
  ],
  [
    'keys that are there keep their place',
    makeFastlyImageUrl({ src: `${cdn}/a.jpg?width=1&v=2`, width: 9, format: 'jpg' }),
    `${cdn}/a.jpg?width=9&v=2&format=jpg`,
  ],
  ['no picture', getOriginalImageUrl({ src: '' }), null],
  [
    'a foreign picture',
    getOriginalImageUrl({ src: `${cdn}/originalImages/a.jpg`, width: 4 }),
    `${cdn}/originalImages/a.jpg`,
  ],
  ['a small copy of our own', getOriginalImageUrl({ src: `${host}/a.jpg`, width: 4 }), `${host}/a.jpg`],
  [
    'an original of our own',
    getOriginalImageUrl({ src: `${host}/originalImages/100/a.jpg`, width: 4 }),
    `${host}/originalImages/a.jpeg?format=webp&width=4`,
  ],
  ['a fallback', getJpgFallbackUrl(`${cdn}/a?format=webp&width=4`), `${cdn}/a?format=jpg&width=4`],
  ['nothing to fall back to', getJpgFallbackUrl(`${cdn}/a b`), `${cdn}/a b`],
  ['no address at all', getJpgFallbackUrl('a?format=webp'), 'a?format=webp'],
])('image address: %s', (_name, address, expected) => {
  expect(address).toBe(expected);
});

test.each(['', 'file:///a.jpg'])('a resized copy of "%s" is refused', (src) => {
  expect(() => makeFastlyImageUrl({ src })).toThrow(new ImageError(`Invalid image source: ${src}`));
});
