// Builds the app for the browser, unless the last build was made of the same sources.
import { execSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { env } from '../steps.mjs';

const folder = 'dist/web';
const mark = path.join(folder, 'sources.txt');
const sources = [
  'src',
  'assets',
  'scripts',
  'index.ts',
  'global.css',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'package-lock.json',
];
// The browser gets its settings from the page, and tests are no part of the app.
const isLeftOut = (file) => /buildRecord\.generated\.json$|\.test\.tsx?$|\.graphql$/.test(file);

const filesIn = (place) =>
  fs.statSync(place).isFile()
    ? [place]
    : fs.readdirSync(place, { recursive: true }).map((name) => path.join(place, name));

const fingerprint = () => {
  const hash = createHash('sha256');
  const files = sources.filter((place) => fs.existsSync(place)).flatMap(filesIn);
  for (const file of files.sort()) {
    if (!isLeftOut(file) && fs.statSync(file).isFile())
      hash.update(`${file}\n`).update(fs.readFileSync(file));
  }
  return hash.digest('hex');
};

/** What only later parts share isn't needed for the first screen, so the page runs it after that. */
const putSharedCodeLast = (file) => {
  const html = fs.readFileSync(file, 'utf8');
  const shared = /<script src="[^"]*\/__common-[^>]*><\/script>/;
  const first = /<script src="[^"]*\/index-[^>]*><\/script>/;
  const [script = ''] = html.match(shared) ?? [];
  fs.writeFileSync(
    file,
    html.replace(shared, '').replace(first, (found) => `${found}${script}`),
  );
};

export const buildForBrowser = () => {
  const wanted = fingerprint();
  if (fs.existsSync(mark) && fs.readFileSync(mark, 'utf8') === wanted) return;
  console.log('Building the app for the browser. The first time takes a minute.');
  execSync(`npx expo export --platform web --output-dir ${folder}`, { stdio: 'inherit', env });
  putSharedCodeLast(path.join(folder, 'index.html'));
  fs.writeFileSync(mark, wanted);
};

if (process.argv[1]?.endsWith('browserBuild.mjs')) buildForBrowser();
