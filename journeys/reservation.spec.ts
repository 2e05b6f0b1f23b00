import { answerLate, loseAnswers } from './loseAnswers';
import { expect, test } from './person';
import {
  ask,
  button,
  card,
  channelOf,
  messageAbout,
  openConversation,
  openForBoth,
  openLitter,
  puppiesOf,
  strip,
} from './reservationSteps';

test('a price for one puppy doesn’t count for those that the buyer adds meanwhile', async ({
  app,
  page,
  other,
}) => {
  const breeder = other.page;
  await openForBoth({ app, page }, other, 'Poppy');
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
  await openForBoth({ app, page }, other, 'Poppy');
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

test('a seller without an account shows who they are, and is paid', async ({ app, page, other }) => {
  const seller = other.page;
  await openForBoth({ app, page }, other, 'Daisy', 'newbreeder');
  await strip(seller, 'view-request-payment-button-in-header').click();
  // The conversation knows of the press before its own answer is here.
  await answerLate(seller, 1500, 'ChatNegotiationAwaitingKyc');
  await strip(seller, 'confirm-price-button').click();
  const giveBankDetails = async (details: Record<string, string>) => {
    await button(seller, 'Accept and continue').click();
    for (const [id, digits] of Object.entries(details)) await seller.getByTestId(id).fill(digits);
  };
  const accountNumber = '31926819';
  await giveBankDetails({ accountNumber, repeatAccountNumber: '31926818', routingNumber: '000000' });
  await expect(seller.getByText('Account numbers do not match')).toBeVisible();
  await seller.getByTestId('repeatAccountNumber').fill(accountNumber);
  // A bank that can't pay out at once is refused, and another one may be given.
  await button(seller, 'Confirm bank details').click();
  await seller.getByTestId('bank-details-error-dismiss-button').click();
  const verify = strip(seller, 'complete-verification-button').first();
  await verify.click();
  await giveBankDetails({ accountNumber, repeatAccountNumber: accountNumber, routingNumber: '608371' });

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
    { bankAccountDetails: { accountNumber, routingNumber: '000000' } },
    { bankAccountDetails: { accountNumber, routingNumber: '608371' } },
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
  // The reservation is withdrawn, and the app never hears of it.
  const giveUp = page.getByRole('button', { name: 'Send message only' });
  await expect(giveUp).toBeVisible();
  await loseAnswers(page, '**/api/graphql', 1);
  await giveUp.click();
  await expect(page.getByText('We can’t reach the server.')).toBeVisible();
  await giveUp.click();
  await expect(strip(page, 'request-payment-button')).toBeVisible();
  await expect(page.getByText(other, { exact: true }).filter({ visible: true }).first()).toBeVisible();
});

test('a puppy that somebody else has reserved says so wherever it is seen, and can be dropped', async ({
  app,
  page,
  other,
}) => {
  await app.control({ flags: { FEAT_BUYER_APPLICATION_WIZARD_ENABLED: false } });
  await app.open({ as: 'buyer' });
  await openLitter(page);
  const lost = (await puppiesOf(page).first().getAttribute('aria-label')) ?? '';
  const next = (await puppiesOf(page).nth(1).getAttribute('aria-label')) ?? '';
  await messageAbout(page, 0);
  const details = button(page, 'Details');
  await details.click();
  await expect(page.getByRole('switch', { name: lost })).toBeChecked();
  await page.getByTestId('litter-overview-close').click();

  await other.app.open({ as: 'member' });
  await openLitter(other.page);
  await messageAbout(other.page, 0);
  await ask(other.page);
  const { chat } = await app.sent();
  const channelId = chat.conversations.findLast(({ members }) => members.includes('member@demo.example'))?.id;
  await app.control({ chat: { channelId, negotiation: { status: 'DepositPaymentConfirmed' } } });

  await details.click();
  await expect(page.getByText('Reserved').filter({ visible: true }).last()).toBeVisible();
  await page.getByRole('switch', { name: lost }).click();
  await page.getByRole('switch', { name: next }).click();
  await expect(page.getByTestId('litter-overview-summary-name')).toHaveText(next);
  await button(page, 'Confirm').click();
  await expect(page.getByText('continue the conversation about a')).toBeVisible();

  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect(page.getByText('Reserved').filter({ visible: true }).last()).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByText('Reserved').filter({ visible: true }).last()).toBeVisible();
});
