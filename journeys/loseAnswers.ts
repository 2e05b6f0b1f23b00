import type { Page, Route } from '@playwright/test';

const lose = async (route: Route) => {
  await route.fetch();
  await route.abort();
};

/** What is asked for arrives and is done, and the app never hears of it. */
export const loseAnswers = (page: Page, address: string, times?: number) =>
  page.route(address, lose, { times });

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

export const loseAnswerTo = (page: Page, operation: string) => takeNextAnswer(page, operation, lose);
