import { expect, test } from './person';

test.beforeEach(({ app }) => app.open({ path: '/gallery' }));

test('a field complains when it is left empty, and stops at the first letter', async ({ page }) => {
  const form = page.getByTestId('gallery-form');
  const email = form.getByRole('textbox', { name: 'Email' });
  await email.click();
  await email.blur();
  const complaint = form.getByText('This field is required.');
  await expect(complaint).toBeVisible();
  await email.pressSequentially('h');
  await expect(complaint).toBeHidden();
});

test('a sort code gets its hyphens, also when some of it is deleted again', async ({ page }) => {
  const sortCode = page.getByRole('textbox', { name: 'Sort code' });
  await sortCode.pressSequentially('123456');
  await expect(sortCode).toHaveValue('12-34-56');
  for (let times = 0; times < 3; times++) await sortCode.press('Backspace');
  await expect(sortCode).toHaveValue('12-3');
});

test('a press on a cell of a code takes it back to there', async ({ page }) => {
  const code = page.getByTestId('gallery-form').getByLabel('Enter verification code');
  await code.fill('12 34 56');
  await expect(code).toHaveValue('123456');
  await code.click({ position: { x: 2.5 * 48, y: 20 } });
  await code.pressSequentially('9');
  await expect(code).toHaveValue('129');
});

test('the locate-me button fills in the postcode', async ({ page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 51.2279, longitude: -2.3215 });
  const form = page.getByTestId('gallery-form');
  await form.getByRole('button', { name: 'Find my location' }).click();
  await expect(form.getByRole('button', { name: /^Postcode, BA11/ })).toBeVisible();
});

test('a dialog stays for a press on its card and goes for one beside it', async ({ page }) => {
  await page.getByRole('button', { name: 'Open a dialog' }).click();
  const dialog = page.getByRole('dialog', { name: 'Report this advert?' });
  await dialog.getByText('Our safety team looks at every report.').click();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();
  // A press that follows the opening one at once is the second half of a double tap.
  await page.waitForTimeout(400);
  await page.mouse.click(20, 20);
  await expect(dialog).toBeHidden();
});

test('what must not be interrupted blocks the app until it is done', async ({ page }) => {
  await page.getByRole('button', { name: 'Block the app for 3 seconds' }).click();
  const toast = page.getByRole('alert').filter({ hasText: 'Unknown error' });
  const raise = page.getByRole('button', { name: 'Raise an error' });
  await expect(raise.click({ timeout: 1000 })).rejects.toThrow('Timeout');
  await raise.click();
  await expect(toast).toBeVisible();
  await toast.click();
  await expect(toast).toBeHidden();
});

test('a date is reported when it is confirmed, and not when it is cancelled', async ({ page }) => {
  const field = page.getByRole('button', { name: /^Date of birth/ }).first();
  await field.click();
  await page.locator('input[type=date]').fill('2024-03-05');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(field).toHaveAccessibleName('Date of birth');
  await field.click();
  await page.locator('input[type=date]').fill('2024-03-05');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(field).toHaveAccessibleName('Date of birth, 2024-03-05');
});

test('everything that can be pressed says what it is', async ({ page }) => {
  await expect(page.getByRole('button', { name: 'Open a dialog' })).toBeAttached();
  const tree = await page.locator('#root').ariaSnapshot();
  const controls = /^\s*- (button|link|checkbox|radio|switch|tab|combobox|textbox)\b/;
  const lines = tree.split('\n').filter((line) => controls.test(line));
  expect(lines.length).toBeGreaterThan(50);
  expect(lines.filter((line) => !line.includes('"'))).toEqual([]);
  await expect(page.locator('div[tabindex="0"]:not([role])')).toHaveCount(0);
});
