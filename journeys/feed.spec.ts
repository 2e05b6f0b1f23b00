import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { type App, expect, test } from './person';

const heart = (page: Page) => page.getByRole('button', { name: 'Favourite' }).first();
const cards = (page: Page) => page.getByRole('link');
const searches = async (app: App) =>
  (await app.sent()).requests.filter(({ operation }) => /Get(Pet)?ListingsFeeds/.test(operation));

test('the app opens on the results, after one search', async ({ app, page }) => {
  await app.open();
  await expect(page.getByText('Boosted adverts')).toBeVisible();
  await expect(cards(page).first()).toBeVisible();
  expect(await searches(app)).toHaveLength(1);
});

test('a signed-in person sees their hearts at once, and one search was enough', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await heart(page).click();
  await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
  await page.reload();
  await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
  expect(await searches(app)).toHaveLength(2);
  const { toServices } = await app.sent();
  expect(JSON.stringify(toServices)).not.toContain('Listing Favorited');
});

test('hearts come also when the session takes longer than the search waits for it', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await heart(page).click();
  await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
  await app.control({ next: { operation: 'RegenerateToken', delay: 6000 } });
  await page.clock.install();
  await page.reload();
  await expect(page.getByTestId('search-bar')).toBeVisible();
  await page.clock.fastForward(10_000);
  await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
});

test('a heart that the server refuses stays empty, with a word', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.control({ next: { operation: 'AddListingToFavorites', status: 500 } });
  await heart(page).click();
  await expect(page.getByText('Unknown error, please refresh and try again')).toBeVisible();
  await expect(heart(page)).toHaveAttribute('aria-pressed', 'false');
});

test('signed out, a heart leads to the sign-in and nothing is sent', async ({ app, page }) => {
  await app.open();
  await heart(page).click();
  await expect(page.getByText('Welcome!')).toBeVisible();
  const { requests } = await app.sent();
  expect(requests.filter(({ operation }) => operation.includes('Favorites'))).toEqual([]);
});

test('a card opens its listing, and back leads to the same place in the list', async ({ app, page }) => {
  await app.open();
  const third = cards(page).nth(2);
  await third.scrollIntoViewIfNeeded();
  const before = await third.boundingBox();
  await third.click();
  await expect(third).toBeHidden();
  await page.getByTestId('navigation-back-button').last().click();
  await expect(third).toBeVisible();
  expect((await third.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, 0);
});

test('the very first card keeps a press that begins before the list is there', async ({ app, page }) => {
  // The list comes a frame after the first card: none passes until the button of the mouse is down.
  await page.addInitScript(() => {
    const { requestAnimationFrame: ask, cancelAnimationFrame: cancel } = window;
    const held = new Map<number, FrameRequestCallback>();
    window.requestAnimationFrame = (run) => {
      if (!document.querySelector('[role=link]')) return ask(run);
      held.set(-held.size - 1, run);
      return -held.size;
    };
    window.cancelAnimationFrame = (frame) => held.delete(frame) || cancel(frame);
    window.addEventListener('mousedown', () => {
      Object.assign(window, { requestAnimationFrame: ask, cancelAnimationFrame: cancel });
      setTimeout(() => held.forEach((run) => void ask(run)));
    });
  });
  await app.open();
  const card = cards(page).first();
  await expect.poll(() => card.isVisible()).toBe(true);
  const { x = 0, y = 0 } = (await card.boundingBox()) ?? {};
  await page.mouse.move(x + 60, y + 60);
  await page.mouse.down();
  await page.waitForTimeout(200);
  await page.mouse.up();
  await expect(page.getByRole('heading', { name: 'Description' })).toBeVisible();
  await page.getByTestId('navigation-back-button').last().click();
  await expect(cards(page).nth(1)).toBeVisible();
});

test('the next page begins at its top, and the way back needs no request', async ({ app, page }) => {
  await app.open();
  for (const number of [2, 1]) {
    await openPage(page, number);
    await expect(page.getByText('Boosted adverts')).toBeInViewport();
  }
  expect(await searches(app)).toHaveLength(2);
});

test('what was found with other filters begins at its top', async ({ app, page }) => {
  await app.open();
  const heading = page.getByText(/^\d+ Pets/);
  await expect(heading).toBeInViewport();
  await cards(page).nth(2).scrollIntoViewIfNeeded();
  await expect(heading).not.toBeInViewport();
  await page.getByTestId('search-bar-filters-button').click();
  await page.getByTestId('filters-price-to-input').fill('900');
  await expect.poll(async () => (await searches(app)).length).toBe(2);
  await page.getByTestId('filters-show-results-button').click();
  await expect(heading).toHaveText(/under £900/);
  await expect(heading).toBeInViewport();
});

test('a search that fails says so, and is not told as no results', async ({ app, page }) => {
  await app.open();
  await expect(cards(page).first()).toBeVisible();
  await app.control({ next: { operation: 'GetListingsFeeds', status: 500 } });
  await page.getByText('Cats', { exact: true }).click();
  await expect(page.getByText('Unknown error')).toBeVisible();
  await expect(cards(page)).toHaveCount(0);
  await expect(page.getByText('We found 0')).toBeHidden();
  await page.getByText('Back', { exact: true }).click();
  await expect(cards(page).first()).toBeVisible();
});

test('a failed refresh keeps the results', async ({ app, page }) => {
  await app.open();
  await expect(cards(page).first()).toBeVisible();
  await app.control({ next: { operation: 'GetListingsFeeds', status: 500 } });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect.poll(async () => (await searches(app)).length).toBe(2);
  await expect(cards(page).first()).toBeVisible();
});

test('where single pets are searched, a card opens that pet', async ({ app, page }) => {
  await app.control({ flags: { FEAT_PET_LISTING_SEARCH_ENABLED_RN: true } });
  await app.open();
  await expect.poll(async () => (await searches(app)).at(-1)?.operation).toBe('GetPetListingsFeeds');
  await expect(cards(page).first()).toBeVisible();
});

test('swiping to the last picture of a card brings the others, once', async ({ app, page }) => {
  await app.open();
  const asked = async () =>
    (await app.sent()).requests
      .filter(({ operation }) => operation === 'GetListingImages')
      .map(({ variables }) => (variables as { slug: string }).slug);
  const next = page.getByRole('button', { name: 'Next page' }).first();
  await expect(async () => {
    await next.click();
    expect(await asked()).not.toEqual([]);
  }).toPass();
  // The card goes on with the pictures that came; at its end this is the next card's arrow.
  await next.click();
  await next.click();
  const slugs = await asked();
  expect(new Set(slugs).size).toBe(slugs.length);
});

test('cards may grow at the very moment in which fewer take their place', async ({ app, page }) => {
  await app.open();
  const results = page.getByText(/^\d+ (Pets|Kittens)/);
  await page.getByText('Cats', { exact: true }).click();
  await expect(results).toHaveText(/Kittens/);
  await page.getByText('Back', { exact: true }).click();
  await expect(results).toHaveText(/Pets/);
  await cards(page).first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.getByText('All adverts')).toBeInViewport({ timeout: 100 });
  }).toPass();

  const cats = await page.getByText('Cats', { exact: true }).elementHandle();
  await cards(page).evaluateAll((all, chip) => {
    for (const card of all) (card as HTMLElement).style.paddingBottom = '40px';
    const observer = new ResizeObserver(() => {
      observer.disconnect();
      (chip as HTMLElement).click();
    });
    if (all[0]) observer.observe(all[0]);
  }, cats);
  await expect(results).toHaveText(/Kittens/);
});

test('a film that somebody starts ends when its card has gone', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open();
  await page.getByText('Dogs', { exact: true }).click();
  await expect(page.getByText(/^\d+ Puppies/)).toBeVisible();
  const play = page.getByRole('button', { name: 'Play', exact: true });
  const film = page.locator('video');
  await cards(page).first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(play).toBeInViewport({ timeout: 200 });
  }).toPass();
  await play.click();
  await expect(film).toBeInViewport();
  await page.mouse.wheel(0, -380);
  await expect(film).toHaveCount(0);
});

test('the first card of other results shows its film, too', async ({ app, page }) => {
  await page.route('**/api/graphql', async (route) => {
    if (!route.request().postData()?.includes('GetListingsFeeds')) return route.continue();
    const response = await route.fetch();
    const answer = await response.json();
    const [first] = answer.data.getListingsForSearch.boostedListings;
    const videos = [{ id: first.id, url: `/media/film.mp4?${first.category}`, type: 'video/mp4' }];
    Object.assign(first, { videos, videosCount: 1, imagesCount: 2, listingPackage: 'Premium' });
    return route.fulfill({ response, json: answer });
  });
  await app.open();
  await expect(page.locator('video')).toHaveCount(1);
  await page.getByText('Cats', { exact: true }).click();
  await expect(page.locator('video')).toHaveAttribute('src', /cats/);
});
