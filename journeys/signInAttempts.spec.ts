import type { Page } from '@playwright/test';
import { followLink } from './followLink';
import { answerLate, loseAnswerTo } from './loseAnswers';
import { expect, test } from './person';
import { goToSignIn, PASSWORD, signIn } from './signInSteps';

test.use({ permissions: ['notifications'] });

const LATE = 2500;

const welcome = (page: Page) => page.getByText('Welcome!');
const greeting = (page: Page) => page.getByRole('alert').filter({ hasText: 'Welcome back' });

const chooseGoogleAccount = async (page: Page, email: string) => {
  await page.getByTestId('google-button').click();
  await page.getByLabel('E-mail at Google').fill(email);
  await page.getByRole('button', { name: 'Continue with Google' }).click();
};

/** As a phone's own back button does, which no veil covers. */
const goBack = (page: Page) => page.getByText('Go back').last().dispatchEvent('click');

const expectSignedInAs = async (page: Page, firstName: string) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'My Account' }).click();
  await expect(page.getByRole('textbox', { name: 'First name' })).toHaveValue(firstName);
};

/** Begins something whose answer comes late, and waits until it is asked for; gives what waits until it has come. */
const begin = async (page: Page, operation: string, act: () => Promise<void>) => {
  await answerLate(page, LATE, operation);
  const request = page.waitForRequest((sent) => sent.postDataJSON()?.operationName === operation);
  await act();
  const sent = await request;
  return async () => {
    await (await sent.response())?.finished();
    await page.waitForTimeout(300); // what the answer would do, it does at once
  };
};

const attempts: [name: string, operation: string, act: (page: Page) => Promise<void>][] = [
  ['a right password', 'Login', (page) => signIn(page, 'buyer@demo.example')],
  ['a wrong password', 'Login', (page) => signIn(page, 'buyer@demo.example', 'wrong')],
  ['an account with a second step', 'Login', (page) => signIn(page, 'twofactor@demo.example')],
  ['a Google account', 'LoginWithSocial', (page) => chooseGoogleAccount(page, 'buyer@demo.example')],
  ['a new Google account', 'LoginWithSocial', (page) => chooseGoogleAccount(page, 'new@demo.example')],
];

for (const [name, operation, act] of attempts) {
  test(`${name}, left while it was checked, changes nothing, and nothing for who signs in meanwhile`, async ({
    app,
    page,
  }) => {
    await app.open();
    await goToSignIn(page);
    const answered = await begin(page, operation, () => act(page));
    await goBack(page);
    await answered();
    await expect(welcome(page)).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();

    await page.getByRole('button', { name: 'Login' }).click();
    const answeredAgain = await begin(page, operation, () => act(page));
    await goBack(page);
    await page.getByRole('button', { name: 'Login' }).click();
    await signIn(page, 'rescue@demo.example');
    await expect(greeting(page)).toBeVisible();
    await answeredAgain();
    await expectSignedInAs(page, 'Leon');
  });
}

test('a link followed while the code is asked for leaves a sign-in that can be used', async ({
  app,
  page,
}) => {
  const step = page.getByRole('dialog', { name: 'Two-Factor authentication' });
  await app.open();
  await goToSignIn(page);
  await signIn(page, 'twofactor@demo.example');
  await expect(step).toBeVisible();
  await followLink(page, '/user/somebody-0b9d2c4e-1f7a-4a53-9d0e-5f6a7b8c9d0e');
  await expect(step).toBeHidden();
  await goToSignIn(page);
  await signIn(page, 'rescue@demo.example');
  await expect(greeting(page)).toBeVisible();
});

test.describe('the answer gets lost', () => {
  const code = (page: Page) => page.getByLabel('Enter verification code');
  const askForCode = async (page: Page, email: string) => {
    await page.getByTestId('new-login-email-input').fill(email);
    await page.getByTestId('new-login-continue').click();
    await code(page).waitFor();
  };

  test('to a registration: sent again, it leads on to the confirmation, for who knows the password', async ({
    app,
    page,
  }) => {
    const submit = page.getByTestId('account-details-submit');
    await app.open();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByRole('button', { name: 'Create a new account' }).click();
    await page.getByTestId('email-input').fill('Ivy@demo.example');
    await page.getByTestId('password-input').fill(PASSWORD);
    await page.getByRole('button', { name: 'Create my account' }).click();
    await page.getByRole('radio', { name: 'Find a pet' }).click();
    await page.getByRole('button', { name: 'Continue' }).last().click();
    await page.getByTestId('account-details-firstName').fill('Ivy');
    await page.getByTestId('account-details-lastName').fill('Combe');
    await loseAnswerTo(page, 'RegisterUser');
    await submit.click();
    await expect(page.getByRole('alert')).toBeVisible();
    await submit.click();
    await expect(page.getByText('Check your e-mail')).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();
  });

  test('to a code: one that it has used up isn’t called wrong, another is sent', async ({ app, page }) => {
    await app.control({ variants: { EXP_NEW_AUTH_FLOW: 'newauthflow' } });
    const goOn = page.getByTestId('otp-verification-continue');
    await app.open();
    await goToSignIn(page);
    await askForCode(page, 'buyer@demo.example');
    await code(page).fill(await app.mailFor('buyer@demo.example'));
    await loseAnswerTo(page, 'VerifyAuthOtpCode');
    await goOn.click();
    await expect(page.getByRole('alert')).toHaveText(/^We can’t reach the server/);
    await goOn.click();
    await expect(page.getByRole('alert')).toHaveText('Code has been sent');
    await code(page).fill(await app.mailFor('buyer@demo.example'));
    await goOn.click();
    await expect(greeting(page)).toBeVisible();
  });

  test('to a registration by code: another code signs in to the new account', async ({ app, page }) => {
    await app.control({ variants: { EXP_NEW_AUTH_FLOW: 'newauthflow' } });
    const goOn = page.getByTestId('otp-verification-continue');
    const finish = page.getByRole('button', { name: 'Continue' }).last();
    await app.open();
    await goToSignIn(page);
    await askForCode(page, 'hazel@demo.example');
    await code(page).fill(await app.mailFor('hazel@demo.example'));
    await goOn.click();
    await page.getByTestId('account-details-firstName').fill('Hazel');
    await page.getByTestId('account-details-lastName').fill('Combe');
    await loseAnswerTo(page, 'RegisterUserWithTokenAndSocial');
    await finish.click();
    await expect(page.getByRole('alert')).toHaveText(/^We can’t reach the server/);
    await finish.click();
    await expect(page.getByRole('alert')).toHaveText('Code has been sent');
    await code(page).fill(await app.mailFor('hazel@demo.example'));
    await goOn.click();
    await expect(greeting(page)).toBeVisible();
  });

  test('to the second step: the same', async ({ app, page }) => {
    const submit = page.getByRole('button', { name: 'Complete authentication' });
    await app.open();
    await goToSignIn(page);
    await signIn(page, 'twofactor@demo.example');
    await code(page).fill(await app.mailFor('twofactor@demo.example'));
    await loseAnswerTo(page, 'verify2faCode');
    await submit.click();
    await expect(page.getByRole('alert')).toHaveText(/^We can’t reach the server/);
    await submit.click();
    await expect(page.getByRole('alert')).toHaveText('Code has been sent');
    await expect(code(page)).toHaveValue('');
    await code(page).fill(await app.mailFor('twofactor@demo.example'));
    await submit.click();
    await expect(greeting(page)).toBeVisible();
  });
});
