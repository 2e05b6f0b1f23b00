import type { Page } from '@playwright/test';
import { followLink } from './followLink';
import { type App, expect, test } from './person';
import { signIn } from './signInSteps';

/** Opens the first advert of the feed. */
const openAdvert = async (app: App, page: Page) => {
  const card = page.getByRole('link', { name: /puppies/i }).first();
  const title = (await card.getAttribute('aria-label')) ?? '';
  await card.click();
  await expect(page.getByRole('heading', { name: 'Description' })).toBeVisible();
  const { requests } = await app.sent();
  const { slug } = Object(
    requests.find(({ operation }) => operation === 'GetListingDetailsBySlug')?.variables,
  );
  return { title, link: `/classifieds/${slug}/?ostrell_source=share` };
};

const expectAdvertOverFeed = async (page: Page, title: string) => {
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('link', { name: title }).first()).toBeVisible();
};

test('a shared advert opens from its link, with the feed below it', async ({ app, page }) => {
  await app.open();
  const { title, link } = await openAdvert(app, page);
  await page.goto(link);
  await expectAdvertOverFeed(page, title);
});

test('so it does on the welcome page after a sign-out, and from the onboarding, and neither is left below', async ({
  app,
  page,
  other,
}) => {
  await app.open({ as: 'buyer' });
  const { title, link } = await openAdvert(app, page);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByTestId('logout-button').click();
  await expect(page.getByText('Welcome!')).toBeVisible();
  await followLink(page, link);
  await expectAdvertOverFeed(page, title);
  await expect(page.getByText('Welcome!')).toHaveCount(0);

  await other.app.open({ isNew: true, path: link });
  await expectAdvertOverFeed(other.page, title);
  await expect(other.page.getByTestId('onboarding-skip-button-0')).toHaveCount(0);
});

test('a link to an own page leads a new person past the sign-in to it, and the onboarding isn’t left below', async ({
  app,
  page,
}) => {
  await app.open({ isNew: true, path: '/account/settings/' });
  await page.getByRole('button', { name: 'Login' }).click();
  await signIn(page, 'buyer@demo.example');
  await expect(page.getByRole('tab', { name: 'Profile' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('onboarding-skip-button-0')).toHaveCount(0);
});

test('a link to an own page asks a stranger to sign in first', async ({ app, page }) => {
  await app.open({ path: '/account/favorite-adverts/?ostrell_source=letter' });
  await expect(page.getByText('Welcome!')).toBeVisible();
});

test('its owner gets there, in the words of the site, and can go back to the feed', async ({ app, page }) => {
  await app.open({ as: 'buyer', site: 'olvane', path: '/mitt-konto/sparade-sokningar/' });
  await expect(page.getByRole('tab', { name: 'Profile' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect(page.getByTestId('search-bar-filters-button')).toBeVisible();
});

test('a link that comes while the app is open is followed too, and the feed stays as it was', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  const filters = page.getByTestId('search-bar-filters-button');
  await filters.evaluate((button) => button.setAttribute('data-first', ''));
  await followLink(page, '/chat/');
  await expect(page.getByRole('tab', { name: 'Messages' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect(filters).toHaveAttribute('data-first');
});

test('a link is followed past an open dialog, which waits with what was typed', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await page
    .getByRole('link', { name: /puppies/i })
    .first()
    .click();
  await page.getByRole('button', { name: 'Report advert' }).click();
  const details = page.getByRole('dialog').getByRole('textbox').last();
  await details.fill('The pictures are of another dog');
  await followLink(page, '/account/settings/');
  await expect(details).toBeHidden();
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect(details).toHaveValue('The pictures are of another dog');
});

test('the link that started the app is followed once, though signing out makes the feed anew', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer', path: '/account/settings/' });
  await page.getByTestId('logout-button').click();
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await expect(page.getByTestId('search-bar-filters-button')).toBeVisible();
  await expect(page.getByRole('link').first()).toBeVisible();
  await expect(page.getByText('Welcome!')).toBeHidden();
});

test('regular users are asked once how they like the app, and can say what they miss', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => {
    const record = { loginCount: 10, lastLoginDate: '2026-01-01', numberOfQueries: 0, lastTimeQueried: null };
    localStorage.APP_RATING_TRIGGER_STATUS ??= JSON.stringify(record);
  });
  await app.open();
  const question = page.getByRole('dialog', { name: 'Are you enjoying our app?' });
  await question.getByRole('button', { name: 'No' }).click();
  await page.getByRole('textbox', { name: 'Write your message here' }).fill('More rabbits, please');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Thank you for your feedback')).toBeVisible();

  await page.reload();
  await expect(page.getByTestId('search-bar-filters-button')).toBeVisible();
  await expect(question).toBeHidden();
});
