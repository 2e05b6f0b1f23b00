import { frameWith, openApp } from './openApp.mjs';

/**
 * Milliseconds from opening the page to the frame that shows one of the texts, and how many of them the page kept the
 * processor busy: on a busy machine only the second number can be compared.
 */
export const firstText = async (address, texts) => {
  const page = await openApp(address, { slowdown: 4 });
  await page.command('Performance.enable', { timeDomain: 'threadTicks' });
  await page.start();
  const { time } = await frameWith(page, texts);
  const { metrics } = await page.command('Performance.getMetrics');
  await page.close();
  return { time, work: metrics.find(({ name }) => name === 'TaskDuration').value * 1000 };
};

/** How many components React has drawn, or drawn again, when one of the texts is shown. */
export const componentsDrawn = async (address, texts) => {
  const page = await openApp(address, { isCounting: true });
  await page.start();
  const { components } = await frameWith(page, texts);
  await page.close();
  return components;
};

/** Source text of all functions and branches that ran by then. */
export const executedKilobytes = async (address, texts) => {
  const page = await openApp(address);
  await page.command('Profiler.enable');
  await page.command('Profiler.startPreciseCoverage', { callCount: true, detailed: true });
  await page.start();
  await frameWith(page, texts);
  const { result } = await page.command('Profiler.takePreciseCoverage');
  await page.close();
  const lengths = result
    .filter(({ url }) => url.startsWith(address))
    .map(async ({ url, functions }) => ranLength(await (await fetch(url)).text(), functions));
  return (await Promise.all(lengths)).reduce((total, length) => total + length, 0) / 1024;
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
