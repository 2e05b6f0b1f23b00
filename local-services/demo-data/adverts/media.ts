import type { Image, ListingVideo } from '@/shared-common/schema.generated';
import { album, lookFor, type Picture } from '../../pictures/pictures.mjs';
import type { Dice } from '../../pictures/shapes.mjs';
import { pictureAddress } from '../pictureAddress';

/** What an item or a special breed is drawn as, where the category's own subject doesn't fit. */
const subjectByOption: [pattern: RegExp, subject: string][] = [
  [/bridle|bit$|caparison|harness/i, 'bridle'],
  [/quilts|coats|pants|ridingCloths/i, 'rug'],
  [/horseBus|horseTransport|wagons|strollers|otherTransport/i, 'horseTrailer'],
  [/stableFence/i, 'stable'],
];

export const subjectOf = (subject: string, option: string) =>
  subjectByOption.find(([pattern]) => pattern.test(option))?.[1] ?? subject;

const image = (picture: Picture): Image => {
  const address = pictureAddress(picture);
  return { id: address.split('/')[3] ?? address, originalImage: address };
};

export type Motif = { subject: string; breed: string; seed: string };

const photos = ({ subject, breed, seed }: Motif, count: number) =>
  album({ subject, look: lookFor(subject, breed), seed, count }).map(image);

/** A litter shows itself first, then its puppies one by one. */
export const advertImages = (motif: Motif, count: number, hasLitter: boolean) =>
  hasLitter
    ? [
        ...photos({ ...motif, subject: 'litter' }, 1),
        ...photos({ ...motif, seed: `${motif.seed}-0` }, count - 1),
      ]
    : photos(motif, count);

export const onePhoto = (motif: Motif) => photos(motif, 1)[0];

/** Both show a dog. */
const clips = ['puppy-playing', 'walk-by-the-river'];

export const advertVideos = (
  roll: Dice,
  { id, subject, thumbs }: { id: string; subject: string; thumbs?: string | null },
): ListingVideo[] => {
  if (!roll.chance(0.16)) return [];
  if (roll.chance(0.08))
    return [
      {
        id: 'aqz-KE-bpKQ',
        type: 'video/youtube',
        url: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
        thumbs,
      },
    ];
  const clip = `/videos/${roll.pick(clips)}`;
  if (subject !== 'dog') return [];
  return [
    { id: `video-${id}`, type: 'video/mp4', url: `${clip}/film.mp4`, hlsUrl: `${clip}/index.m3u8`, thumbs },
  ];
};
