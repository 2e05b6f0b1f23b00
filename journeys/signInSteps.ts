import type { Page } from '@playwright/test';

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
