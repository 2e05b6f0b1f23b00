import { expect, test } from './person';

test('a form is filled in by keyboard alone, and a screen reader learns what is wrong with a field', async ({
  app,
  page,
}) => {
  await app.open();
  // The first card stands alone for a frame: nobody's Enter is that quick.
  await expect(page.getByRole('link').nth(1)).toBeVisible();
  await page
    .getByRole('link', { name: /puppies/ })
    .first()
    .press('Enter');
  await page.getByTestId('listing-report-button').press('Enter');
  const report = page.getByRole('dialog', { name: 'Report advert' });
  await report.getByRole('textbox', { name: 'First name' }).fill('O’Neil');
  await expect(report.getByRole('button', { name: 'clear First name' })).toBeVisible();

  const email = report.getByRole('textbox', { name: 'Email address' });
  await expect(email).toHaveAttribute('aria-required', 'true');
  await email.fill('ann@b');
  await email.press('Tab');
  await expect(email).toHaveAccessibleDescription('Should be an email');
  await expect(email).toHaveAttribute('aria-invalid', 'true');
  await email.pressSequentially('.example');
  await expect(email).toHaveAccessibleDescription('');

  const reason = report.getByRole('combobox', { name: 'Reason for reporting' });
  const reasons = page.getByRole('dialog', { name: 'Reason for reporting' });
  const firstReason = reasons.getByRole('option').first();
  await reason.press('Space');
  await expect(firstReason).toBeFocused();
  await expect(reasons.getByRole('button', { name: 'Close' })).toBeAttached();
  await page.keyboard.press('Escape');
  await expect(reasons).toBeHidden();
  await reason.press('Space');
  await expect(firstReason).toBeFocused();
  await firstReason.press('Space');
  await expect(reason).toBeFocused();
  await report.getByRole('textbox', { name: 'Report details' }).fill('Spam');
  await report.getByRole('button', { name: 'Submit report' }).press('Enter');
  await expect(page.getByText('Advert reported')).toBeVisible();
  expect((await app.sent()).reports).toMatchObject([{ firstName: "O'Neil", email: 'ann@b.example' }]);
});

test('Tab reaches nothing on the pages of the onboarding that are hidden, and Enter presses a text link', async ({
  app,
  page,
}) => {
  await app.open({ isNew: true });
  await expect(page.getByTestId('onboarding-skip-button-0')).toBeVisible();
  const reached = new Set<string | null>();
  for (let times = 0; times < 6; times++) {
    await page.keyboard.press('Tab');
    reached.add(await page.evaluate(() => document.activeElement?.textContent ?? null));
  }
  expect([...reached].filter((text) => text && text.length < 20)).toEqual(['Skip all', 'Next step']);

  await page.getByTestId('onboarding-skip-button-0').press('Enter');
  await page.getByRole('button', { name: 'Login' }).press('Enter');
  await page.getByRole('link', { name: 'I forgot my password' }).press('Enter');
  await expect(page.getByRole('button', { name: 'E-mail me reset link' })).toBeVisible();
});
