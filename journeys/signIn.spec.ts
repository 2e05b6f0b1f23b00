import type { Page } from '@playwright/test';
import { expect, test } from './person';
import { goToSignIn, signIn } from './signInSteps';

test.use({ permissions: ['notifications'] });

const expectOnTab = (page: Page, name: string) =>
  expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');

const chooseAccount = async (page: Page, provider: string, email: string) => {
  await page.getByTestId(`${provider.toLowerCase()}-button`).click();
  await page.getByLabel(`E-mail at ${provider}`).fill(email);
  await page.getByRole('button', { name: `Continue with ${provider}` }).click();
};

test.describe('with a password', () => {
  test('who signs in for the favourites is back on them, and is reminded how next time', async ({
    app,
    page,
  }) => {
    await app.open();
    await goToSignIn(page);
    await signIn(page, 'Buyer@demo.example');
    await expect(page.getByText('Welcome back')).toBeVisible();
    await expectOnTab(page, 'Saved');

    await page.evaluate(() => sessionStorage.removeItem('token'));
    await page.reload();
    await goToSignIn(page);
    const badge = page.getByText('Last used');
    await expect(badge).toBeVisible();
    await page.getByTestId('email-input').fill('b');
    await expect(badge).toBeHidden();
  });

  test('a refused sign-in says why, and leaves the form to try again', async ({ app, page }) => {
    await app.open();
    await goToSignIn(page);
    await signIn(page, 'buyer@demo.example', 'wrong');
    await expect(page.getByRole('alert')).toHaveText(/password/i);
    await signIn(page, 'marketer@demo.example');
    // Each attempt tells its own outcome alone.
    await expect(page.getByRole('alert')).toHaveText(/^App is not compatible with marketer accounts/);
    await app.control({ isOffline: true });
    await signIn(page, 'buyer@demo.example');
    await expect(page.getByRole('alert')).toHaveText(/^We can’t reach the server/);
    await app.control({ isOffline: false });
    await signIn(page, 'buyer@demo.example');
    await expectOnTab(page, 'Saved');
    await expect(page.getByRole('alert')).toHaveText('Welcome back');
  });

  test('an account with a second step is let in after the code from the mailbox', async ({ app, page }) => {
    await app.open();
    await goToSignIn(page, 'Profile');
    await signIn(page, 'twofactor@demo.example');
    const step = page.getByRole('dialog', { name: 'Two-Factor authentication' });
    await expect(step.getByText('Authorise with 6-digit code sent to your email')).toBeVisible();
    await expect(step.getByRole('button', { name: /re-send the code in \d+s/ })).toBeDisabled();

    const submit = step.getByRole('button', { name: 'Complete authentication' });
    const code = step.getByLabel('Enter verification code');
    await code.fill('12345');
    await submit.click();
    await expect(step.getByText('Should be exactly 6 characters')).toBeVisible();
    await code.fill('000000');
    await submit.click();
    await expect(page.getByRole('alert')).toBeVisible();

    // Changes their mind while the code is being checked, and comes back.
    await code.fill(await app.mailFor('twofactor@demo.example'));
    await app.control({ next: { operation: 'verify2faCode', delay: 1500 } });
    const checked = page.waitForResponse(
      (response) => response.request().postDataJSON()?.operationName === 'verify2faCode',
    );
    await submit.click();
    await step.getByRole('button', { name: 'Close' }).click();
    await checked;
    await page.getByTestId('login-press').click();
    await code.fill(await app.mailFor('twofactor@demo.example'));
    await submit.click();
    await expect(page.getByText('Welcome back', { exact: true })).toBeVisible();
    await expectOnTab(page, 'Profile');
  });

  test('a forgotten password: the link is only called sent when it was', async ({ app, page }) => {
    await app.open();
    await goToSignIn(page);
    await page.getByTestId('password-input').click(); // leaving it empty must not move the link away
    await page.getByText('I forgot my password').click();
    const email = page.getByTestId('email-input').last();
    const send = page.getByRole('button', { name: 'E-mail me reset link' });
    await email.fill('buyer@demo');
    await expect(page.getByText('Should be an email')).toBeVisible();
    await expect(send).toBeDisabled();
    await email.fill('buyer@demo.example');
    await app.control({ next: { operation: 'ResetPassword', status: 500 } });
    await send.click();
    await expect(page.getByText('Unknown error, please refresh and try again')).toBeVisible();
    await expect(email).toHaveValue('buyer@demo.example');
    await send.click();
    await expect(page.getByText('E-mail has been sent')).toBeVisible();
    expect(await app.mailFor('buyer@demo.example')).toContain('reset-password');
  });
});

test.describe('with a social account', () => {
  test('a known one signs in; changing one’s mind changes nothing', async ({ app, page }) => {
    await app.open();
    await goToSignIn(page);
    await page.getByTestId('facebook-button').click();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByRole('alert')).toBeHidden();
    await chooseAccount(page, 'Google', 'marketer@demo.example');
    await expect(page.getByText('App is not compatible with marketer accounts')).toBeVisible();
    await chooseAccount(page, 'Facebook', 'buyer@demo.example');
    await expect(page.getByText('Welcome back', { exact: true })).toBeVisible();
    await expectOnTab(page, 'Saved');
  });

  test('switched off, none is offered', async ({ app, page }) => {
    await app.control({
      flags: { FEAT_GOOGLE_LOGIN_ENABLED_RN: false, FEAT_FACEBOOK_LOGIN_ENABLED_RN: false },
    });
    await app.open();
    await goToSignIn(page);
    await expect(page.getByText('or continue with')).toBeVisible();
    await expect(page.getByTestId('social-buttons')).toBeHidden();
  });
});

test.describe('with a code', () => {
  test.beforeEach(({ app }) => app.control({ variants: { EXP_NEW_AUTH_FLOW: 'newauthflow' } }));

  const askForCode = async (page: Page, email: string) => {
    await page.getByTestId('new-login-email-input').fill(email);
    await page.getByTestId('new-login-continue').click();
  };

  test('a seller is let in once, and led to their new advert once', async ({ app, page, context }) => {
    await app.open();
    await goToSignIn(page, 'New advert');
    await askForCode(page, 'breeder@demo.example');
    const code = page.getByLabel('Enter verification code');
    const goOn = page.getByTestId('otp-verification-continue');
    await code.fill('AAAAAA');
    await goOn.click();
    await expect(page.getByText('Wrong code')).toBeVisible();

    const first = await app.mailFor('breeder@demo.example');
    await page.getByTestId('otp-verification-options').click();
    await page.getByTestId('otp-options-send-code-again').click();
    await expect.poll(() => app.mailFor('breeder@demo.example')).not.toBe(first);
    await code.fill(await app.mailFor('breeder@demo.example'));
    await goOn.click();
    await expect(page.getByText('Welcome back', { exact: true })).toBeVisible();
    await expect.poll(() => context.pages().length).toBe(2);
    const { requests, ...others } = await app.sent();
    expect(requests.filter(({ operation }) => operation === 'GenerateRedirectToken')).toHaveLength(1);
    // Codes and tokens are for the API alone.
    expect(JSON.stringify({ ...others, messages: [] })).not.toMatch(`${first}|AAAAAA|eyJ`);
  });

  test('who has no code at hand takes the password', async ({ app, page }) => {
    await app.open();
    await goToSignIn(page);
    await askForCode(page, 'buyer@demo.example');
    await page.getByTestId('otp-verification-options').click();
    await page.getByTestId('otp-options-enter-password').click();
    await signIn(page, 'buyer@demo.example');
    await expectOnTab(page, 'Saved');
  });
});

test.describe('notifications refused before', () => {
  test.use({ permissions: [] });

  test('the way to the settings is shown, over the place that one came for', async ({ app, page }) => {
    await app.open();
    await goToSignIn(page);
    await signIn(page, 'buyer@demo.example');
    await page.getByRole('dialog', { name: 'Allow notifications' }).getByText('Cancel').click();
    await expectOnTab(page, 'Saved');
  });
});
