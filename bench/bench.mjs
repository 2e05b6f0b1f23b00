// npm run bench: how fast the app is, beside an empty app with the same navigation. A report, not a test.
import { execSync, spawn } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { run } from '../scripts/steps.mjs';
import { componentsDrawn, executedKilobytes, firstText } from './measure.mjs';
import { chooseFilter, scrollThrough, walkThroughPages } from './walk.mjs';

const rounds = 7;
const exportTo = (platform, folder) => `npx expo export --platform ${platform} --output-dir ${folder}`;
const visits = 3;
const builds = [
  { name: 'the app for the browser', command: 'node scripts/build/browserBuild.mjs' },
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

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
const middleOf = (results, name) => median(results.map((result) => result[name]));

const report = (name, unit, app, empty) => {
  const amount = (value) => `${Number(value.toFixed(value < 10 ? 1 : 0))} ${unit}`.padStart(10);
  const comparison = empty ? ` ${amount(empty)} ${(app / empty).toFixed(2).padStart(7)}` : '';
  console.log(`${name.padEnd(46)} ${amount(app)}${comparison}`);
};

/** Times of several visits, and the components of one: those are the same each time. */
const reportPresses = async () => {
  const timed = [];
  for (let visit = 0; visit < visits; visit += 1)
    timed.push(await walkThroughPages(app.address, { slowdown: 4 }));
  const counted = await walkThroughPages(app.address, { isCounting: true });
  console.log(`\n${'Presses of somebody who is signed in'.padEnd(46)} ${'ms'.padStart(10)} components`);
  for (const [index, { name, components }] of counted.entries()) {
    const time = median(timed.map((visit) => visit[index].time));
    const milliseconds = time === undefined ? '' : time.toFixed(0);
    console.log(`  ${name.padEnd(44)} ${milliseconds.padStart(10)} ${String(components).padStart(10)}`);
  }
  console.log();
};

execSync('node scripts/buildRecord.mjs');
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
  console.log(`\n${''.padEnd(46)} ${'the app'.padStart(10)} ${'empty app'.padStart(10)}   ratio`);
  console.log('With the processor slowed four times:');
  report('First cards', 'ms', middleOf(times.app, 'time'), middleOf(times.empty, 'time'));
  report('  of it work of the page', 'ms', middleOf(times.app, 'work'), middleOf(times.empty, 'work'));
  const filter = await chooseFilter(app.address, 'Cats', 4);
  report('New filter to new cards, without the network', 'ms', filter.time);
  report('  of it from the answer to its cards', 'ms', filter.answerToCards);
  report('Searches sent for it', '', filter.searches);
  const { stretches, pictures } = await scrollThrough(app.address, 4);
  report('Scrolling 200 cards: longest stretch of work', 'ms', Math.max(...stretches));
  report('  stretches over 50 ms', '', stretches.filter((one) => one > 50).length);
  report('Pixels of a picture for one of the screen', '', pictures);
  await reportPresses();
  const drawn = [await componentsDrawn(app.address, cards), await componentsDrawn(empty.address, ['Hello'])];
  report('Components drawn before the first cards', '', ...drawn);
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
