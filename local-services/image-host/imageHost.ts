import { notFound } from '../http/answers';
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

/** Draws the picture that the address names. It stays a vector drawing, whatever format is asked for. */
export const imageHost: Service = (request) => {
  const { pathname, searchParams } = new URL(request.url);
  const name = pathname.match(/\/originalImages\/([^/]+)\//)?.[1];
  if (!name) return notFound('No such picture.');
  const [subject = '', look, pose, scene, seed] = name
    .split('.')
    .map((part) => decodeURIComponent(part) || undefined);
  return new Response(drawPicture({ subject, look, pose, scene, seed, ...frame(searchParams) }), {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
  });
};
