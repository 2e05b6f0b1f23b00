import type { Page } from '@playwright/test';
import { loseAnswerTo } from './loseAnswers';
import { expect, test } from './person';
import { goToSignIn, signIn } from './signInSteps';

test.use({ permissions: ['notifications'] });

/** The next answer of an operation holds nothing. */
const answerWith = (page: Page, operation: string, data: object) =>
  page.route(
    '**/graphql',
    (route) =>
      route.request().postDataJSON()?.operationName === operation
        ? route.fulfill({ json: { data } })
        : route.fallback(),
    { times: 1 },
  );

const UNKNOWN = 'Unknown error, please refresh and try again';

test('a phone that keeps no tokens signs in until the app is closed', async ({ app, page }) => {
  await app.open();
  await goToSignIn(page);
  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, value) {
      if (key === 'token') throw new Error('The store is full');
      setItem.call(this, key, value);
    };
  });
  await signIn(page, 'buyer@demo.example');
  await expect(page.getByRole('alert')).toHaveText('Welcome back');
  const saved = page.getByRole('tab', { name: 'Saved' });
  await expect(saved).toHaveAttribute('aria-selected', 'true');
  await page.reload();
  await saved.click();
  await expect(page.getByText('Welcome!')).toBeVisible();
});

test('a second step that ends without tokens stays open, and greets nobody', async ({ app, page }) => {
  await app.open();
  await goToSignIn(page);
  await signIn(page, 'twofactor@demo.example');
  const step = page.getByRole('dialog', { name: 'Two-Factor authentication' });
  await step.getByLabel('Enter verification code').fill('123456');
  await answerWith(page, 'verify2faCode', { verify2FACode: null });
  await step.getByRole('button', { name: 'Complete authentication' }).click();
  await expect(page.getByText('The 2FA verification did not load due to an error')).toBeVisible();
  await expect(step).toBeVisible();
  await expect(page.getByText('Welcome back')).toHaveCount(1);
});

test('a social registration that ends without tokens, or whose answer gets lost, can be tried again', async ({
  app,
  page,
}) => {
  await app.open();
  await goToSignIn(page);
  await page.getByTestId('google-button').click();
  await page.getByLabel('E-mail at Google').fill('hazel@demo.example');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('radio', { name: 'Find a pet' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('account-details-firstName').fill('Hazel');
  await page.getByTestId('account-details-lastName').fill('Combe');
  await answerWith(page, 'RegisterUser', { registerUser: { email: 'hazel@demo.example' } });
  const submit = page.getByTestId('account-details-submit');
  await submit.click();
  await expect(page.getByText(UNKNOWN)).toBeVisible();
  await loseAnswerTo(page, 'RegisterUser');
  await submit.click();
  await expect(page.getByRole('alert')).toHaveText(/^We can’t reach the server/);
  await submit.click();
  await expect(page.getByText('Your account has been created.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Saved' })).toHaveAttribute('aria-selected', 'true');
});
