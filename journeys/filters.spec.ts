import type { Page } from '@playwright/test';
import type { GetListingsForSearchInput } from '../src/shared-common/schema.generated';
import { type App, expect, test } from './person';
import { signIn } from './signInSteps';

// Who signs in is else asked for them, over what comes next.
test.use({ permissions: ['notifications'] });

/** What the results were last asked for. */
const lastSearch = async (app: App) => {
  const { requests } = await app.sent();
  const search = requests.findLast(({ operation }) => operation === 'GetListingsFeeds');
  return (search?.variables as { input: GetListingsForSearchInput } | undefined)?.input.filters;
};

const row = (page: Page, name: string) => page.getByTestId(`filters-${name}`).getByRole('button').first();
const openFilters = (page: Page) => page.getByTestId('search-bar-filters-button').click();
const confirm = (page: Page) => page.getByTestId('filters-select-confirm-button').click();
const showResults = (page: Page) => page.getByTestId('filters-show-results-button').click();

const chooseDogs = async (page: Page) => {
  await openFilters(page);
  await row(page, 'categories').click();
  await page.getByTestId('filters-category-dogs').click();
};

test('two breeds are found among hundreds, ticked, and stay on top of the list', async ({ app, page }) => {
  await app.open();
  await chooseDogs(page);
  await row(page, 'breed').click();
  await page.getByTestId('filter-breed-search-input').fill('LAB');
  await page.getByRole('checkbox', { name: 'Labrador Retriever' }).click();
  await page.getByRole('checkbox', { name: 'Labradoodle', exact: true }).click();
  await confirm(page);
  await expect(page.getByText('Labradoodle, Labrador Retriever')).toBeVisible();

  await row(page, 'breed').click();
  await expect(page.getByRole('checkbox').nth(1)).toHaveAccessibleName('Labrador Retriever');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await page.getByRole('button', { name: 'Clear' }).last().click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await page.getByRole('checkbox', { name: 'Akita', exact: true }).click();
  await confirm(page);
  await showResults(page);
  await expect(page.getByTestId('search-bar-filters-button')).toBeVisible();
  expect((await lastSearch(app))?.attributes).toContainEqual({
    key: 'breed',
    value: ['pets.dogs.breed.akita'],
  });
});

test('a price counts even when the results are opened right after it, and a wrong one is refused', async ({
  app,
  page,
}) => {
  await app.open();
  await openFilters(page);
  await page.getByTestId('filters-price-from-input').fill('500');
  await showResults(page);
  await expect.poll(async () => (await lastSearch(app))?.price_value).toEqual({ gte: 500 });

  await openFilters(page);
  await page.getByTestId('filters-price-to-input').fill('100');
  await expect(page.getByText('Should be at least 500')).toBeVisible();
  expect((await lastSearch(app))?.price_value).toEqual({ gte: 500 });
});

test('"Clear" leaves the kind of pet and the type of advert, and nothing comes back', async ({
  app,
  page,
}) => {
  await app.open();
  await chooseDogs(page);
  await page.getByRole('checkbox', { name: '4 and more' }).click();
  await page.getByTestId('filters-price-from-input').fill('500');
  await page.getByTestId('filters-keyword-input').fill('beagle');
  await expect.poll(async () => (await lastSearch(app))?.freeText).toBe('beagle');
  await page.getByTestId('filters-price-to-input').fill('900');
  await page.getByRole('button', { name: 'Clear', exact: true }).click();

  await expect(page.getByRole('checkbox', { name: '4 and more' })).not.toBeChecked();
  for (const field of ['price-from', 'price-to', 'keyword'])
    await expect(page.getByTestId(`filters-${field}-input`)).toHaveValue('');
  await page.getByRole('checkbox', { name: 'Female' }).click();
  await expect.poll(async () => (await lastSearch(app))?.attributes?.length).toBe(2);
  expect(await lastSearch(app)).not.toHaveProperty('price_value');
  expect(await lastSearch(app)).toMatchObject({ category: 'pets.dogs' });
});

test('around a town a person chooses how far to look, and which regions to leave out', async ({
  app,
  page,
}) => {
  await app.open();
  await chooseDogs(page);
  await page.getByTestId('filters-location-button').click();
  await page.getByTestId('filters-location-autocomplete').pressSequentially('l');
  await page.waitForTimeout(600);
  await page.getByTestId('filters-location-autocomplete').pressSequentially('on');
  await page.getByRole('button', { name: 'London' }).click();
  const { requests } = await app.sent();
  expect(
    requests
      .filter(({ operation }) => operation === 'GetSearchLocationV3Autocomplete')
      .map(({ variables }) => variables),
  ).toEqual([{ input: { locationQuery: 'lon' } }]);

  await page.getByRole('combobox', { name: 'Within 50 miles' }).click();
  await page.getByText('Within 150 miles').click();
  await page.getByRole('checkbox', { name: /^Wales/ }).click();
  await expect
    .poll(async () => (await lastSearch(app))?.searchLocationV3)
    .toMatchObject({ radius: 241, exclude: [{ adminRegion1: 'Wales' }] });
  await expect(page.getByRole('checkbox', { name: /^Wales/ })).not.toBeChecked();

  await page.getByRole('combobox', { name: 'Within 150 miles' }).click();
  await page.getByText('Within 100 miles').click();
  await expect.poll(async () => (await lastSearch(app))?.searchLocationV3?.exclude).toEqual([]);
  // What is left out must be counted too, or it could not be let in again.
  const regions = (await app.sent()).requests.filter(
    ({ operation }) => operation === 'GetSearchLocationOptions',
  );
  expect(regions.length).toBeGreaterThan(0);
  expect(JSON.stringify(regions)).not.toContain('exclude');
});

test('a whole state can be searched, and is seen and cleared like a town', async ({ app, page }) => {
  await app.open({ site: 'dravenmoor' });
  await openFilters(page);
  await page.getByTestId('filters-location-button').click();
  const field = page.getByTestId('filters-location-autocomplete');
  await field.fill('tex');
  await confirm(page);
  await expect(page.getByText('Please choose a valid location from the list')).toBeVisible();
  await field.fill('texas');
  await field.press('Enter');
  await expect(page.getByTestId('filters-location-button')).toHaveText('Texas');
  await expect(page.getByTestId('filters-radius')).toBeHidden();

  await page.getByTestId('filters-location-button').click();
  await expect(field).toHaveValue('Texas');
  await page.getByRole('button', { name: 'Clear' }).last().click();
  await confirm(page);
  await expect(page.getByTestId('filters-location-button')).toHaveText('');
  await expect(page.getByTestId('filters-radius')).toBeVisible();
});

test('a phone that knows where it is finds the nearest town', async ({ app, page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 51.23, longitude: -2.32 });
  await app.open();
  await openFilters(page);
  await page.getByRole('button', { name: 'My location' }).click();
  const panel = page.getByTestId('filters-scroll-view');
  await expect(panel.getByText('Frome')).toBeVisible();
  await expect(panel.getByText('in Somerset')).toBeVisible();

  // Whoever begins to type meanwhile wants another place.
  await page.getByRole('button', { name: 'Edit' }).click();
  await app.control({ next: { operation: 'FindNearestSearchLocationV3', delay: 1500 } });
  const search = page.waitForRequest((request) => /FindNearest/.test(request.postData() ?? ''));
  await page.getByRole('button', { name: 'My location' }).last().click();
  const field = page.getByTestId('filters-location-autocomplete');
  const request = await search;
  await field.fill('Tru');
  await request.response();
  await expect(page.getByText('Truro').first()).toBeVisible();
  await expect(field).toHaveValue('Tru');
});

test('a place is found right after a letter was typed, and after a look-up that failed', async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 51.23, longitude: -2.32 });
  await app.open();
  await openFilters(page);
  await page.getByTestId('filters-location-button').click();
  const field = page.getByTestId('filters-location-autocomplete');

  await app.control({ next: { operation: 'GetSearchLocationV3Autocomplete', status: 500 } });
  await field.pressSequentially('tr');
  const failure = page.getByRole('alert').filter({ hasText: /./ });
  await expect(failure).toBeVisible();
  await field.pressSequentially('u');
  await expect(page.getByRole('button', { name: 'Truro' })).toBeVisible();
  // By itself it would go after ten seconds.
  await expect(failure).toBeHidden({ timeout: 4000 });

  // The look-up of the letter begins and ends while the phone still wonders where it is.
  let lookUpIsOver = () => {};
  const lookUp = new Promise<void>((resolve) => {
    lookUpIsOver = resolve;
  });
  await page.route('**/maps/api/geocode/**', async (route) => {
    await lookUp;
    await route.continue();
  });
  const answer = page.waitForResponse((response) =>
    /V3Autocomplete/.test(response.request().postData() ?? ''),
  );
  await field.pressSequentially('r');
  await page.getByRole('button', { name: 'My location' }).last().click();
  await answer;
  lookUpIsOver();
  await expect(field).toHaveValue('Frome');
});

test('on a site with many kinds of things, place and price go along from one to the next', async ({
  app,
  page,
}) => {
  await app.open({ site: 'olvane' });
  await openFilters(page);
  await page.getByTestId('filters-price-to-input').fill('900');
  await row(page, 'categories').click();
  await page.getByTestId('filters-category-accessories').click();
  await page.getByTestId('filters-category-horseEquipment').click();
  await page.getByTestId('filters-condition').getByRole('checkbox').first().click();
  await row(page, 'categories').click();
  await page.getByTestId('navigation-back-button').last().click();
  await page.getByTestId('filters-category-horses').click();
  await expect(page.getByText('Horses', { exact: true })).toBeVisible();
  await expect
    .poll(() => lastSearch(app))
    .toMatchObject({ category: 'pets.horses', price_value: { lte: 900 } });
  expect(JSON.stringify((await lastSearch(app))?.attributes)).not.toContain('condition');
});

test('who has to sign in to save a search finds it as it was, and saves it', async ({ app, page }) => {
  await app.open();
  await chooseDogs(page);
  const save = page.getByRole('button', { name: 'Save Search' });
  await save.click();
  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, 'buyer@demo.example');

  await expect(row(page, 'categories')).toHaveAccessibleName('Categories, Dogs');
  const dialog = page.getByRole('dialog', { name: 'Save search' });
  await expect(dialog).toBeHidden();
  await save.click();
  await dialog.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(page.getByText('Search alert saved.')).toBeVisible();
  await expect(dialog).toBeHidden();
});
