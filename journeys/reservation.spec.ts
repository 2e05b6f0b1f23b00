import type { Page } from '@playwright/test';
import { type App, expect, test } from './person';

const openConversation = async (page: Page, about: string) => {
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByText(about).first().click();
  await expect(page.getByTestId('stream-chat-message-input')).toBeVisible();
};
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const strip = (page: Page, id: string) => page.getByTestId(`chat-negotiation-${id}`);
/** A status may have been there before; its last card is the live one. */
const card = (page: Page, status: string) => page.getByTestId(`chat-negotiation-message-${status}`).last();
const sheet = (page: Page) => page.getByRole('dialog', { name: 'Payment sheet' });
const pay = (page: Page) => sheet(page).getByRole('button', { name: /^Pay/ }).click();
const openSheet = async (page: Page) => {
  await strip(page, 'pay-now-link-in-header').click();
  await page.getByTestId('payment-terms-checkbox').click();
  await strip(page, 'make-payment-button').click();
  await page.getByTestId('complete-payment-button').click();
};
const backToChat = (page: Page) => strip(page, 'go-back-to-chat-button').click();

/** What is asked for arrives and is done, and the app never hears of it. */
const loseAnswers = (page: Page, address: string, times?: number) =>
  page.route(
    address,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times },
  );

/** What is asked for next is done at once, and answered later. */
const answerLate = (page: Page, milliseconds: number, operation: string) => {
  let isOver = false;
  return page.route('**/api/graphql', async (route) => {
    if (isOver || route.request().postDataJSON()?.operationName !== operation) return route.fallback();
    isOver = true;
    const response = await route.fetch();
    await page.waitForTimeout(milliseconds);
    await route.fulfill({ response });
  });
};

const channelOf = async (app: App, pet: string) =>
  (await app.sent()).chat.conversations.find(({ name }) => name === pet)?.id;

const puppiesOf = (page: Page) => page.getByRole('link', { name: /^\w+$/ });
const openLitter = (page: Page) =>
  page
    .getByRole('link', { name: /puppies|pups/i })
    .first()
    .click();
const messageAbout = async (page: Page, index: number) => {
  const puppy = puppiesOf(page).nth(index);
  await puppy.scrollIntoViewIfNeeded();
  await puppy.click();
  await page.getByTestId('start-coversation-message-button-litter-details').click();
};
const ask = async (page: Page) => {
  await strip(page, 'request-payment-button').click();
  await strip(page, 'request-payment-modal-button').click();
  await expect(strip(page, 'withdraw-request-button')).toBeVisible();
};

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
  await loseAnswers(page, '**/api/graphql', 1);
  await confirm.click();
  await expect(page.getByText('Collection has been successfully confirmed.')).toBeVisible();
  await expect(page.getByText('We can’t reach the server.')).toBeHidden();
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

test('a price for one puppy doesn’t count for those that the buyer adds meanwhile', async ({
  app,
  page,
  other,
}) => {
  const breeder = other.page;
  await Promise.all([app.open({ as: 'buyer' }), other.app.open({ as: 'breeder' })]);
  await openConversation(page, 'Poppy');
  await openConversation(breeder, 'Poppy');
  await strip(breeder, 'request-payment-button').click();
  const price = strip(breeder, 'total-price-input');
  await price.fill('');
  await price.pressSequentially('1,,800');
  await price.blur();
  await expect(price).toHaveValue('1,,800');
  await expect(breeder.getByText('Price should be a number')).toBeVisible();
  await expect(strip(breeder, 'confirm-price-button')).toBeDisabled();
  await price.fill('1,800');
  await expect(strip(breeder, 'confirm-price-button')).toBeEnabled();

  await button(page, 'Details').click();
  await page.getByRole('switch').nth(1).click();
  await button(page, 'Confirm').click();
  await expect(strip(breeder, 'total-price-input')).toBeHidden();
  await expect(breeder.getByText('has chosen to add more pets')).toBeVisible();
  await strip(breeder, 'request-payment-button').click();
  await expect(strip(breeder, 'accept-payment-heading')).toContainText('reserve 2 Border Collie');
});

test('windows close once the reservation has moved on, whoever moved it and whatever answer was lost', async ({
  app,
  page,
  other,
}) => {
  const breeder = other.page;
  await Promise.all([app.open({ as: 'buyer' }), other.app.open({ as: 'breeder' })]);
  await openConversation(page, 'Poppy');
  await openConversation(breeder, 'Poppy');
  // Both begin at once, and the seller is faster, though they never hear of it.
  await strip(page, 'request-payment-button').click();
  await expect(strip(page, 'request-payment-modal-button')).toBeVisible();
  await strip(breeder, 'request-payment-button').click();
  await strip(breeder, 'total-price-input').fill('800');
  await strip(breeder, 'deposit-input').fill('100');
  await loseAnswers(breeder, '**/api/graphql', 1);
  await strip(breeder, 'confirm-price-button').click();
  await expect(strip(breeder, 'total-price-input')).toBeHidden();
  await expect(breeder.getByText('We can’t reach the server.')).toBeHidden();
  await expect(card(breeder, 'requested')).toBeVisible();
  for (const person of [page, breeder]) await expect(person.getByText('£800', { exact: true })).toBeVisible();
  await expect(strip(page, 'request-payment-modal-button')).toBeHidden();
  await expect(strip(page, 'pay-now-link').first()).toBeVisible();

  // The buyer says no while the seller thinks of taking it back.
  await strip(breeder, 'withdraw-request-button').click();
  await expect(strip(breeder, 'withdraw-request-modal-button')).toBeVisible();
  await strip(page, 'decline-request-button').click();
  await loseAnswers(page, '**/api/graphql', 1);
  await button(page, 'Yes, decline request').click();
  for (const person of [page, breeder]) await expect(strip(person, 'request-payment-button')).toBeVisible();
  await expect(strip(breeder, 'withdraw-request-modal-button')).toBeHidden();
  await expect(button(page, 'Yes, decline request')).toBeHidden();
});

test('a seller who is verified meanwhile finds the price form where the way to it was', async ({
  app,
  page,
}) => {
  await app.open({ as: 'newbreeder' });
  await openConversation(page, 'Friendly Netherland Dwarf rabbits');
  await strip(page, 'request-payment-button').click();
  const offer = page.getByText('Collect online payments for your pets');
  await expect(offer).toBeVisible();
  await app.control({ person: { email: 'newbreeder@demo.example', user: { isKYCVerified: true } } });
  await expect(offer).toBeHidden();
  await strip(page, 'request-payment-button').click();
  await expect(strip(page, 'accept-payment-heading')).toBeVisible();
});

test('a conversation that the safety team freezes takes no money and no calls', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await openConversation(page, 'Moss');
  const payNow = strip(page, 'pay-now-link-in-header');
  const call = page.getByTestId('chat-audio-call-button-id');
  await expect(payNow).toBeEnabled();
  await expect(call).toBeVisible();
  await strip(page, 'withdraw-request-button').click();
  await expect(strip(page, 'withdraw-request-modal-button')).toBeVisible();

  const channelId = await channelOf(app, 'Moss');
  await app.control({ chat: { channelId, data: { frozen: true } } });
  await expect(page.getByText('Our safety team detected suspicious activity')).toBeVisible();
  await expect(strip(page, 'withdraw-request-modal-button')).toBeHidden();
  await expect(payNow).toBeDisabled();
  await expect(strip(page, 'withdraw-request-button')).toBeDisabled();
  await expect(call).toBeHidden();
});

test('at the till: closed, declined, paid in another way, and only once', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await openConversation(page, 'Moss');
  await openSheet(page);
  await sheet(page).getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('The payment was cancelled.')).toBeVisible();

  // Trying again opens the sheet by itself.
  await button(page, 'Try again').dblclick();
  await sheet(page).getByRole('button', { name: 'Decline card' }).click();
  await expect(page.getByText('Your card was declined.')).toBeVisible();
  await expect(sheet(page)).toBeHidden();

  // Another option asks for another press.
  await page.getByRole('combobox', { name: /Deposit first/ }).click();
  await page.getByTestId('base-picker-item-FULL_PAYMENT').click();
  await expect(button(page, 'Pay £930.75')).toBeEnabled();
  await expect(sheet(page)).toBeHidden();
  await page.getByTestId('complete-payment-button').dblclick();
  await pay(page);
  await expect(page.getByText('Payment successful')).toBeVisible();
  await backToChat(page);
  await expect(strip(page, 'confirm-collection-button-in-header')).toBeVisible();
  expect((await app.sent()).charges).toMatchObject([{ type: 'FULL_PAYMENT', amount: 93_075 }]);
});

test('a deposit is taken while the connection breaks: the app asks how it stands, and for no more money', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  await openConversation(page, 'Moss');
  await openSheet(page);
  await loseAnswers(page, '**/payment-provider/*');
  await pay(page);
  await expect(page.getByText('The payment provider can’t be reached.')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByText('We can’t reach the server.')).toBeVisible();
  await page.unroute('**/payment-provider/*');
  await button(page, 'Try again').click();
  await expect(page.getByText('Deposit paid')).toBeVisible();
  const { charges, requests } = await app.sent();
  expect(charges).toMatchObject([{ type: 'DEPOSIT' }]);
  expect(requests.filter(({ operation }) => operation === 'CreatePetPaymentIntentV2')).toHaveLength(1);
});

test('a seller who declines at the last moment is paid nothing, and the buyer reads why', async ({
  app,
  page,
  other,
}) => {
  const breeder = other.page;
  await Promise.all([app.open({ as: 'buyer' }), other.app.open({ as: 'breeder' })]);
  await openConversation(page, 'Moss');
  await openConversation(breeder, 'Moss');
  await openSheet(page);
  await strip(breeder, 'decline-request-button').click();
  await button(breeder, 'Yes, decline request').click();
  await expect(card(breeder, 'sellerdeclined')).toBeVisible();
  await pay(page);
  await expect(page.getByText('This payment can no longer be made.')).toBeVisible();
  await button(page, 'Try again').click();
  // The page and the toast give the same reason.
  await expect(page.getByText('This is not possible with the current status of the payment.')).toHaveCount(2);
  await button(page, 'Go back to chat').click();
  await expect(strip(page, 'request-payment-button')).toBeVisible();
  expect((await app.sent()).charges).toEqual([]);
});

test('of two who reserve the same puppy, the slower one is told before they pay', async ({
  app,
  page,
  other,
}) => {
  await app.control({ flags: { FEAT_BUYER_APPLICATION_WIZARD_ENABLED: false } });
  const askForFirstPuppy = async (person: typeof other, name: string) => {
    await person.app.open({ as: name });
    await openLitter(person.page);
    await messageAbout(person.page, 0);
    await ask(person.page);
    const { chat } = await app.sent();
    const channelId = chat.conversations.findLast(({ members }) =>
      members.includes(`${name}@demo.example`),
    )?.id;
    await app.control({ chat: { channelId, negotiation: { status: 'Accepted' } } });
  };
  await askForFirstPuppy({ app, page }, 'buyer');
  await askForFirstPuppy(other, 'member');
  await openSheet(page);
  await pay(page);
  await expect(page.getByText('Payment successful').or(page.getByText('Deposit paid'))).toBeVisible();

  await strip(other.page, 'pay-now-link-in-header').click();
  await other.page.getByTestId('payment-terms-checkbox').click();
  await strip(other.page, 'make-payment-button').click();
  await expect(other.page.getByText('This pet is no longer available for purchase')).toHaveCount(2);
  await button(other.page, 'Go back to chat').click();
  expect((await app.sent()).charges).toHaveLength(1);
});

test('the free insurance is still offered after "Go back", and survives a lost connection', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  await openConversation(page, 'Poppy');
  const channelId = await channelOf(app, 'Poppy');
  await app.control({
    chat: { channelId, negotiation: { status: 'PaymentConfirmed', initiatedBy: 'Buyer' } },
  });
  await strip(page, 'confirm-collection-button-in-header').click();
  const confirm = page.getByTestId('negotiation-confirm-collection-modal-button');
  await confirm.click();
  await page.waitForTimeout(400);
  await answerLate(page, 4000, 'ChatNegotiationComplete');
  await confirm.click();
  await button(page, 'Go back').click();
  await expect(confirm).toBeHidden();
  await fillInOwner(page);
  await fillInPet(page, 0, 'Bramble');

  await loseAnswers(page, '**/api/graphql', 1);
  await button(page, 'Submit').click();
  await expect(page.getByText('We can’t reach the server.')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Pet name' })).toHaveValue('Bramble');
  // The first answer was lost, not the work.
  await button(page, 'Submit').click();
  await expect(page.getByText('You have already applied for this pet insurance.')).toBeVisible();
});

test('a seller without an account shows who they are, and is paid', async ({ app, page, other }) => {
  const seller = other.page;
  await Promise.all([app.open({ as: 'buyer' }), other.app.open({ as: 'newbreeder' })]);
  await openConversation(page, 'Daisy');
  await openConversation(seller, 'Daisy');
  await strip(seller, 'view-request-payment-button-in-header').click();
  // The conversation knows of the press before its own answer is here.
  await answerLate(seller, 1500, 'ChatNegotiationAwaitingKyc');
  await strip(seller, 'confirm-price-button').click();
  await button(seller, 'Accept and continue').click();
  for (const [id, digits] of [
    ['accountNumber', '31926819'],
    ['repeatAccountNumber', '31926818'],
    ['routingNumber', '608371'],
  ] as const)
    await seller.getByTestId(id).fill(digits);
  await expect(seller.getByText('Account numbers do not match')).toBeVisible();
  await seller.getByTestId('repeatAccountNumber').fill('31926819');

  const openProvider = async (press: () => Promise<void>, documents: string) => {
    const [provider] = await Promise.all([seller.waitForEvent('popup'), press()]);
    await provider.getByRole('button', { name: documents, exact: true }).click();
    await provider.getByRole('button', { name: 'Back to the app' }).click();
  };
  await openProvider(() => button(seller, 'Confirm bank details').click(), 'Send unreadable documents');
  await expect(card(seller, 'kycverificationfailed')).toBeVisible();
  await expect(page.getByText(/Waiting for .* to accept your request/).first()).toBeVisible();

  // The provider's page stays away from who has left meanwhile.
  const pages = seller.context().pages();
  const verify = strip(seller, 'complete-verification-button').first();
  await verify.click();
  await answerLate(seller, 5000, 'CreatePetPaymentSellerOnboarding');
  await button(seller, 'Accept and continue').click();
  await button(seller, 'Cancel').click();
  await seller.waitForTimeout(5500);
  expect(seller.context().pages()).toEqual(pages);

  await verify.click();
  await openProvider(() => button(seller, 'Accept and continue').click(), 'Send documents');
  await expect(card(seller, 'accepted')).toBeVisible();
  await expect(strip(page, 'pay-now-link-in-header')).toBeVisible();
  const { requests } = await app.sent();
  const onboarding = requests.filter(({ operation }) => operation === 'CreatePetPaymentSellerOnboarding');
  expect(onboarding.map(({ variables }) => variables)).toMatchObject([
    { bankAccountDetails: { accountNumber: '31926819', routingNumber: '608371' } },
    {},
    {},
  ]);
});

test('second thoughts: withdrawn, asked again, and then another puppy of the litter', async ({
  app,
  page,
}) => {
  // The first message about a litter would lead through an application.
  await app.control({ flags: { FEAT_BUYER_APPLICATION_WIZARD_ENABLED: false } });
  await app.open({ as: 'buyer' });
  await openLitter(page);
  const other = (await puppiesOf(page).nth(1).getAttribute('aria-label')) ?? '';
  await messageAbout(page, 0);
  await ask(page);
  await strip(page, 'withdraw-request-button').click();
  await strip(page, 'withdraw-request-modal-button').click();
  await expect(card(page, 'withdrawn')).toBeVisible();
  await ask(page);

  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await messageAbout(page, 1);
  await page.getByRole('button', { name: 'Send message only' }).click();
  await expect(strip(page, 'request-payment-button')).toBeVisible();
  await expect(page.getByText(other, { exact: true }).filter({ visible: true }).first()).toBeVisible();
});
