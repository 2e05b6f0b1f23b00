import { expect, test } from './person';

test('signed out, only the search opens; the other tabs lead to the sign-in', async ({ app, page }) => {
  await app.open();
  for (const tab of ['Messages', 'Saved', 'New advert', 'Profile']) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByText('Welcome!')).toBeVisible();
    await page.getByRole('button', { name: 'Skip for now' }).click();
    await expect(page.getByRole('tab', { name: 'Search' })).toHaveAttribute('aria-selected', 'true');
  }
});

test('a seller who presses "New advert" twice gets one page of the site, and is signed in there', async ({
  app,
  page,
  context,
}) => {
  await app.open({ as: 'breeder' });
  const tab = page.getByRole('tab', { name: 'New advert' });
  const opening = context.waitForEvent('page');
  await tab.dblclick();
  const site = await opening;
  await expect(site.getByText('/create-new-listing/')).toBeVisible();
  await expect(site.getByText('breeder@demo.example')).toBeVisible();
  expect(context.pages()).toHaveLength(2);
  await expect(page.getByRole('tab', { name: 'Search' })).toHaveAttribute('aria-selected', 'true');
});

test('when the site cannot be opened, the seller is told and stays where they are', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await app.control({ next: { operation: 'GenerateRedirectToken', error: 'common.unexpectedError' } });
  await page.getByRole('tab', { name: 'New advert' }).click();
  await expect(page.getByText('Unknown error, please refresh and try again')).toBeVisible();
});
