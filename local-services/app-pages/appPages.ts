import fs from 'node:fs/promises';
import path from 'node:path';
import { buildRecord } from '../../scripts/buildRecord.mjs';
import { escapeHtml } from '../http/answers';
import type { Service } from '../http/Service';
import { phoneFrame } from './phoneFrame';

// The benchmark has another app served in the same way.
const folder = path.resolve(process.env.APP_FOLDER ?? 'dist/web');
const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

const read = (file: string) => fs.readFile(file).catch(() => undefined);

/** The browser build is the same for every site: the page carries its settings. */
const start = async (origin: string, site: string) => {
  const html = await read(path.join(folder, 'index.html'));
  if (!html) return new Response('The app is not built yet: npm start builds it.', { status: 503 });
  const record = buildRecord({ ...process.env, TARGET_DOMAIN: site }, origin);
  const title = `<title>${escapeHtml(String(record.APP_TITLE))}</title>`;
  const script = `<script>globalThis.buildRecord = ${JSON.stringify(record).replaceAll('<', '\\u003c')}</script>`;
  return new Response(
    html.toString().replace('<head>', () => `<head>${title}${phoneFrame}${script}`),
    {
      headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
    },
  );
};

export const appPages: Service = async (request, { site }) => {
  const { pathname, origin } = new URL(request.url);
  const file = path.join(folder, path.normalize(decodeURIComponent(pathname)));
  const extension = path.extname(file);
  const content = extension && file.startsWith(folder + path.sep) ? await read(file) : undefined;
  if (!content) return start(origin, site);
  return new Response(content, {
    headers: {
      'content-type': types[extension] ?? 'application/octet-stream',
      // Built files carry a hash of their content in their names.
      'cache-control': 'public, max-age=31536000, immutable',
    },
  });
};
