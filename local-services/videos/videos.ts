import fs from 'node:fs/promises';
import path from 'node:path';
import { notFound } from '../http/answers';
import { fileAnswer } from '../http/fileAnswer';
import type { Service } from '../http/Service';

const types: Record<string, string> = {
  '.mp4': 'video/mp4',
  '.m4s': 'video/iso.segment',
  '.m3u8': 'application/vnd.apple.mpegurl',
};

/** The demo films: each as one file and as a stream in pieces. */
export const videos: Service = async (request) => {
  const name = path.normalize(new URL(request.url).pathname.replace(/^\/videos\//, ''));
  const type = types[path.extname(name)];
  if (!type || name.startsWith('..')) return notFound();
  const bytes = await fs.readFile(path.join('local-services/videos/films', name)).catch(() => undefined);
  return bytes ? fileAnswer(request, bytes, type) : notFound('No such film.');
};
