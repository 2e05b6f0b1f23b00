import type { Page } from '@playwright/test';
import { expect, test } from './person';
import { endSession, signIn } from './signInSteps';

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
  await expect(page.getByRole('textbox', { name: 'Report details' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'First name' })).toBeHidden();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await endSession(app, page, 'buyer@demo.example');
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await expect(description(page)).toBeVisible();
  await report.click();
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

test('a changed form outlives the end of a session, and saves for the same person only', async ({
  app,
  page,
}) => {
  const email = 'buyer@demo.example';
  const firstName = page.getByRole('textbox', { name: 'First name' });
  const confirm = page.getByRole('button', { name: 'Confirm changes' }).first();
  const loseSession = async () => {
    await firstName.fill('Lucinda');
    await app.control({ person: { email, accessTokens: 'refuse', refreshTokens: 'forget' } });
    await confirm.click();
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
    await app.control({
      person: { email: 'member@demo.example', accessTokens: 'refuse', refreshTokens: 'forget' },
    });
    // A request of the app's own may have led to the sign-in already.
    await page.getByTestId('buyer-application-wizard-next-button').dispatchEvent('click');
    await page.getByRole('button', { name: 'Login' }).click();
  };
  await app.open({ as: 'member' });
  await page
    .getByRole('link', { name: /puppies/i })
    .first()
    .click();
  await page.getByTestId('start-coversation-message-button-pet-details').click();
  await words.fill('We have a garden.');
  await loseSession();
  await signIn(page, 'member@demo.example');
  await expect(words).toHaveValue('We have a garden.');

  await loseSession();
  await signIn(page, 'rescue@demo.example');
  await expect(tab(page, 'Search')).toHaveAttribute('aria-selected', 'true');
  await expect(words).toHaveCount(0);
});
