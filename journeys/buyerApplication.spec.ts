import type { Page } from '@playwright/test';
import { expect, test } from './person';
import { messageSeller } from './reservationSteps';

const next = (page: Page) => page.getByTestId('buyer-application-wizard-next-button');
const answer = async (page: Page, value: string) => {
  await page.getByTestId(`card-group-card-${value}`).click();
  await next(page).click();
};
const openLitter = async (page: Page, index = 0) => {
  await page
    .getByRole('link', { name: /puppies|pups/i })
    .filter({ visible: true })
    .nth(index)
    .click();
  await messageSeller(page).click();
};

test('a buyer introduces themselves once, and the next seller reads the same answers', async ({
  app,
  page,
}) => {
  await app.control({ person: { email: 'buyer@demo.example', isPremiumMember: true } });
  await app.open({ as: 'buyer' });
  await openLitter(page);
  await page.getByTestId('aboutMe-field').fill('There is a garden, and somebody is always at home.');
  await next(page).click();
  await next(page).click();
  await next(page).click();
  await expect(page.getByText('Select one option to continue.')).toBeVisible();
  await page.getByTestId('haveOtherPets').click();
  await answer(page, 'yesThisBreed');
  await expect(page.getByText('Please specify to continue.')).toBeVisible();
  await page.getByTestId('buyer-application-wizard-input-otherPetType').fill('A tortoise');
  await page.getByTestId('buyer-application-wizard-back-button').click();
  await next(page).click();
  await next(page).click();
  await answer(page, 'lessThanTwoHours');
  await answer(page, 'flatWithPrivateGarden');
  await expect(next(page)).toBeDisabled();
  for (const [card, told] of [
    ['ask-to-reserve-card', 'Get covered in three simple steps'],
    ['money-back-card', 'Your payment is protected'],
  ] as const) {
    await page.getByTestId(card).click();
    await expect(page.getByText(told)).toBeVisible();
    await page.getByRole('button', { name: 'Got it, thanks' }).click();
  }
  await page.getByTestId('understandingToggle').click();

  await app.control({ next: { operation: 'SubmitBuyerApplication', status: 500 } });
  await next(page).click();
  await expect(page.getByText('Unknown error')).toBeVisible();
  await next(page).click();
  const card = page.getByTestId('chat-buyer-application-message-view');
  await expect(card).toContainText('Other pets at home: A tortoise');
  await expect(page.getByTestId('message-flat-list').getByText('always at home')).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await openLitter(page, 1);
  const summary = page.getByTestId('buyer-application-wizard-summary');
  await expect(summary).toContainText('Pet ownership experience: Yes, this breed');
  await page.getByTestId('aboutMe-field').fill('Here we are again.');
  await summary.getByRole('button', { name: 'Change' }).click();
  await expect(page.getByTestId('card-group-card-yesThisBreed')).toBeChecked();
  await page.getByTestId('card-group-card-yesAnotherBreed').click();
  await page.getByTestId('buyer-application-wizard-back-button').click();
  await expect(summary).toContainText('Pet ownership experience: Yes, another breed');
  await expect(page.getByTestId('aboutMe-field')).toHaveValue('Here we are again.');
  await next(page).click();
  await expect(card).toContainText('Other pets at home: A tortoise');
});

/** The innermost box that holds both is the card. */
const earlyCard = (page: Page) =>
  page
    .locator('div')
    .filter({ hasText: 'PREMIUM early access' })
    .filter({ has: page.getByRole('link') })
    .last();

test('a new advert is open to premium members first, and the way to membership is shown', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  const card = earlyCard(page);
  await card.getByRole('link').click();
  const message = messageSeller(page);
  await message.click();
  await expect(page.getByText('PREMIUM exclusive')).toBeVisible();
  const site = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Open ad in browser' }).click();
  await site;
  await expect(message).toBeVisible();

  await app.control({ person: { email: 'buyer@demo.example', isPremiumMember: true } });
  await page.reload();
  await card.getByRole('link').click();
  await message.click();
  await expect(page.getByTestId('aboutMe-field')).toBeVisible();
});

test('what depends on the time stays true while the app is open', async ({ app, page }) => {
  await page.clock.install();
  await app.open({ as: 'buyer' });
  await earlyCard(page).getByRole('link').click();
  const message = messageSeller(page);
  await message.click();
  await expect(page.getByText('PREMIUM exclusive')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('tab', { name: 'Messages' }).click();
  const hours = page.getByText(/^\d\d:\d\d [AP]M$/);
  await expect(hours.first()).toBeVisible();

  await app.control({ clock: '+3d' });
  await page.clock.fastForward(3 * 24 * 60 * 60 * 1000);
  await expect(hours).toHaveCount(0);
  await expect(page.getByText('PREMIUM early access')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Search' }).click();
  await message.click();
  await expect(page.getByTestId('aboutMe-field')).toBeVisible();
});

test('where people pay with a PIN, the application names the button for that', async ({ app, page }) => {
  await app.open({ site: 'dravenmoor', as: 'buyer' });
  await page.getByRole('link').filter({ visible: true }).first().click();
  await messageSeller(page).click();
  await page.getByTestId('aboutMe-field').fill('There is a yard, and somebody is always at home.');
  await next(page).click();
  await next(page).click();
  await answer(page, 'yesThisBreed');
  await answer(page, 'lessThanTwoHours');
  await answer(page, 'flatWithPrivateGarden');
  await expect(page.getByText('just hit Reserve in your chat')).toBeVisible();
});
