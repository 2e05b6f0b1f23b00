import type { Page } from '@playwright/test';
import { type App, expect } from './person';

export type Person = { app: App; page: Page };

export const openConversation = async (page: Page, about: string) => {
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByText(about).first().click();
  await expect(page.getByTestId('stream-chat-message-input')).toBeVisible();
};
/** Buyer and seller, each with their conversation about the pet before them. */
export const openForBoth = async (buyer: Person, seller: Person, about: string, sellerName = 'breeder') => {
  await Promise.all([buyer.app.open({ as: 'buyer' }), seller.app.open({ as: sellerName })]);
  for (const { page } of [buyer, seller]) await openConversation(page, about);
};
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
export const strip = (page: Page, id: string) => page.getByTestId(`chat-negotiation-${id}`);
/** A status may have been there before; its last card is the live one. */
export const card = (page: Page, status: string) =>
  page.getByTestId(`chat-negotiation-message-${status}`).last();
export const sheet = (page: Page) => page.getByRole('dialog', { name: 'Payment sheet' });
export const pay = (page: Page) => sheet(page).getByRole('button', { name: /^Pay/ }).click();
export const goToTill = async (page: Page) => {
  await strip(page, 'pay-now-link-in-header').click();
  await page.getByTestId('payment-terms-checkbox').click();
  await strip(page, 'make-payment-button').click();
};
export const openSheet = async (page: Page) => {
  await goToTill(page);
  await page.getByTestId('complete-payment-button').click();
  // The app asks the shop first, which may tell it something else by then.
  await expect(sheet(page)).toBeVisible();
};
export const backToChat = (page: Page) => strip(page, 'go-back-to-chat-button').click();

export const channelOf = async (app: App, pet: string) =>
  (await app.sent()).chat.conversations.find(({ name }) => name === pet)?.id;

export const puppiesOf = (page: Page) => page.getByRole('link', { name: /^\w+$/ });
export const openLitter = (page: Page) =>
  page
    .getByRole('link', { name: /puppies|pups/i })
    .first()
    .click();
export const messageSeller = (page: Page) => page.getByTestId('start-coversation-message-button-pet-details');
export const messageAbout = async (page: Page, index: number) => {
  const puppy = puppiesOf(page).nth(index);
  await puppy.scrollIntoViewIfNeeded();
  await puppy.click();
  await page.getByTestId('start-coversation-message-button-litter-details').click();
};
export const ask = async (page: Page) => {
  await strip(page, 'request-payment-button').click();
  await strip(page, 'request-payment-modal-button').click();
  await expect(strip(page, 'withdraw-request-button')).toBeVisible();
};
