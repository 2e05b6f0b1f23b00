import { pictureAddress } from '../../demo-data/pictureAddress';
import { album, lookFor } from '../../pictures/pictures.mjs';
import type { World } from '../../world/World';

export const photos = (count: number, subject = 'dog') =>
  album({ subject, look: lookFor(subject, 'cockapoo'), seed: 'chat', count }).map((picture, index) => ({
    type: 'image',
    image_url: pictureAddress(picture),
    fallback: `garden-${index + 1}.jpg`,
    original_width: 1600,
    original_height: 1200,
  }));

export const film = {
  type: 'video',
  asset_url: '/videos/puppy-playing/film.mp4',
  thumb_url: photos(1)[0]?.image_url,
  title: 'playing.mp4',
  mime_type: 'video/mp4',
  file_size: 1_400_000,
};

const document = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]>>endobj
trailer<</Root 1 0 R>>`;

export const vaccinationCard = (world: World) => {
  const [id, bytes] = ['demo-vaccination-card', new TextEncoder().encode(document)];
  world.files.set(id, { type: 'application/pdf', bytes });
  return {
    type: 'file',
    asset_url: `/storage/${id}`,
    title: 'Vaccination card.pdf',
    mime_type: 'application/pdf',
    file_size: bytes.length,
  };
};
