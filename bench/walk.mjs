import { openPage } from './figures.mjs';

/** Waits for a frame after the last press that shows one of the texts; milliseconds from the press to it. */
const sincePress = async (page, texts) => {
  const time = await page.waitForFunction(
    (wanted) => {
      const { seen, pressed } = globalThis;
      const frame = seen.find(({ text, time }) => time > pressed && wanted.some((one) => text.includes(one)));
      return frame && frame.time - pressed;
    },
    texts,
    { timeout: 60_000 },
  );
  return time.jsonValue();
};

const titlesIn = ({ data }) =>
  Object.values(data).flatMap(({ boostedListings, regularListings }) =>
    [...boostedListings, ...regularListings].map(({ generalInformation }) => generalInformation.title),
  );

/** A new filter: what the app itself takes until it shows other cards, and how often it asks for them. */
const chooseFilter = async (page, chip) => {
  const searches = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('ListingsFeeds')) searches.push(request);
  });
  await page.getByText(chip, { exact: true }).click();
  while (!searches.length) await page.waitForEvent('request');
  const answer = await searches[0].response();
  const time = await sincePress(page, titlesIn(await answer.json()));
  const { requestStart, responseEnd } = searches[0].timing();
  const answered = await page.evaluate(() => {
    const requests = performance.getEntriesByType('resource').filter(({ name }) => /graphql/.test(name));
    return requests.find(({ startTime }) => startTime > globalThis.pressed).responseEnd - globalThis.pressed;
  });
  return {
    time: time - (responseEnd - requestStart),
    answerToCards: time - answered,
    searches: searches.length,
  };
};

/** Scrolls through all cards as fast as a thumb does; milliseconds of the processor for each stretch of work. */
const scrollThrough = async (page) => {
  const browser = page.context().browser();
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline'] });
  await page.evaluate(async () => {
    let list = document.querySelector('[role=link]');
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    for (let top = -1; top !== list.scrollTop; ) {
      top = list.scrollTop;
      list.scrollTop += 200;
      await new Promise(requestAnimationFrame);
    }
  });
  const { traceEvents } = JSON.parse(await browser.stopTracing());
  const main = traceEvents.find(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  return traceEvents
    .filter(({ name, pid, tid }) => name === 'RunTask' && pid === main.pid && tid === main.tid)
    .map(({ tdur = 0 }) => tdur / 1000);
};

/** Pixels of the pictures in view, for each pixel of the screen that they fill. */
const pictureScale = async (page) => {
  const scale = await page.waitForFunction(() => {
    const shown = [...document.images].filter((one) => one.checkVisibility() && one.naturalWidth);
    const scales = shown.map((one) => one.naturalWidth / (one.clientWidth * devicePixelRatio));
    return scales.length && Math.max(...scales);
  });
  return scale.jsonValue();
};

/** A card's press: how soon its page shows the title, while the server takes its time. */
const openDetails = async (page, address) => {
  await setServices(address, { latency: 5_000 });
  const card = page.getByRole('link').first();
  const title = await card.getAttribute('aria-label');
  await card.click();
  const time = await sincePress(page, [title]);
  await setServices(address, { latency: 0 });
  return time;
};

const setServices = (address, command) =>
  fetch(`${address}/control`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(command),
  });

/** One page of results holds as many cards as a person looks through. */
const openManyCards = async (page) => {
  await page.route('**/api/graphql', (route) => {
    const body = route.request().postDataJSON();
    if (body.variables?.input?.pagination) body.variables.input.pagination.size = 200;
    return route.continue({ postData: body });
  });
  await page.reload();
  await page.getByRole('link').first().waitFor();
};

/** What a person does after the start. */
export const walk = async (address, slowdown) => {
  const page = await openPage(slowdown);
  await page.goto(address);
  await page.getByRole('link').first().waitFor();
  const pictures = await pictureScale(page);
  const filter = await chooseFilter(page, 'Cats');
  const details = await openDetails(page, address);
  await openManyCards(page);
  const scroll = await scrollThrough(page);
  await page.context().browser().close();
  return { filter, details, scroll, pictures };
};
