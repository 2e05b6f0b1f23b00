import type { MediaItem, MediaValue } from '../MediaItem';
import { moveItem } from '../mediaMoves';
import { areFilesEqual } from '../mediaOperations';

export const moveVideo = (media: MediaValue, from: number, to: number): MediaValue => ({
  ...media,
  videos: moveItem(media.videos, from, to),
});

/** A gallery shows some of the media, in an order of its own. They come first, the others after them. */
const moveInGallery =
  (list: keyof MediaValue) =>
  ({ media, galleryMedia }: Record<'media' | 'galleryMedia', MediaValue>, from: number, to: number) => {
    const isElsewhere = (item: MediaItem) => !galleryMedia[list].some((shown) => areFilesEqual(shown, item));
    return {
      ...media,
      [list]: [...moveItem(galleryMedia[list], from, to), ...media[list].filter(isElsewhere)],
    };
  };
export const moveGalleryImage = moveInGallery('images');
export const moveGalleryVideo = moveInGallery('videos');

type Range = { fromIndex: number; toIndex: number };

export const recreateMovedPetImages = ({ images, fromIndex, toIndex }: Range & Pick<MediaValue, 'images'>) =>
  moveItem(images, fromIndex, toIndex);
export const recreateMovedPetVideos = ({ videos, fromIndex, toIndex }: Range & Pick<MediaValue, 'videos'>) =>
  moveItem(videos, fromIndex, toIndex);

type PetInLitter = { localId: string; petImageIds?: string[]; petVideoIds?: string[] };
type Litter<TPet> = {
  petLocalId: string;
  petsInLitter: TPet[];
  updatePetInLitter: (pet: TPet) => void;
};

const movePetMedia =
  (ids: 'petImageIds' | 'petVideoIds') =>
  <TPet extends PetInLitter>({ petLocalId, petsInLitter, updatePetInLitter }: Litter<TPet>) =>
  (from: number, to: number) => {
    const pet = petsInLitter.find(({ localId }) => localId === petLocalId);
    const held = pet?.[ids];
    if (!pet || !held?.length) return;
    const moved = [...held];
    moved.splice(to, 0, ...moved.splice(from, 1));
    updatePetInLitter({ ...pet, [ids]: moved });
  };
export const movePetImage = movePetMedia('petImageIds');
export const movePetVideo = movePetMedia('petVideoIds');
