import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const candidates = () => [
  ...(process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder) => names.map((name) => path.join(folder, name))),
  chromium.executablePath(),
];

// A browser may be there and not start: without its libraries, or as a mere hint to install it elsewhere.
const starts = (file) =>
  fs.existsSync(file) && spawnSync(file, ['--version'], { timeout: 20_000 }).status === 0;

const waysToGetIt = [
  'npx playwright install chromium',
  'npx playwright install-deps chromium',
  'apt-get update && apt-get install -y chromium',
];

/** A Chromium that starts: one on the machine, else Playwright's own, else the system's package. */
export const findChromium = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const command of [undefined, ...waysToGetIt]) {
    if (command) spawnSync(command, { shell: true, stdio: 'inherit' });
    const found = candidates().find(starts);
    if (found) return found;
  }
  console.error('A Chromium is needed and could not be installed: install it, or name it in CHROMIUM.');
  process.exit(1);
};
