import { expect, test } from './person';

test('a tester becomes another person, and nothing of the own account is left', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await page.getByRole('button', { name: 'Information' }).click();
  await page.getByText('Debug settings').click();
  await expect(page.getByText('FEAT_PET_PARENTS')).toBeVisible();
  await page.getByRole('button', { name: 'Code Push info' }).click();
  await expect(page.getByText('This app is running from built-in code')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  const token = page.getByRole('textbox', { name: 'Paste here imp_token' });
  const become = page.getByRole('button', { name: 'Set imp token' });
  await token.fill('nobody@demo.example');
  await become.click();
  await expect
    .poll(async () => JSON.stringify((await app.sent()).logs))
    .toContain('AdminImpersonationAuthError');
  await expect(token).toBeVisible();
  expect(JSON.stringify((await app.sent()).logs)).not.toContain('nobody@demo.example');

  await token.fill('buyer@demo.example');
  await become.click();
  await page.getByText('Saved Search alerts').click();
  await expect(page.getByRole('heading', { name: 'Both sexes' })).toBeVisible();
});

test('a tester who confirms a server begins there signed out', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await page.getByRole('button', { name: 'Information' }).click();
  await page.getByText('Debug settings').click();
  await page.getByRole('button', { name: 'Confirm' }).first().click();
  const restart = page.waitForEvent('load');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await restart;
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('crashes on purpose reach the crash reports', async ({ app, page }) => {
  await app.open();
  await page.getByRole('button', { name: 'Information' }).click();
  await page.getByText('Debug settings').click();
  await page.getByRole('button', { name: 'Native crash' }).click();
  await page.getByRole('button', { name: 'JS crash' }).click();
  await expect.poll(() => app.takeErrors()).toEqual(['JS crash']);
  const reports = (await app.sent()).toServices.filter(({ service }) => service === 'crashes');
  expect(reports.map(({ operation }) => operation)).toEqual(
    expect.arrayContaining(['nativeCrash', 'report']),
  );
});
