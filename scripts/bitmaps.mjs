// Makes the pictures that must be bitmaps from their SVG sources: each site's app icon and the badges of members.
import fs from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.mjs';

const sources = 'assets/drawings';
const green = '#0a6638';
// Android shows a circle of two thirds of an icon; the drawing keeps air around itself in there.
const inCircle = 46;
// Light parts stay and turn white, green ones become holes: the system gives the colour.
const silhouette = `<svg width="0" height="0"><filter id="silhouette" color-interpolation-filters="sRGB">
  <feColorMatrix values="0 0 0 0 1  0 0 0 0 1  0 0 0 0 1  1 0 0 1 -1"/></filter></svg>`;

const appPictures = [
  { name: 'icon', size: 1024, percent: 84, background: green },
  { name: 'drawing', size: 1024, percent: inCircle },
  { name: 'monochrome', size: 1024, percent: inCircle, filter: 'url(#silhouette)' },
  { name: 'notification', size: 96, percent: 96, filter: 'url(#silhouette)' },
];

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

const draw = async (source, target, { size, percent, background = 'transparent', filter = 'none' }) => {
  const drawing = fs.readFileSync(source, 'utf8').replace('<svg', `<svg width="${percent}%"`);
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(`${silhouette}<body style="margin:0;background:${background}">
    <div style="position:fixed;inset:0;display:grid;place-items:center;filter:${filter}">${drawing}</div>`);
  fs.mkdirSync(path.dirname(target), { recursive: true });
  await page.screenshot({ path: target, omitBackground: background === 'transparent' });
};

for (const file of fs.readdirSync(`${sources}/app`)) {
  for (const { name, ...look } of appPictures) {
    const site = path.basename(file, '.svg');
    await draw(`${sources}/app/${file}`, `assets/app/${site}/${name}.png`, look);
  }
}
for (const file of fs.readdirSync(`${sources}/badges`)) {
  const target = `src/sites/icons/${path.basename(file, '.svg')}.png`;
  await draw(`${sources}/badges/${file}`, target, { size: 200, percent: 100 });
}
await browser.close();
