/** Opens a page as on a phone that has seen the onboarding, and keeps each text with the time of its first frame. */
const openPage = async (browser, slowdown) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript(() => {
    localStorage.setItem('wasOnBoardingShown', 'true');
    globalThis.seen = [];
    new MutationObserver((changes) => {
      const text = changes
        .flatMap(({ addedNodes }) => [...addedNodes].map((node) => node.textContent))
        .join('\n');
      requestAnimationFrame(() => setTimeout(() => globalThis.seen.push({ text, time: performance.now() })));
    }).observe(document, { childList: true, subtree: true });
  });
  return page;
};

const waitFor = async (page, address, texts) => {
  await page.goto(address);
  const shown = await page.waitForFunction(
    (wanted) => globalThis.seen.find(({ text }) => wanted.some((one) => text.includes(one)))?.time,
    texts,
    { timeout: 60_000 },
  );
  return shown.jsonValue();
};

/** Milliseconds from opening the page to the frame that shows one of the texts. */
export const firstText = async (browser, address, texts) => {
  const page = await openPage(browser, 4);
  const time = await waitFor(page, address, texts);
  await page.context().close();
  return time;
};

/** Source text of all functions and branches that ran by then. */
export const executedKilobytes = async (browser, address, texts) => {
  const page = await openPage(browser, 1);
  await page.coverage.startJSCoverage({ resetOnNavigation: false });
  await waitFor(page, address, texts);
  const scripts = await page.coverage.stopJSCoverage();
  await page.context().close();
  return (
    scripts.reduce((total, { source = '', functions }) => total + ranLength(source, functions), 0) / 1024
  );
};

/** Ranges are nested; the innermost one says whether a place ran. */
const ranLength = (source, functions) => {
  const ran = new Uint8Array(source.length);
  const ranges = functions
    .flatMap((one) => one.ranges)
    .sort((a, b) => b.endOffset - b.startOffset - (a.endOffset - a.startOffset));
  for (const { startOffset, endOffset, count } of ranges) ran.fill(count ? 1 : 0, startOffset, endOffset);
  return ran.reduce((total, one) => total + one, 0);
};
