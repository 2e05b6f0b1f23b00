import type { Page, Route } from '@playwright/test';

type Wanted = {
  /** All of them, where nothing is said. */
  times?: number;
  operation?: string;
};

const API = '**/api/graphql';

/**
 * The route stays when it has taken what is wanted: with the last route of a page Playwright also lets go of the
 * requests that are still on their way. Who ends it waits for them: `page.unrouteAll({ behavior: 'wait' })`.
 */
const takeAnswers = (
  page: Page,
  address: string,
  take: (route: Route) => Promise<void>,
  { times = Number.POSITIVE_INFINITY, operation }: Wanted,
) => {
  let left = times;
  return page.route(address, (route) => {
    const isWanted = !operation || route.request().postDataJSON()?.operationName === operation;
    if (!left || !isWanted) return route.fallback();
    left -= 1;
    return take(route);
  });
};

const lose = async (route: Route) => {
  await route.fetch();
  await route.abort();
};

const timeOut = async (route: Route) => {
  await route.fetch();
  const body = '<html><center><h1>504 Gateway Time-out</h1></center></html>';
  await route.fulfill({ status: 504, contentType: 'text/html', body });
};

/** What stands in front of the server gives up on it, and the server does what was asked all the same. */
export const timeOutAtGateway = (page: Page, operation: string) =>
  takeAnswers(page, API, timeOut, { times: 1, operation });

/** What is asked for arrives and is done, and the app never hears of it. */
export const loseAnswers = (page: Page, address: string, times?: number) =>
  takeAnswers(page, address, lose, { times });

/** Keeps the next request there under way. Returns what lets it through or breaks it off, before it arrives. */
export const holdRequest = async (page: Page, address: string) => {
  let end: (how: 'continue' | 'abort') => void = () => {};
  const ended = new Promise<'continue' | 'abort'>((resolve) => {
    end = resolve;
  });
  await takeAnswers(page, address, async (route) => route[await ended](), { times: 1 });
  return end;
};

export const loseAnswerTo = (page: Page, operation: string, milliseconds = 0) => {
  const loseLate = async (route: Route) => {
    await route.fetch();
    await page.waitForTimeout(milliseconds);
    await route.abort();
  };
  return takeAnswers(page, API, loseLate, { times: 1, operation });
};

/** The answer stays away until the returned function is called, and is lost then. */
export const holdAnswerTo = async (page: Page, operation: string) => {
  let lose = () => {};
  const isLost = new Promise<void>((resolve) => {
    lose = resolve;
  });
  const hold = async (route: Route) => {
    await route.fetch();
    await isLost;
    await route.abort();
  };
  await takeAnswers(page, API, hold, { times: 1, operation });
  return lose;
};

/** The operation's next answer alone. What it asks for is done all the same. */
export const answerLate = (page: Page, milliseconds: number, operation: string) => {
  const delay = async (route: Route) => {
    const response = await route.fetch();
    await page.waitForTimeout(milliseconds);
    await route.fulfill({ response });
  };
  return takeAnswers(page, API, delay, { times: 1, operation });
};

/** The connection goes: neither the operation's answer arrives nor the next ones. */
export const loseAnswersFrom = (page: Page, operation: string, times: number) =>
  takeAnswers(
    page,
    API,
    async (route) => {
      await loseAnswers(page, API, times - 1);
      await lose(route);
    },
    { times: 1, operation },
  );

/** The connection goes right after the operation's answer. */
export const loseAnswersAfter = (page: Page, operation: string) =>
  takeAnswers(
    page,
    API,
    async (route) => {
      const response = await route.fetch();
      await loseAnswers(page, API);
      await route.fulfill({ response });
    },
    { times: 1, operation },
  );
