import { notFound } from '../http/answers';
import { fileAnswer } from '../http/fileAnswer';
import type { Service } from '../http/Service';
import { drawPicture } from '../pictures/pictures.mjs';

const number = (text: string | null) => (text ? Number(text) : undefined);

/** The frame that "width", "height" and "fit" ask for; pictures are stored in 1600 × 1200. */
const frame = (query: URLSearchParams) => {
  const width = number(query.get('width'));
  const height = number(query.get('height'));
  if (width && height && query.get('fit') === 'cover') return { width, height };
  const scale = Math.min((width ?? 1600) / 1600, (height ?? 1200) / 1200);
  return { width: Math.round(1600 * scale), height: Math.round(1200 * scale) };
};

/** Draws the picture that the address names, or gives an uploaded one back. Drawings stay vectors in every format. */
export const imageHost: Service = (request, { files }) => {
  const { pathname, searchParams } = new URL(request.url);
  const name = pathname.match(/\/originalImages\/([^/]+)\//)?.[1];
  if (!name) return notFound('No such picture.');
  const upload = files.get(name.replace('upload-', ''));
  if (upload) return fileAnswer(request, upload.bytes, upload.type);
  const [subject = '', look, pose, scene, seed] = name
    .split('.')
    .map((part) => decodeURIComponent(part) || undefined);
  return new Response(drawPicture({ subject, look, pose, scene, seed, ...frame(searchParams) }), {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
  });
};
