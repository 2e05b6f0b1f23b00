import manifest from '../package.json' with { type: 'json' };
import { openBrowserPage } from './browser.mjs';

/** What a phone knows that has run this version before. */
const remember = (lastMarketingAppVersion, tokens) => {
  localStorage.setItem('wasOnBoardingShown', 'true');
  localStorage.setItem('streamChatVideoCallTooltipSeen', 'true');
  localStorage.setItem('code-push-update-data-v2', JSON.stringify({ lastMarketingAppVersion }));
  for (const [name, token] of Object.entries(tokens)) {
    if (!sessionStorage.getItem(name)) sessionStorage.setItem(name, token);
  }
};

/** Keeps each new text with the time of its first frame, and the time of the last press. */
const watchTexts = () => {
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
};

/** Counts how often React draws a component. */
const countComponents = () => {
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
};

/**
 * Opens the app as on a phone: for times on a slowed processor, for counts of components at full speed. Counting costs
 * time, so that no run does both.
 */
export const openApp = async (address, { slowdown = 1, isCounting = false, tokens = {} } = {}) => {
  const page = await openBrowserPage();
  await page.command('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.prepare(remember, manifest.version, tokens);
  await page.prepare(watchTexts);
  if (isCounting) await page.prepare(countComponents);
  return { ...page, start: () => page.open(address) };
};

/** The first frame after the last press, or after the start, that shows one of the texts. */
export const frameWith = (page, texts) =>
  page.waitFor((wanted) => {
    const { seen = [], pressed = 0 } = globalThis;
    const frame = seen.find(({ text, time }) => time > pressed && wanted.some((one) => text.includes(one)));
    return frame && { time: frame.time - pressed, components: frame.components };
  }, texts);
