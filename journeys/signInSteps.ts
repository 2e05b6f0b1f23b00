import type { Locator, Page } from '@playwright/test';
import { type App, expect } from './person';

/** Of all demo accounts. */
export const PASSWORD = 'Demo1234!';

export const goToSignIn = async (page: Page, tab = 'Saved') => {
  await page.getByRole('tab', { name: tab }).click();
  await page.getByRole('button', { name: 'Login' }).click();
};

export const signIn = async (page: Page, email: string, password = PASSWORD) => {
  await page.getByRole('textbox', { name: 'E-mail' }).fill(email);
  await page.getByTestId('password-input').fill(password);
  await page.getByTestId('login-press').click();
};

/** The server ends the session, which the app learns from its next request: that of this control, or its own. */
export const endSessionAt = async (control: Locator, app: App, email: string) => {
  await app.control({ person: { email, accessTokens: 'refuse', refreshTokens: 'forget' } });
  const welcome = control.page().getByText('Welcome!');
  await expect(async () => {
    // Where the app's own request was first, the welcome screen lies over the control.
    if (!(await welcome.isVisible())) await control.click({ timeout: 2000 });
    await expect(welcome).toBeVisible({ timeout: 5000 });
  }).toPass();
};

export const endSession = async (app: App, page: Page, email: string) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  const adverts = page.getByText('My Adverts');
  await expect(adverts).toBeVisible();
  await endSessionAt(adverts, app, email);
};
