import type { Page } from '@playwright/test';
import { expect, test } from './person';

const openListing = async (page: Page, name: RegExp) => {
  const card = page.getByRole('link', { name }).first();
  const title = (await card.getAttribute('aria-label')) ?? '';
  await card.click();
  return title;
};

type App = { sent: () => Promise<{ requests: { operation: string; variables: unknown }[] }> };
const sentBy = async (app: App, operation: string) =>
  (await app.sent()).requests.filter((request) => request.operation === operation);

test('a card opens its page at once, while the rest is still on its way', async ({ app, page }) => {
  await app.open();
  await expect(page.getByRole('link', { name: /pups|puppies/i }).first()).toBeVisible();
  await page.waitForLoadState('networkidle'); // the page's own code has arrived
  await app.control({ latency: 1500 });
  const title = await openListing(page, /pups|puppies/i);
  await expect(page.getByRole('heading', { name: title })).toBeVisible({ timeout: 700 });
  await expect(page.getByText('Description')).toBeHidden();
  await expect(page.getByText('Description')).toBeVisible();
  await expect.poll(async () => (await sentBy(app, 'BumpListingViewCounter')).length).toBe(1);
});
