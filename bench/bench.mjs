// npm run bench: how fast the app is, beside an empty app with the same navigation. A report, not a test.
import { spawn } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { run } from '../scripts/steps.mjs';
import { executedKilobytes, firstText } from './figures.mjs';

const rounds = 7;
const exportTo = (platform, folder) => `npx expo export --platform ${platform} --output-dir ${folder}`;
const builds = [
  { name: 'the app for the browser', command: 'node scripts/browserBuild.mjs' },
  { name: 'the app for Android', command: exportTo('android', 'dist/android') },
  {
    name: 'the empty app for the browser',
    command: `cd bench/empty-app && ${exportTo('web', '../../dist/empty-web')}`,
  },
  {
    name: 'the empty app for Android',
    command: `cd bench/empty-app && ${exportTo('android', '../../dist/empty-android')}`,
  },
];

const serve = async (folder) => {
  const services = spawn(process.execPath, ['--import', 'tsx', 'local-services/server.ts'], {
    env: { ...process.env, PORT: '0', APP_FOLDER: folder },
  });
  const address = await new Promise((resolve) => {
    services.stdout.once('data', (text) => resolve(String(text).match(/http\S+/)[0]));
  });
  return { address, stop: () => services.kill() };
};

const titles = async (address) => {
  const query =
    '{ getListings(input: { pagination: { page: 1, size: 1000 } }) { items { generalInformation { title } } } }';
  const response = await fetch(`${address}/api/graphql`, { method: 'POST', body: JSON.stringify({ query }) });
  const { data } = await response.json();
  return data.getListings.items.map((item) => item.generalInformation.title);
};

const bytecode = (folder) => {
  const files = fs.readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.hbc'));
  return files.reduce((total, file) => total + fs.statSync(path.join(folder, file)).size, 0) / 1024;
};

const median = (numbers) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

const report = (name, unit, app, empty) => {
  const amount = (value) => `${Math.round(value)} ${unit}`.padStart(10);
  console.log(`${name.padEnd(42)} ${amount(app)} ${amount(empty)} ${(app / empty).toFixed(2).padStart(7)}`);
};

for (const build of builds) if (!(await run(build)).isFine) process.exit(1);
const [app, empty] = await Promise.all(['dist/web', 'dist/empty-web'].map(serve));
try {
  const cards = await titles(app.address);
  const times = { app: [], empty: [] };
  // In turn, so that a busy machine slows both.
  for (let round = 0; round < rounds; round += 1) {
    times.app.push(await firstText(app.address, cards));
    times.empty.push(await firstText(empty.address, ['Hello']));
  }
  console.log(`\n${''.padEnd(42)} ${'the app'.padStart(10)} ${'empty app'.padStart(10)}   ratio`);
  report('First cards, processor slowed four times', 'ms', median(times.app), median(times.empty));
  const code = [
    await executedKilobytes(app.address, cards),
    await executedKilobytes(empty.address, ['Hello']),
  ];
  report('JavaScript run before the first cards', 'kB', ...code);
  report('Android bytecode', 'kB', bytecode('dist/android'), bytecode('dist/empty-android'));
} finally {
  app.stop();
  empty.stop();
}
