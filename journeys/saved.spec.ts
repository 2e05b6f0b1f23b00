import type { Page } from '@playwright/test';
import { openPage } from './openPage';
import { expect, test } from './person';

const openSaved = (page: Page) => page.getByRole('tab', { name: 'Saved' }).click();
const hearts = (page: Page) => page.getByRole('button', { name: 'Favourite' });
const pageTwo = (page: Page) => page.getByRole('button', { name: 'Page 2' });

test('favourites stand on pages, and taking the last one off a page leads to the one before', async ({
  app,
  page,
}) => {
  await app.control({ person: { email: 'buyer@demo.example', favourites: 26 } });
  await app.open({ as: 'buyer' });
  await openSaved(page);
  await expect(hearts(page).nth(1)).toBeVisible();
  // Below the first cards they would jump away from under the thumb.
  await expect(pageTwo(page)).toBeHidden();
  await openPage(page, 2);
  await expect(hearts(page)).toHaveCount(1);

  await hearts(page).click();
  await expect(hearts(page)).toHaveAttribute('aria-pressed', 'false');
  await page.getByRole('tab', { name: 'Search' }).click();
  await openSaved(page);
  await expect(hearts(page).nth(1)).toBeVisible();
  await expect(pageTwo(page)).toBeHidden();

  await app.control({ person: { email: 'buyer@demo.example', favourites: 26 } });
  await page.getByRole('tab', { name: 'Search' }).click();
  await openSaved(page);
  await openPage(page, 2);
  await expect(hearts(page)).toHaveCount(1);
});

test('a heart is the same on the card, the page and among the favourites', async ({ app, page }) => {
  await app.control({ person: { email: 'buyer@demo.example', favourites: 0 } });
  await app.open({ as: 'buyer' });
  const heart = hearts(page).filter({ visible: true }).first();
  await page.getByRole('link').first().click();
  await expect(page.getByRole('heading', { name: 'Description', exact: true })).toBeVisible();
  const views = async () =>
    JSON.stringify((await app.sent()).toServices).split('"Ad Details Viewed"').length - 1;
  await expect.poll(views).toBe(1);
  await heart.click();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(views).toBe(2);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');

  await openSaved(page);
  await heart.click();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');
  expect((await app.sent()).requests.map(({ operation }) => operation)).toEqual(
    expect.arrayContaining(['AddListingToFavorites', 'RemoveListingFromFavorites']),
  );
});

test('coming back from an advert brings the list up to date', async ({ app, page }) => {
  await app.control({ person: { email: 'buyer@demo.example', favourites: 2 } });
  await app.open({ as: 'buyer' });
  await openSaved(page);
  await expect(hearts(page)).toHaveCount(2);
  await page.getByRole('link').first().click();
  await app.control({ person: { email: 'buyer@demo.example', favourites: 1 } });
  await page.getByTestId('navigation-back-button').last().click();
  await expect(hearts(page)).toHaveCount(1);
});

test('where single pets are searched, the favourites are single pets too', async ({ app, page }) => {
  await app.control({ flags: { FEAT_PET_LISTING_SEARCH_ENABLED_RN: true } });
  await app.open({ as: 'buyer' });
  await openSaved(page);
  await page.getByRole('link').first().click();
  await expect
    .poll(async () => (await app.sent()).requests.map(({ operation }) => operation))
    .toContain('GetPetListingDetailsBySlug');
  const { requests } = await app.sent();
  expect(
    requests.filter(({ operation }) => /favorite/i.test(operation)).map(({ operation }) => operation),
  ).toEqual(['GetMyFavoritePetListings']);
});

test('somebody without favourites is told so, and a failed list is not taken for an empty one', async ({
  app,
  page,
}) => {
  await app.control({ person: { email: 'buyer@demo.example', favourites: 0 } });
  await app.open({ as: 'buyer' });
  await app.control({ next: { operation: 'getMyFavoriteListings', status: 500 } });
  await openSaved(page);
  const failure = page.getByText('Unknown error, please try again');
  const emptiness = page.getByText('couldn’t find what you are looking for');
  await expect(failure).toBeVisible();
  await app.control({ next: { operation: 'getMyFavoriteListings', delay: 1500 } });
  await page.getByRole('tab', { name: 'Search' }).click();
  await openSaved(page);
  await expect(page.getByRole('button', { name: 'Try again' })).toHaveAttribute('aria-busy', 'true');
  await expect(failure).toBeVisible();
  await expect(emptiness).toBeHidden();
  await expect(emptiness).toBeVisible();
});

test('a page that fails leaves the way back to the one before', async ({ app, page }) => {
  await app.control({ person: { email: 'buyer@demo.example', favourites: 26 } });
  await app.open({ as: 'buyer' });
  await openSaved(page);
  await expect(hearts(page).nth(1)).toBeVisible();
  await app.control({ isOffline: true });
  await openPage(page, 2);
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await openPage(page, 1);
  await expect(hearts(page).nth(1)).toBeVisible();
});
