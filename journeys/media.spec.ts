import { expect, test } from './person';

test.beforeEach(async ({ app, page }) => {
  await app.open({ path: '/gallery' });
  await page.getByTestId('gallery-media').scrollIntoViewIfNeeded();
});

test('the pictures go round in both directions, and one that is alone stays', async ({ page }) => {
  const gallery = page.getByTestId('gallery-media');
  const next = gallery.getByRole('button', { name: 'Next page' });
  await expect(next).toHaveCount(1);
  await expect(gallery.getByText('1/5')).toBeVisible();
  await gallery.getByRole('button', { name: 'Previous page' }).click();
  await expect(gallery.getByText('5/5')).toBeVisible();
  await next.click();
  await expect(gallery.getByText('1/5')).toBeVisible();
  await next.click();
  await expect(gallery.getByText('2/5')).toBeVisible();
  await expect(gallery.getByText('Mother')).toBeVisible();

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await next.click();
  await expect(gallery.getByText('3/5')).toBeVisible();
});

test('a picture opens in fullscreen, enlarged it stays under the finger, and the page follows', async ({
  page,
}) => {
  const gallery = page.getByTestId('gallery-media');
  await gallery.getByRole('button', { name: 'Next page' }).click();
  await expect(gallery.getByText('2/5')).toBeVisible();
  await gallery.getByRole('button', { name: 'View all photos' }).first().click();

  const fullscreen = page.getByRole('dialog');
  await expect(fullscreen.getByText('Mother')).toBeInViewport();
  const swipe = async () => {
    await page.mouse.move(300, 420);
    await page.mouse.down();
    await page.mouse.move(100, 420, { steps: 5 });
    await page.mouse.up();
  };
  await page.mouse.dblclick(195, 420);
  await swipe();
  await expect(gallery.getByText('2/5')).toBeAttached();
  await page.mouse.dblclick(195, 420);
  await expect(async () => {
    // A busy machine turns the page late; another swipe would go past it.
    if (await gallery.getByText('2/5').count()) await swipe();
    await expect(gallery.getByText('3/5')).toBeAttached({ timeout: 5000 });
  }).toPass();
  await fullscreen.getByRole('button', { name: 'Close' }).click();
  await expect(fullscreen).toBeHidden();
  await expect(gallery.getByText('3/5')).toBeVisible();
});

test('a film whose stream fails plays from its file, and waits while another page is looked at', async ({
  app,
  page,
}) => {
  const gallery = page.getByTestId('gallery-media');
  await gallery.getByRole('button', { name: 'Previous page' }).click();
  await expect(gallery.getByText('5/5')).toBeVisible();
  await gallery.getByRole('button', { name: 'Previous page' }).click();
  await expect(gallery.getByText('4/5')).toBeVisible();
  await gallery.getByRole('button', { name: 'Video' }).click();
  await page.route('**/film.mp4', (route) => route.abort(), { times: 1 });
  await page.getByTestId('video-start-button').click();
  await expect(page.getByText('Unknown error, please try again')).toBeVisible();
  await page.getByTestId('video-start-button').click();

  const film = page.locator('video');
  const isPaused = () => film.evaluate((element: HTMLVideoElement) => element.paused);
  await expect(film).toHaveAttribute('src', /film\.mp4$/);
  await expect.poll(isPaused).toBe(false);
  // The first start fills the screen, where the browser lets it.
  await expect(async () => {
    await page.evaluate(() => document.exitFullscreen().catch(() => undefined));
    await page.getByRole('button', { name: 'Pause' }).click({ timeout: 1000 });
  }).toPass();
  await expect.poll(isPaused).toBe(true);
  await page.getByRole('button', { name: 'Play' }).click();
  await page.mouse.move(195, 150);
  await page.mouse.wheel(300, 0);
  await expect.poll(isPaused).toBe(true);
  await expect(page.getByRole('dialog').getByText('It seems like we couldn’t find')).toBeInViewport();
  await page.mouse.wheel(-300, 0);
  await expect.poll(isPaused).toBe(false);

  // Records leave the app once its start is over.
  for (const event of ['HLS playback error, falling back to MP4', 'started with MP4 fallback']) {
    await expect.poll(async () => JSON.stringify((await app.sent()).logs)).toContain(event);
  }
});
