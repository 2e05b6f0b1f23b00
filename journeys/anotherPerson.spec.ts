import type { Page } from '@playwright/test';
import { holdAnswerTo } from './loseAnswers';
import { expect, test } from './person';
import { messageSeller } from './reservationSteps';
import { endSession, endSessionAt, signIn } from './signInSteps';

test.use({ permissions: ['notifications'] });

const description = (page: Page) => page.getByRole('heading', { name: 'Description', exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const comeBack = async (page: Page, email: string) => {
  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, email);
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Search').click();
};

test('open pages wait for whoever opened them, and are gone for the next person', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await page
    .getByRole('link', { name: /puppies/i })
    .first()
    .click();
  const report = page.getByTestId('listing-report-button');
  await report.click();
  const details = page.getByRole('textbox', { name: 'Report details' });
  await details.fill('The same picture stands in three adverts.');
  await expect(page.getByRole('textbox', { name: 'First name' })).toBeHidden();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await endSession(app, page, 'buyer@demo.example');
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await expect(description(page)).toBeVisible();
  await report.click();
  await expect(details).toHaveValue(/three adverts/);
  await expect(page.getByRole('textbox', { name: 'First name' })).toHaveValue('');
  await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveValue('');
  await page.getByRole('button', { name: 'Cancel' }).click();
  // While it fades, its field could be taken for that of the sign-in.
  await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveCount(0);

  await tab(page, 'Profile').click();
  await comeBack(page, 'buyer@demo.example');
  await expect(description(page)).toBeVisible();

  await endSession(app, page, 'buyer@demo.example');
  await comeBack(page, 'breeder@demo.example');
  await expect(page.getByRole('link', { name: /puppies/i }).first()).toBeVisible();
  await expect(description(page)).toBeHidden();
});

test('messages to whoever the server has signed out reach nobody else', async ({ app, page }) => {
  const services = async () => (await app.sent()).toServices;
  const push = (receiver: string) =>
    page.evaluate((id) => {
      const data = { sender: 'stream.chat', receiver_id: id, text: `To ${id}` };
      dispatchEvent(new CustomEvent('backgroundpush', { detail: { data } }));
    }, receiver);
  const idOf = async (email: string) => {
    const { tokens } = await app.control({ person: { email } });
    return JSON.parse(atob(tokens?.accessToken?.token?.split('.')[1] ?? '')).id as string;
  };
  await app.open({ as: 'buyer' });
  await tab(page, 'Messages').click();
  await expect(page.getByText('Larkrise Kennels').first()).toBeVisible();
  await endSession(app, page, 'buyer@demo.example');
  for (const operation of ['forgetDevice', 'resetPaymentSheetCustomer', 'clearIdentify']) {
    await expect.poll(async () => (await services()).map((sent) => sent.operation)).toContain(operation);
  }

  await comeBack(page, 'breeder@demo.example');
  const breeder = await idOf('breeder@demo.example');
  await push(await idOf('buyer@demo.example'));
  await push(breeder);
  await expect
    .poll(async () => (await services()).filter(({ operation }) => operation === 'display'))
    .toMatchObject([{ values: [{ body: `To ${breeder}` }] }]);
});

test('a search stays with whoever made it', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  const results = page.getByText(/^\d+ (Pets|Kittens)/).filter({ visible: true });
  const price = page.getByTestId('filters-price-to-input');
  await page.getByRole('button', { name: 'Cats', exact: true }).click();
  await page.getByTestId('search-bar-filters-button').click();
  await price.fill('900');
  await page.getByTestId('filters-show-results-button').click();
  await expect(results).toHaveText(/Kittens.* under £900/);

  for (const [email, found] of [
    ['buyer@demo.example', /Kittens.* under £900/],
    ['breeder@demo.example', /Pets/],
  ] as const) {
    await endSession(app, page, 'buyer@demo.example');
    await comeBack(page, email);
    await expect(results).toHaveText(found);
  }
  await expect(page.getByTestId('search-bar-filters-button')).not.toContainText(/\d/);
});

test('a sign-out ends a search, and what a guest looks for goes along to the sign-in', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  const results = page.getByText(/^\d+ (Pets|Kittens|Puppies)/).filter({ visible: true });
  await page.getByRole('button', { name: 'Dogs', exact: true }).click();
  await expect(results).toHaveText(/Puppies/);
  await tab(page, 'Profile').click();
  await page.getByTestId('logout-button').click();
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await expect(results).toHaveText(/Pets/);

  await page.getByRole('button', { name: 'Cats', exact: true }).click();
  await page.getByTestId('search-bar-filters-button').click();
  await page.getByTestId('filters-price-to-input').fill('900');
  await page.getByRole('button', { name: 'Save Search' }).click();
  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, 'breeder@demo.example');
  await page.getByTestId('filters-show-results-button').click();
  await expect(results).toHaveText(/Kittens.* under £900/);
});

test('a changed form outlives the end of a session, and saves for the same person only', async ({
  app,
  page,
}) => {
  const email = 'buyer@demo.example';
  const firstName = page.getByRole('textbox', { name: 'First name' });
  const confirm = page.getByRole('button', { name: 'Confirm changes' }).first();
  const loseSession = async () => {
    await firstName.fill('Lucinda');
    await endSessionAt(confirm, app, email);
    await page.getByRole('button', { name: 'Login' }).click();
  };
  await app.open({ as: 'buyer' });
  await tab(page, 'Profile').click();
  await page.getByRole('button', { name: 'My Account' }).click();
  await loseSession();
  await signIn(page, email);
  await expect(firstName).toHaveValue('Lucinda');
  await confirm.click();
  await expect(page.getByText('User details have been updated')).toBeVisible();

  await loseSession();
  await signIn(page, 'rescue@demo.example');
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('button', { name: 'My Account' }).click();
  await expect(firstName).toHaveValue('Leon');
});

test('words to a seller outlive the end of a session, and are gone for the next person', async ({
  app,
  page,
}) => {
  const words = page.getByTestId('aboutMe-field');
  const loseSession = async () => {
    const next = page.getByTestId('buyer-application-wizard-next-button');
    await endSessionAt(next, app, 'member@demo.example');
    await page.getByRole('button', { name: 'Login' }).click();
  };
  await app.open({ as: 'member' });
  await page
    .getByRole('link', { name: /puppies/i })
    .first()
    .click();
  await messageSeller(page).click();
  await words.fill('We have a garden.');
  await loseSession();
  await signIn(page, 'member@demo.example');
  await expect(words).toHaveValue('We have a garden.');

  await loseSession();
  await signIn(page, 'rescue@demo.example');
  await expect(tab(page, 'Search')).toHaveAttribute('aria-selected', 'true');
  await expect(words).toHaveCount(0);
});

test('nobody hears that the last person’s save has failed', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await tab(page, 'Profile').click();
  await page.getByRole('button', { name: 'My Account' }).click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByTestId('accountNumber').fill('31926819');
  await page.getByTestId('repeatAccountNumber').fill('31926819');
  await page.getByTestId('routingNumber').fill('608371');
  const lose = await holdAnswerTo(page, 'UpdateUserBankAccountDetails');
  await page.getByRole('button', { name: 'Confirm bank details' }).click();
  const back = page.getByTestId('navigation-back-button').last();
  await back.click();
  await expect(page.getByRole('button', { name: 'Contact details' })).toBeVisible();
  await back.click();
  await endSession(app, page, 'breeder@demo.example');
  await comeBack(page, 'buyer@demo.example');
  const failed = page.waitForEvent('requestfailed');
  lose();
  await failed;
  // A failure is told at once. Whoever waits for its toast to be hidden would see it go by itself.
  await page.waitForTimeout(500);
  expect(await page.getByText('reach the server').count()).toBe(0);
});

test('a message that was begun waits for whoever began it', async ({ app, page }) => {
  const field = page.getByTestId('stream-chat-message-input');
  const openConversation = async () => {
    await tab(page, 'Messages').click();
    await page.getByText('Poppy').first().click();
  };
  await app.open({ as: 'buyer' });
  await openConversation();
  await field.fill('Could we come on Sunday?');
  await page.getByTestId('navigation-back-button').click();
  await endSession(app, page, 'buyer@demo.example');
  await comeBack(page, 'buyer@demo.example');
  await openConversation();
  await expect(field).toHaveValue('Could we come on Sunday?');

  await page.getByTestId('navigation-back-button').click();
  await endSession(app, page, 'buyer@demo.example');
  await comeBack(page, 'breeder@demo.example');
  await openConversation();
  await expect(field).toHaveValue('');
});
