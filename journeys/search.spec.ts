import type { Page } from '@playwright/test';
import { timeOutAtGateway } from './loseAnswers';
import { openPage } from './openPage';
import { type App, expect, test } from './person';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).click();
const searchBar = (page: Page, text: string) =>
  page.getByRole('button', { name: text, exact: true }).and(page.getByTestId('search-bar'));

const ways: [site: string, found: string, ...choices: string[]][] = [
  ['brindlewick', 'Pets > Dogs Beagle', 'Dogs', 'Beagle'],
  ['zelmora', 'Pets > Dogs Beagle', 'Dogs', 'Beagle'],
  ['quarvit', 'Pets > Dogs Beagle', 'Dogs', 'Beagle'],
  ['kestova', 'Pets > Dogs Beagle', 'Beagle'],
  ['dravenmoor', 'Pets > Dogs Beagle', 'Beagle'],
  ['olvane', 'Pets > Horses Dressage', 'Pets', 'Dressage'],
];

for (const [site, found, ...choices] of ways) {
  test(`${site}: ${choices.join(', then ')} leads to the results`, async ({ app, page }) => {
    await app.open({ site });
    await page.getByTestId('search-bar').click();
    for (const choice of choices.slice(0, -1)) await press(page, choice);
    const last = choices.at(-1) ?? '';
    await page.getByRole('textbox', { name: 'Search' }).fill(` ${last.slice(0, 4).toUpperCase()}`);
    // Until the others are gone, the wanted one moves.
    await expect(page.getByRole('button', { name: /^All / })).toHaveCount(0);
    await press(page, last);
    await expect(searchBar(page, found)).toBeVisible();
    await expect(page.getByText(new RegExp(`^[1-9]\\d* ${last}`))).toBeVisible();
    await expect(page.getByTestId('search-bar-filters-button')).toContainText(/\d/);
  });
}

for (const [site, last, ...choices] of [
  ['kestova', 'Yorkshire Terrier'],
  ['olvane', 'Working Equitation', 'Pets'],
] as const) {
  test(`${site}: the last choice can be reached by scrolling`, async ({ app, page }) => {
    await app.open({ site });
    await page.getByTestId('search-bar').click();
    for (const choice of choices) await press(page, choice);
    await page.getByRole('button', { name: /^All / }).hover();
    await expect(async () => {
      await page.mouse.wheel(0, 20_000);
      await expect(page.getByRole('button', { name: last, exact: true })).toBeInViewport({ timeout: 300 });
    }).toPass();
  });
}

test('leaving the wizard by its cross keeps the search as it was', async ({ app, page }) => {
  await app.open({ site: 'olvane' });
  await page.getByTestId('search-bar').click();
  await press(page, 'Accessories');
  await press(page, 'Back');
  await press(page, 'Services');
  await press(page, 'Close');
  await expect(page.getByText('Search for horses')).toBeVisible();
});

test('a category without anything below can be changed for another', async ({ app, page }) => {
  await app.open({ site: 'olvane' });
  await page.getByTestId('search-bar').click();
  await press(page, 'Services');
  await press(page, 'Horse Boarding');
  await searchBar(page, 'Services Horse Boarding').click();
  await press(page, 'Horse Jobs');
  await expect(searchBar(page, 'Services Horse Jobs')).toBeVisible();
  await press(page, 'clear');
  await expect(page.getByText('Search for horses')).toBeVisible();
});

test('the chips lead to dogs for adoption, and back again', async ({ app, page }) => {
  await app.open();
  await press(page, 'Invertebrates');
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeInViewport({ ratio: 1 });
  await press(page, 'Back');
  await press(page, 'Dogs');
  await press(page, 'For adoption');
  await expect(page.getByRole('button', { name: 'For adoption', exact: true })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await press(page, 'Back');
  await expect(searchBar(page, 'Pets All Pets')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cats', exact: true })).toBeVisible();
});

test('a price stays while the breed changes, and goes with the cross', async ({ app, page }) => {
  await app.open({ site: 'dravenmoor' });
  await page.getByTestId('search-bar-filters-button').click();
  await page.getByLabel('Price, to').fill('5000');
  await press(page, /Show Results/);
  await page.getByTestId('search-bar').click();
  await press(page, 'American Akita');
  await expect(page.getByText(/Akita Puppies for sale under \$5000/).first()).toBeVisible();
  await press(page, 'clear');
  await expect(page.getByText(/^\d+ Puppies for sale$/)).toBeVisible();
  await expect(page.getByTestId('search-bar-filters-button')).not.toContainText(/\d/);
});

test('clearing a search that is the first one already leaves its page alone', async ({ app, page }) => {
  await app.open({ site: 'kestova' });
  await expect(page.getByText(/^\d+ Puppies for sale$/)).toBeVisible();
  await openPage(page, 2);
  const pages = async () =>
    (await app.sent()).requests
      .filter(({ operation }) => operation === 'GetListingsFeeds')
      .map(
        ({ variables }) => (variables as { input: { pagination: { page: number } } }).input.pagination.page,
      );
  await expect.poll(pages).toEqual([1, 2]);
  await press(page, 'clear');
  await page.waitForTimeout(300);
  expect(await pages()).toEqual([1, 2]);
});

type SentEvent = { event_type?: string; event_properties?: object };
const reportedSearches = async (app: App) =>
  (await app.sent()).toServices
    .flatMap(({ values }) => values as SentEvent[])
    .filter((event) => event?.event_type === 'Search Results Viewed')
    .map((event) => event.event_properties);

test('each new search asks the server once, and is reported with its results', async ({ app, page }) => {
  await app.open({ site: 'olvane' });
  await expect(page.getByText('640 Adverts in Sweden')).toBeVisible();
  await press(page, 'Pets');
  await expect(page.getByText('82 Horses for sale')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('640 Adverts in Sweden')).toBeVisible();

  const { requests } = await app.sent();
  expect(requests.filter(({ operation }) => operation.endsWith('ListingsFeeds'))).toHaveLength(2);
  expect(await reportedSearches(app)).toEqual([
    expect.objectContaining({ 'Ad Subcategory': 'horses', 'Search Results Count': 82 }),
    expect.objectContaining({ 'Search Results Count': 640 }),
  ]);
});

test('what changes among the filters is reported once, on the way back, and a page is not', async ({
  app,
  page,
}) => {
  await app.open({ site: 'dravenmoor' });
  await page.getByTestId('search-bar-filters-button').click();
  await page.getByTestId('sort-picker').click();
  await page.getByText('Price (Lowest)').click();
  await page.getByLabel('Price, to').fill('900');
  await expect.poll(async () => JSON.stringify((await app.sent()).requests)).toContain('"lte":900');
  await press(page, /Show Results/);
  await expect(page.getByText(/^\d+ Puppies for sale under \$900$/)).toBeVisible();
  await openPage(page, 2);
  await expect(page.getByText(/^\d+ Puppies for sale under \$900$/)).toBeVisible();
  expect(await reportedSearches(app)).toEqual([
    expect.objectContaining({ 'Search Results Sorting': 'cheapestFirst', 'Search Price To': 900 }),
  ]);
});

test('a search that fails says so, and finds its adverts in the end', async ({ app, page }) => {
  await app.open();
  await expect(page.getByText(/^\d+ Pets/)).toBeVisible();
  await app.control({ next: { operation: 'GetListingsFeeds', error: 'common.unexpectedError' } });
  await press(page, 'Dogs');
  await expect(page.getByText('Unknown error, please try again')).toBeVisible();
  await expect(page.getByText('We found 0')).toBeHidden();
  await app.control({ next: { operation: 'GetListingsFeeds', delay: 1500 } });
  await press(page, 'Try again');
  await expect(page.getByRole('button', { name: 'Try again' })).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByText('Unknown error, please try again')).toBeVisible();
  await expect(page.getByText('We found 0')).toBeHidden();
  expect(await reportedSearches(app)).toEqual([]);
  await expect(page.getByText(/^\d+ Puppies for sale/)).toBeVisible();
  await expect.poll(() => reportedSearches(app)).toHaveLength(1);
});

test('a search that has failed is sent again when it is chosen again', async ({ app, page }) => {
  await app.open();
  await expect(page.getByText(/^\d+ Pets/)).toBeVisible();
  await app.control({ next: { operation: 'GetListingsFeeds', status: 500 } });
  await press(page, 'Dogs');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Dogs');
  await expect(page.getByText(/^\d+ Puppies for sale/)).toBeVisible();
});

test('a search that begins during a refresh waits for its own answer', async ({ app, page }) => {
  await app.open();
  await expect(page.getByText(/^\d+ Pets/)).toBeVisible();
  await app.control({ latency: 1500 });
  await press(page, 'Refresh');
  await press(page, 'Cats');
  await expect(page.getByText('Searching')).toBeVisible();
  await expect(page.getByText(/^\d+ Kittens/)).toBeVisible();
  await expect.poll(() => reportedSearches(app)).toMatchObject([{ 'Ad Subcategory': 'cats' }]);
  expect(await reportedSearches(app)).not.toMatchObject([{ 'Search Results Count': 0 }]);
});

test('a page that fails leaves the way back to those seen before', async ({ app, page }) => {
  await app.open();
  await expect(page.getByText(/^\d+ Pets/)).toBeVisible();
  await app.control({ isOffline: true });
  await openPage(page, 2);
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await openPage(page, 1);
  await expect(page.getByRole('link').first()).toBeVisible();
});

test('a search is saved under its name, without its order and page', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await press(page, 'Dogs');
  await page.getByLabel('Save Search').click();
  const dialog = page.getByRole('dialog', { name: 'Save search' });
  const name = dialog.getByRole('textbox');
  await expect(name).toHaveValue('Puppies for sale');

  await name.fill('  ');
  await press(page, 'Save');
  await expect(dialog.getByText('This field is required.')).toBeVisible();

  await name.fill('A dog for Ada');
  await app.control({ next: { operation: 'SaveListingSavedSearch', error: 'common.unexpectedError' } });
  await press(page, 'Save');
  await expect(page.getByText('Unknown error')).toBeVisible();
  await expect(name).toHaveValue('A dog for Ada');

  await press(page, 'Save');
  await expect(page.getByText('Search alert saved.')).toBeVisible();
  await expect(dialog).toBeHidden();
  const { requests, toServices } = await app.sent();
  expect(requests.findLast(({ operation }) => operation === 'SaveListingSavedSearch')?.variables).toEqual({
    input: {
      name: 'A dog for Ada',
      filters: expect.not.objectContaining({ numberOfBoostedListings: expect.anything() }),
    },
  });
  expect(JSON.stringify(toServices)).toContain('Saved Search Activated');
});

test('a search whose saving got no answer is saved once', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await press(page, 'Dogs');
  await page.getByLabel('Save Search').click();
  await timeOutAtGateway(page, 'SaveListingSavedSearch');
  await press(page, 'Save');
  const failure = page.getByText(/^We can’t reach the server/);
  await expect(failure).toBeVisible();
  // Where nobody can look whether it is there, nothing is saved either.
  await app.control({ next: { operation: 'GetLatestSavedSearches', error: 'common.unexpectedError' } });
  await press(page, 'Save');
  await expect(page.getByText('Unknown error')).toBeVisible();
  await press(page, 'Save');
  await expect(page.getByText('Search alert saved.')).toBeVisible();
  const { requests } = await app.sent();
  expect(requests.filter(({ operation }) => operation === 'SaveListingSavedSearch')).toHaveLength(1);
});

test('saving a search needs an account', async ({ app, page }) => {
  await app.open();
  await page.getByLabel('Save Search').click();
  await expect(page.getByRole('tab', { name: 'Search' })).toBeHidden();
  const { requests, toServices } = await app.sent();
  expect(JSON.stringify(toServices)).toContain('Save Search Cta Clicked');
  expect(requests.map(({ operation }) => operation)).not.toContain('SaveListingSavedSearch');
});
