import type { Page } from '@playwright/test';
import { expect } from './person';

/** A leap to the end draws and measures the last rows only then, which moves the page numbers from under the press. */
export const openPage = (page: Page, number: number) => {
  const button = page.getByRole('button', { name: `Page ${number}`, exact: true });
  return expect(async () => {
    await button.click({ timeout: 2000 });
    await expect(button).toHaveAttribute('aria-selected', 'true', { timeout: 2000 });
  }).toPass();
};
