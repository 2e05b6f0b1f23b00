import { chromium } from '@playwright/test';
import manifest from '../package.json' with { type: 'json' };
import { findChromium } from '../scripts/chromium.mjs';

/**
 * Opens a page as on a phone that has run this version before, and keeps each text with the time of its first frame. Each
 * page has a browser of its own: a second page in the same one would find the code compiled.
 */
export const openPage = async (slowdown) => {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript((lastMarketingAppVersion) => {
    localStorage.setItem('wasOnBoardingShown', 'true');
    localStorage.setItem('code-push-update-data-v2', JSON.stringify({ lastMarketingAppVersion }));
    // With a watcher attached, each line on the console costs a parse of the code that wrote it.
    for (const method of ['debug', 'info', 'log', 'warn']) console[method] = () => {};
    globalThis.seen = [];
    addEventListener('click', ({ timeStamp }) => Object.assign(globalThis, { pressed: timeStamp }), true);
    // The first task after a frame. A timer would come later, behind what the app itself has put off until then.
    const frames = [];
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => frames.shift()(performance.now());
    new MutationObserver((changes) => {
      // A list that uses its cards again changes their text in place.
      const changed = changes.flatMap(({ type, target, addedNodes }) =>
        type === 'characterData' ? [target] : [...addedNodes],
      );
      const { components } = globalThis;
      requestAnimationFrame(() => {
        // Read after the frame, so that the watching is no part of what it measures.
        frames.push((time) => {
          const drawn = changed.filter((node) => document.getElementById('root')?.contains(node));
          const text = drawn.map((node) => node.textContent).join('\n');
          globalThis.seen.push({ text, components, time });
        });
        port2.postMessage('');
      });
    }).observe(document, { childList: true, characterData: true, subtree: true });
  }, manifest.version);
  return page;
};

const waitFor = async (page, address, texts) => {
  await page.goto(address);
  const shown = await page.waitForFunction(
    (wanted) => globalThis.seen.find(({ text }) => wanted.some((one) => text.includes(one))),
    texts,
    { timeout: 60_000 },
  );
  return shown.jsonValue();
};

/**
 * Milliseconds from opening the page to the frame that shows one of the texts, and how many of them the page kept the
 * processor busy: on a busy machine only the second number can be compared.
 */
export const firstText = async (address, texts) => {
  const page = await openPage(4);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const { time } = await waitFor(page, address, texts);
  const { metrics } = await session.send('Performance.getMetrics');
  await page.context().browser().close();
  return { time, work: metrics.find(({ name }) => name === 'TaskDuration').value * 1000 };
};

/** How many components React has drawn, or drawn again, when one of the texts is shown. */
export const componentsDrawn = async (address, texts) => {
  const page = await openPage(1);
  await page.addInitScript(() => {
    const componentTags = [0, 1, 11, 14, 15];
    const PERFORMED_WORK = 1;
    globalThis.components = 0;
    const count = (fiber, before) => {
      if (componentTags.includes(fiber.tag) && (!before || fiber.flags & PERFORMED_WORK)) {
        globalThis.components += 1;
      }
      if (before && fiber.child === before.child) return;
      for (let child = fiber.child; child; child = child.sibling) count(child, before && child.alternate);
    };
    // React tells its developer tools of every drawing.
    globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
      supportsFiber: true,
      inject: () => 1,
      checkDCE: () => {},
      onCommitFiberUnmount: () => {},
      onPostCommitFiberRoot: () => {},
      onCommitFiberRoot: (_id, { current }) => count(current, current.alternate),
    };
  });
  const { components } = await waitFor(page, address, texts);
  await page.context().browser().close();
  return components;
};

/** Source text of all functions and branches that ran by then. */
export const executedKilobytes = async (address, texts) => {
  const page = await openPage(1);
  await page.coverage.startJSCoverage({ resetOnNavigation: false });
  await waitFor(page, address, texts);
  const scripts = await page.coverage.stopJSCoverage();
  await page.context().browser().close();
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
