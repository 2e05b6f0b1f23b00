import type { Page } from '@playwright/test';
import { expect } from './person';

/**
 * A leap to the end draws and measures the last rows only then: the page numbers move from under the press, or come.
 * Once they have been pressed, the list may leap to its start before they tell which page is open.
 */
export const openPage = (page: Page, number: number) => {
  const button = page.getByRole('button', { name: `Page ${number}`, exact: true });
  return expect(async () => {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 20_000);
    if ((await button.getAttribute('aria-selected', { timeout: 2000 })) === 'true') return;
    await button.click({ timeout: 2000 });
    await expect(button).toHaveAttribute('aria-selected', 'true', { timeout: 2000 });
  }).toPass();
};
