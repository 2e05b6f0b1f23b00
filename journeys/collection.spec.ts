import type { Page } from '@playwright/test';
import { answerLate, loseAnswers, loseAnswerTo, timeOutAtGateway } from './loseAnswers';
import { type App, expect, test } from './person';
import {
  backToChat,
  button,
  card,
  channelOf,
  openConversation,
  openSheet,
  pay,
  strip,
} from './reservationSteps';

const fillInOwner = async (page: Page) => {
  await page.getByRole('combobox', { name: /^Title/ }).click();
  const title = page.getByTestId('base-picker-item-Mx');
  await title.click();
  // A menu hands the focus back once it is gone.
  await expect(title).toBeHidden();
  const owner = {
    Forename: 'Theodora',
    Surname: 'Marsh',
    Address: '4 Tinker’s Lane, Frome',
    Postcode: 'BA11 1AA',
    'Phone number': '07700900123',
  };
  for (const [name, text] of Object.entries(owner)) await page.getByRole('textbox', { name }).fill(text);
};

const fillInPet = async (page: Page, index: number, name: string) => {
  await page.getByRole('textbox', { name: 'Pet name' }).nth(index).fill(name);
  await page
    .getByRole('combobox', { name: /^Pet gender/ })
    .nth(index)
    .click();
  const female = page.getByTestId('base-picker-item-Female');
  await female.click();
  // The next pet's menu has the same options.
  await expect(female).toBeHidden();
};

test('two puppies are asked for, paid in two parts, collected and insured', async ({ app, page, other }) => {
  const breeder = other.page;
  await Promise.all([app.open({ as: 'buyer' }), other.app.open({ as: 'breeder' })]);
  await openConversation(page, 'Home-raised Siberian Husky puppies');
  await openConversation(breeder, 'A good thought. These two share a basket already.');

  await strip(page, 'request-payment-button').click();
  await strip(page, 'request-payment-modal-button').click();
  await expect(card(page, 'requested')).toContainText('You have requested to reserve 2 pets');

  await strip(breeder, 'view-request-payment-button-in-header').click();
  await breeder.getByTestId('negotiation-price-toggle').click();
  const prices = breeder.getByTestId(/^negotiation-price-input/);
  await prices.first().fill('20');
  await expect(strip(breeder, 'confirm-price-button')).toBeDisabled();
  await prices.first().fill('1,000');
  await prices.last().fill('800');
  // A quarter of each price at most.
  await expect(breeder.getByTestId('negotiation-deposit-toggle-error')).toHaveText('Should be less than 200');
  await breeder.getByTestId('negotiation-deposit-toggle').click();
  await breeder
    .getByTestId(/^negotiation-deposit-input/)
    .last()
    .fill('200');
  await strip(breeder, 'confirm-price-button').click();
  await expect(card(breeder, 'accepted')).toContainText('£1,800');

  await openSheet(page);
  await pay(page);
  await expect(page.getByText('Deposit paid')).toBeVisible();
  await backToChat(page);
  await expect(card(breeder, 'depositpaymentconfirmed')).toContainText('has paid the deposit for 2 pets');

  await strip(page, 'pay-balance-in-header').click();
  await page.getByTestId('complete-payment-button').click();
  await pay(page);
  await backToChat(page);

  await strip(page, 'confirm-collection-button-in-header').click();
  const confirm = page.getByTestId('negotiation-confirm-collection-modal-button');
  await confirm.dblclick();
  await expect(page.getByText('in your hands right now')).toBeVisible();
  await expect(confirm).toHaveText('I confirm I have collected my pet');
  await page.waitForTimeout(400);
  // The form is for both puppies, even if the payment's own record doesn't arrive.
  await app.control({ next: { operation: 'GetPetPayment', status: 500 } });
  await confirm.click();
  await expect(page.getByText('Collection has been successfully confirmed.')).toBeVisible();
  await fillInOwner(page);
  await fillInPet(page, 0, 'Bramble');
  await expect(button(page, 'Submit')).toBeDisabled();
  await fillInPet(page, 1, 'Clover');
  await button(page, 'Submit').click();
  await expect(page.getByText(/Your policy number is AG-\d+-\d+, AG-\d+-\d+ and is valid/)).toBeVisible();
  await page.getByTestId('negotiation-confirm-collection-success-modal-back-button').click();
  await expect(page.getByText('Collection confirmed')).toBeVisible();
  await expect(breeder.getByText('You can hand over the pet to buyer')).toBeVisible();
  const { charges } = await app.sent();
  // The price in two parts, and the fee once.
  expect(charges.reduce((sum, { amount }) => sum + amount, 0)).toBe(180_000 + 17_100);
});

const collected = (page: Page) => page.getByTestId('negotiation-confirm-collection-modal-button');

/** The money is released, and the app hears neither of that nor of the insurance. */
const confirmWithoutAnswer = async (app: App, page: Page) => {
  await app.open({ as: 'buyer' });
  await openConversation(page, 'Poppy');
  const channelId = await channelOf(app, 'Poppy');
  await app.control({
    chat: { channelId, negotiation: { status: 'PaymentConfirmed', initiatedBy: 'Buyer' } },
  });
  await strip(page, 'confirm-collection-button-in-header').click();
  await collected(page).click();
  await page.waitForTimeout(400);
  await loseAnswers(page, '**/api/graphql');
  await collected(page).click();
  await expect(page.getByText('We can’t reach the server.')).toBeVisible();
};

const goElsewhere = async (page: Page) => {
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Saved' }).click();
  await page.unrouteAll({ behavior: 'wait' });
};
const restart = async (page: Page) => {
  await page.unrouteAll({ behavior: 'wait' });
  await page.reload();
};
for (const [name, leave] of Object.entries({ goElsewhere, restart })) {
  test(`who leaves without an answer is still offered the free insurance, once: ${name}`, async ({
    app,
    page,
  }) => {
    await confirmWithoutAnswer(app, page);
    await button(page, 'Go back').click();
    await expect(page.getByText('You confirmed collection!')).toBeVisible();
    await leave(page);
    const skip = page.getByTestId('pet-insurance-skip-button');
    await skip.click();
    await page.getByTestId('negotiation-confirm-collection-success-modal-back-button').click();
    await page.reload();
    await expect(page.getByRole('tab').first()).toBeVisible();
    await page.waitForTimeout(2000);
    await expect(skip).toBeHidden();
  });
}

test('the free insurance is still offered after lost answers and "Go back", and keeps what was filled in', async ({
  app,
  page,
}) => {
  await confirmWithoutAnswer(app, page);
  const confirm = collected(page);
  await expect(confirm).toBeEnabled();
  await expect(page.getByText('Confirm collection failed.')).toBeHidden();
  await page.unrouteAll({ behavior: 'wait' });
  await loseAnswerTo(page, 'IsEligibleForPetPaymentBenefit');
  await Promise.all([page.waitForEvent('requestfailed'), confirm.click()]);
  await expect(confirm).toBeEnabled();

  await answerLate(page, 4000, 'ChatNegotiationComplete');
  await confirm.click();
  await button(page, 'Go back').click();
  await expect(confirm).toBeHidden();
  await fillInOwner(page);
  await fillInPet(page, 0, 'Bramble');

  // Android ends the app over the open form.
  await page.reload();
  await fillInOwner(page);
  await fillInPet(page, 0, 'Bramble');

  await timeOutAtGateway(page, 'petPaymentActivatePetInsurance');
  await button(page, 'Submit').click();
  await expect(page.getByText('We can’t reach the server.')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Pet name' })).toHaveValue('Bramble');
  // The first answer was lost, not the work.
  await button(page, 'Submit').click();
  await expect(page.getByText('You have already applied for this pet insurance.')).toBeVisible();
});
