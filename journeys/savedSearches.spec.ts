import type { Page } from '@playwright/test';
import { loseAnswerTo } from './loseAnswers';
import { expect, test } from './person';

const openSearches = async (page: Page) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Saved Search alerts', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'My Saved Search alerts' })).toBeVisible();
};
const searchCalled = (page: Page, name: string) =>
  page.getByTestId('saved-search').filter({ has: page.getByRole('heading', { name, exact: true }) });

test('one saved search is muted, another runs around its town, a third is deleted', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await openSearches(page);
  const muted = searchCalled(page, 'From 500 to 1500').getByRole('checkbox');
  await expect(muted).toBeChecked();
  await app.control({ next: { operation: 'UpdateSavedSearch', error: 'common.unexpectedError' } });
  await muted.click();
  await expect(page.getByRole('alert').filter({ hasText: 'Unknown error' })).toBeVisible();
  await expect(muted).toBeChecked();
  await loseAnswerTo(page, 'UpdateSavedSearch');
  await muted.click();
  await expect(page.getByRole('alert').filter({ hasText: 'reach the server' })).toBeVisible();
  await expect(muted).not.toBeChecked();
  await muted.click();
  await expect(muted).toBeChecked();
  await muted.click();
  await expect(muted).not.toBeChecked();

  const place = searchCalled(page, 'Around Frome');
  await app.control({ next: { operation: 'FindSearchLocationV3', status: 500 } });
  await place.getByRole('button', { name: 'Show adverts' }).click();
  await expect(page.getByRole('heading', { name: 'My Saved Search alerts' })).toBeVisible();
  await place.getByRole('button', { name: 'Show adverts' }).click();
  await expect(page.getByTestId('search-bar-filters-button')).toBeVisible();
  const lastSearch = async () =>
    (await app.sent()).requests.findLast(({ operation }) => operation === 'GetListingsFeeds')?.variables;
  await expect
    .poll(lastSearch)
    .toMatchObject({ input: { filters: { category: 'pets.dogs', searchLocationV3: { radius: 80 } } } });

  await page.getByTestId('search-bar-filters-button').click();
  await expect(page.getByRole('combobox', { name: 'Within 50 miles' })).toBeVisible();
  await page.getByTestId('filters-show-results-button').click();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await openSearches(page);
  await expect(muted).not.toBeChecked();
  const askToDelete = (name: string) =>
    searchCalled(page, name)
      .getByRole('button', { name: /^Delete/ })
      .click();
  await app.control({ next: { operation: 'DeleteSavedSearch', delay: 1500 } });
  await askToDelete('Both sexes');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await askToDelete('From 500 to 1500');
  await expect(searchCalled(page, 'Both sexes')).toBeHidden();
  await expect(page.getByRole('dialog', { name: 'Delete saved search alert' })).toContainText('From 500');
  await expect(muted).toBeVisible();
});

test('a search that is saved stands in the list that is open behind it', async ({ app, page }) => {
  const dialog = page.getByRole('dialog', { name: 'Save search' });
  const save = async (name: string) => {
    await page.getByRole('tab', { name: 'Search' }).click();
    await page.getByLabel('Save Search').click();
    await dialog.getByRole('textbox').fill(name);
    await dialog.getByRole('button', { name: 'Save', exact: true }).click();
  };
  await app.open({ as: 'buyer' });
  await openSearches(page);
  await save('Just saved');
  await expect(dialog).toBeHidden();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(searchCalled(page, 'Just saved')).toBeVisible();

  await loseAnswerTo(page, 'SaveListingSavedSearch');
  await save('Given up');
  await expect(page.getByRole('alert').filter({ hasText: 'reach the server' })).toBeVisible();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(searchCalled(page, 'Given up')).toBeVisible();
});

test('who deletes the last searches of a page is on the page before it', async ({ app, page }) => {
  await app.open({ as: 'rescue' });
  await openSearches(page);
  await page.getByRole('button', { name: 'page 2' }).click();
  for (const name of ['Up to 200', 'Up to 100']) {
    await searchCalled(page, name)
      .getByRole('button', { name: /^Delete/ })
      .click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(searchCalled(page, name)).toBeHidden();
  }
  await expect(searchCalled(page, 'Up to 2700')).toBeVisible();
});
