import type { Page } from '@playwright/test';
import { expect, test } from './person';

const field = (page: Page, id: string) => page.getByTestId(id);

const signIn = async (page: Page, email: string, password = 'Demo1234!') => {
  await field(page, 'email-input').fill(email);
  await field(page, 'password-input').fill(password);
  await page.getByTestId('login-press').click();
};

test('who signs in for the favourites is back on them', async ({ app, page }) => {
  await app.open();
  await page.getByRole('tab', { name: 'Saved' }).click();
  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, 'Buyer@demo.example');
  await expect(page.getByText('Welcome back')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Saved' })).toHaveAttribute('aria-selected', 'true');
});

test('an account with a second step is signed in after the code from the mailbox', async ({ app, page }) => {
  await app.open();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, 'twofactor@demo.example');
  const step = page.getByRole('dialog');
  await expect(step.getByText('Authorise with 6-digit code sent to your email')).toBeVisible();

  const submit = step.getByRole('button', { name: 'Complete authentication' });
  const code = step.getByLabel('Enter verification code');
  await code.fill('12345');
  await submit.click();
  await expect(step.getByText('Should be exactly 6 characters')).toBeVisible();
  await code.fill('000000');
  await submit.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await code.fill(await app.mailFor('twofactor@demo.example'));
  await submit.click();
  await expect(page.getByText('Welcome back', { exact: true })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Profile' })).toHaveAttribute('aria-selected', 'true');
});

test('a refused sign-in says why, and leaves the form to try again', async ({ app, page }) => {
  await app.open();
  await page.getByRole('tab', { name: 'Saved' }).click();
  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, 'buyer@demo.example', 'wrong');
  await expect(page.getByRole('alert')).toHaveText(/password/i);
  await signIn(page, 'marketer@demo.example');
  await expect(page.getByText('App is not compatible with marketer accounts')).toBeVisible();
  await app.control({ isOffline: true });
  await signIn(page, 'buyer@demo.example');
  await expect(page.getByText('Unknown error, please refresh and try again')).toBeVisible();
  await app.control({ isOffline: false });
  await signIn(page, 'buyer@demo.example');
  await expect(page.getByRole('tab', { name: 'Saved' })).toHaveAttribute('aria-selected', 'true');
});
