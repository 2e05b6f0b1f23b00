import type { Page } from '@playwright/test';
import { expect, test } from './person';
import { endSession, signIn } from './signInSteps';

const saved = (page: Page) => page.getByRole('tab', { name: 'Saved' });

const expectSignedIn = async (page: Page) => {
  await saved(page).click();
  await expect(saved(page)).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Welcome!')).toBeHidden();
};

const expectSignedOut = async (page: Page) => {
  await saved(page).click();
  await expect(page.getByText('Welcome!')).toBeVisible();
};

test('who has signed in stays signed in, start after start', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await expectSignedIn(page);
  for (const _start of [2, 3]) {
    await page.reload();
    await expectSignedIn(page);
  }
  // What a request says of its sender is for the API alone.
  const { logs } = await app.sent();
  expect(JSON.stringify(logs)).not.toContain('eyJ');
});

test('a start without a network signs in and shows adverts by itself, once there is one', async ({
  app,
  page,
  context,
}) => {
  await app.control({ isOffline: true });
  await app.open({ as: 'buyer' });
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await app.control({ isOffline: false });
  await context.setOffline(false);
  await expect(page.getByRole('link').first()).toBeVisible();
  await expectSignedIn(page);
});

test('a blocked account leaves for the welcome screen, once and without a way back', async ({
  app,
  page,
}) => {
  await app.open({ as: 'breeder' });
  await expectSignedIn(page);
  await app.control({ person: { email: 'breeder@demo.example', status: 'Blocked' } });
  // A slow answer to the tab before may have told the app already.
  const welcome = page.getByText('Welcome!');
  await page.getByRole('tab', { name: 'New advert' }).or(welcome).first().click();
  await expect(welcome).toBeVisible();
  const { toServices } = await app.sent();
  expect(toServices.filter(({ operation }) => operation === 'resetPaymentSheetCustomer')).toHaveLength(1);
  await page.reload();
  await expectSignedOut(page);
});

test('who is on an own page when the session ends can sign in again and is back on it', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  await endSession(app, page, 'buyer@demo.example');

  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, 'buyer@demo.example');
  await expect(page.getByRole('tab', { name: 'Profile' })).toHaveAttribute('aria-selected', 'true');
});

test('a tester points the app at another server, which hears nothing of the old one’s session', async ({
  app,
  page,
  address,
}) => {
  const other = address.replace('localhost', '127.0.0.1');
  await page.addInitScript(
    (overrides) => {
      let record = {};
      Object.defineProperty(globalThis, 'buildRecord', {
        get: () => record,
        set: (value) => {
          record = { ...value, CONFIG_OVERRIDES: overrides };
        },
      });
    },
    JSON.stringify({ 'the other one': { PUBLIC_API_URL: `${other}/` } }),
  );
  await app.open({ as: 'buyer' });
  await expectSignedIn(page);
  await page.getByRole('button', { name: 'Information' }).click();
  await page.getByText('Debug settings').click();
  await page.getByRole('checkbox', { name: 'the other one' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  // One may still be closing while the next has come.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectSignedOut(page);

  // A session of the other server's own.
  const { tokens } = await app.control({ person: { email: 'breeder@demo.example' } });
  await page.evaluate((pair) => {
    sessionStorage.setItem('token', pair?.accessToken?.token ?? '');
    sessionStorage.setItem('refreshToken', pair?.refreshToken?.token ?? '');
  }, tokens);
  const request = page.waitForRequest((sent) => sent.url().startsWith(`${other}/api/graphql`));
  await page.reload();
  await request;
  await expectSignedIn(page);
});

test('who signs out leaves nothing behind for the next person', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Welcome back')).toBeVisible();
  await page.getByTestId('logout-button').click();
  await expect(page.getByText('Welcome!')).toBeVisible();
  await page.reload();
  await expectSignedOut(page);
});

test('two people use the app side by side, each with a session of their own', async ({
  app,
  page,
  other,
}) => {
  await app.open({ as: 'buyer' });
  await other.app.open({ as: 'breeder' });
  await expectSignedIn(other.page);
  await other.page.getByRole('tab', { name: 'Profile' }).click();
  await other.page.getByTestId('logout-button').click();
  await expect(other.page.getByText('Welcome!')).toBeVisible();
  await page.reload();
  await expectSignedIn(page);
});

test('a session may end while the chat asks for its next token', async ({ app, page }) => {
  await app.control({ chat: { tokenSeconds: 4 } });
  await app.open({ as: 'buyer' });
  await page.getByRole('tab', { name: 'Messages' }).click();
  await expect(page.getByText('Poppy')).toBeVisible();
  await page.waitForTimeout(4000);
  await app.control({
    latency: 1500,
    person: { email: 'buyer@demo.example', accessTokens: 'refuse', refreshTokens: 'forget' },
  });
  const asked = page.waitForRequest((sent) => Boolean(sent.postData()?.includes('GetStreamChatToken')));
  await app.control({ chat: { cutsConnections: true } });
  await asked;
  await expect(page.getByText('Welcome!')).toBeVisible();
  // What the page throws then would be reported as a crash.
  await page.waitForTimeout(3000);
});
