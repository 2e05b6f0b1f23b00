import { frameWith, openApp } from './openApp.mjs';

const pause = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const setServices = async (address, command) => {
  const response = await fetch(`${address}/control`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(command),
  });
  return response.json();
};

/** Starts the app, and lets it come to rest once the first cards are there. */
const startWithCards = async (page, rest) => {
  await page.start();
  await page.waitFor(() => Boolean(document.querySelector('[role=link]')));
  await pause(rest);
};

/** Opens the app for somebody who is signed in, and waits until the first cards are there and the start is over. */
const openSignedIn = async (address, options) => {
  const { tokens } = await setServices(address, { person: { email: 'buyer@demo.example' } });
  const { accessToken, refreshToken } = tokens;
  const page = await openApp(address, {
    ...options,
    tokens: { token: accessToken.token, refreshToken: refreshToken.token },
  });
  await startWithCards(page, 4000);
  return page;
};

const goBack = (page) => page.press('[data-testid=navigation-back-button], [data-testid=back-button]');

/** What people press most, in the order of a visit: each ends when one of its texts is seen. */
const presses = [
  {
    name: 'The filters',
    press: (page) => page.press('[data-testid=search-bar-filters-button]'),
    find: () => 'Show Results',
  },
  { name: 'Back from the filters', press: goBack },
  {
    name: "A card, to its page with the card's data",
    // The page has to do with what the card knows.
    services: { latency: 5000 },
    find: (page) => page.read(() => document.querySelector('[role=link]').getAttribute('aria-label')),
    press: (page) => page.press('[role=link]'),
  },
  { name: 'Back to the cards', press: goBack },
  {
    name: 'The inbox, for the first time',
    press: (page) => page.press('[role=tab]', 'Messages'),
    find: () => 'Poppy',
  },
  {
    name: 'A conversation',
    press: (page) => page.press('[role=button]', 'Poppy'),
    find: () => 'Would you like to come and meet?',
  },
  { name: 'Back to the inbox', press: goBack },
];

/** The time of each press, or the components drawn until all is quiet after it. */
export const walkThroughPages = async (address, options) => {
  const page = await openSignedIn(address, options);
  const results = [];
  for (const { name, services, press, find } of presses) {
    if (services) await setServices(address, services);
    const text = await find?.(page);
    const before = await page.read(() => globalThis.components);
    await press(page);
    const frame = text && (await frameWith(page, [text]));
    if (services) await setServices(address, { latency: 0 });
    await pause(2500);
    const after = await page.read(() => globalThis.components);
    results.push({ name, time: frame?.time, components: after - before });
  }
  await page.close();
  return results;
};

const titlesIn = ({ data }) =>
  Object.values(data).flatMap(({ boostedListings, regularListings }) =>
    [...boostedListings, ...regularListings].map(({ generalInformation }) => generalInformation.title),
  );

/** A new filter: what the app itself takes until it shows other cards, and how often it asks for them. */
export const chooseFilter = async (address, chip, slowdown) => {
  const page = await openApp(address, { slowdown });
  const searches = [];
  await page.command('Network.enable');
  page.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (request.postData?.includes('ListingsFeeds')) searches.push(requestId);
  });
  await startWithCards(page, 2000);
  searches.length = 0;
  const answered = new Promise((resolve) => {
    page.on('Network.loadingFinished', ({ requestId }) => requestId === searches[0] && resolve(requestId));
  });
  await page.press('[role=button]', chip);
  const { body } = await page.command('Network.getResponseBody', { requestId: await answered });
  const { time } = await frameWith(page, titlesIn(JSON.parse(body)));
  const { sent, received } = await page.read(() => {
    const requests = performance.getEntriesByType('resource').filter(({ name }) => /graphql/.test(name));
    const { requestStart, responseEnd } = requests.find(({ startTime }) => startTime > globalThis.pressed);
    return { sent: requestStart - globalThis.pressed, received: responseEnd - globalThis.pressed };
  });
  await page.close();
  return { time: time - (received - sent), answerToCards: time - received, searches: searches.length };
};

/** One page of results holds as many cards as a person looks through. Runs in the page. */
const askForManyCards = () => {
  const { fetch } = globalThis;
  globalThis.fetch = (url, options) => {
    const isSearch = typeof options?.body === 'string' && options.body.includes('ListingsFeeds');
    const body = isSearch ? options.body.replace(/"size":\d+/, '"size":200') : options?.body;
    return fetch(url, options && { ...options, body });
  };
};

const scrollToEnd = async () => {
  let list = document.querySelector('[role=link]');
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
  for (let top = -1; top !== list.scrollTop; ) {
    top = list.scrollTop;
    list.scrollTop += 200;
    await new Promise(requestAnimationFrame);
  }
};

/** Scrolls through 200 cards as fast as a thumb does; milliseconds of the processor for each stretch of work. */
export const scrollThrough = async (address, slowdown) => {
  const page = await openApp(address, { slowdown });
  await page.prepare(askForManyCards);
  await startWithCards(page, 2000);
  const pictures = await page.waitFor(pictureScale);
  const events = [];
  page.on('Tracing.dataCollected', ({ value }) => events.push(...value));
  const isTraced = new Promise((resolve) => page.on('Tracing.tracingComplete', resolve));
  await page.command('Tracing.start', {
    traceConfig: { includedCategories: ['disabled-by-default-devtools.timeline'] },
  });
  await page.read(scrollToEnd);
  await page.command('Tracing.end');
  await isTraced;
  await page.close();
  const main = events.find(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  const stretches = events
    .filter(({ name, pid, tid }) => name === 'RunTask' && pid === main.pid && tid === main.tid)
    .map(({ tdur = 0 }) => tdur / 1000);
  return { stretches, pictures };
};

/** Pixels of the pictures in view, for each pixel of the screen that they fill. Runs in the page. */
const pictureScale = () => {
  const shown = [...document.images].filter((one) => one.checkVisibility() && one.naturalWidth);
  const scales = shown.map((one) => one.naturalWidth / (one.clientWidth * devicePixelRatio));
  return scales.length && Math.max(...scales);
};
