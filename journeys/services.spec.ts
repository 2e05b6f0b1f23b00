import { expect, test } from './person';

test('the app tells how it fares, and nobody waits for it', async ({ app, page }) => {
  await app.open();
  await expect(page.getByRole('tab', { name: 'Search' })).toBeVisible();
  await expect
    .poll(async () => (await app.sent()).logs)
    .toContainEqual(expect.objectContaining({ message: '[Root] App Started', severity: 'INFO' }));
  const getServices = async () => (await app.sent()).toServices.map(({ service }) => service);
  await expect
    .poll(getServices)
    .toEqual(expect.arrayContaining(['analytics', 'crashes', 'marketingMessages', 'payments', 'surveys']));
  // A build that is being tested stays as it is.
  expect(await getServices()).not.toContain('updates');
});

test('without network a person is told so, and can go on', async ({ app, page, context }) => {
  await app.open();
  await expect(page.getByRole('tab', { name: 'Search' })).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.getByRole('tab', { name: 'Saved' }).click();
  await context.setOffline(false);
  await expect(page.getByText('No internet connection')).toBeHidden();
});

test('what a flag switched stays switched in a start without network', async ({ app, page }) => {
  await app.control({ flags: { FEAT_MAINTENANCE_SCREEN_ENABLED_RN: true } });
  await app.open();
  await expect(page.getByText('Planned maintenance')).toBeVisible();
  await app.control({ isOffline: true });
  await page.reload();
  await expect(page.getByText('Planned maintenance')).toBeVisible();
});
