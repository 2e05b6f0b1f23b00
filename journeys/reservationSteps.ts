import type { Page, Route } from '@playwright/test';
import { type App, expect } from './person';

export const openConversation = async (page: Page, about: string) => {
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByText(about).first().click();
  await expect(page.getByTestId('stream-chat-message-input')).toBeVisible();
};
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
export const strip = (page: Page, id: string) => page.getByTestId(`chat-negotiation-${id}`);
/** A status may have been there before; its last card is the live one. */
export const card = (page: Page, status: string) =>
  page.getByTestId(`chat-negotiation-message-${status}`).last();
export const sheet = (page: Page) => page.getByRole('dialog', { name: 'Payment sheet' });
export const pay = (page: Page) => sheet(page).getByRole('button', { name: /^Pay/ }).click();
export const openSheet = async (page: Page) => {
  await strip(page, 'pay-now-link-in-header').click();
  await page.getByTestId('payment-terms-checkbox').click();
  await strip(page, 'make-payment-button').click();
  await page.getByTestId('complete-payment-button').click();
};
export const backToChat = (page: Page) => strip(page, 'go-back-to-chat-button').click();

/** What is asked for arrives and is done, and the app never hears of it. */
export const loseAnswers = (page: Page, address: string, times?: number) =>
  page.route(
    address,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times },
  );

/** The operation's next answer alone. What it asks for is done all the same. */
const takeNextAnswer = (page: Page, operation: string, take: (route: Route) => Promise<void>) => {
  let isOver = false;
  return page.route('**/api/graphql', (route) => {
    if (isOver || route.request().postDataJSON()?.operationName !== operation) return route.fallback();
    isOver = true;
    return take(route);
  });
};

export const answerLate = (page: Page, milliseconds: number, operation: string) =>
  takeNextAnswer(page, operation, async (route) => {
    const response = await route.fetch();
    await page.waitForTimeout(milliseconds);
    await route.fulfill({ response });
  });

export const loseAnswerTo = (page: Page, operation: string) =>
  takeNextAnswer(page, operation, async (route) => {
    await route.fetch();
    await route.abort();
  });

export const channelOf = async (app: App, pet: string) =>
  (await app.sent()).chat.conversations.find(({ name }) => name === pet)?.id;

export const puppiesOf = (page: Page) => page.getByRole('link', { name: /^\w+$/ });
export const openLitter = (page: Page) =>
  page
    .getByRole('link', { name: /puppies|pups/i })
    .first()
    .click();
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
