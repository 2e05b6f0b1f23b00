import type { Locator, Page } from '@playwright/test';
import { type App, expect, test } from './person';

const puppies = /puppies|pups/i;
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
const goBack = (page: Page) => page.getByRole('button', { name: 'Back' }).click();

const openCard = async (page: Page, name = puppies) => {
  const card = page.getByRole('link', { name }).filter({ visible: true }).first();
  const title = (await card.getAttribute('aria-label')) ?? '';
  await card.click();
  await expect(heading(page, 'Description')).toBeVisible();
  return title;
};

/** A press that the page's own scrolling would cancel waits until that is over. */
const press = async (target: Locator) => {
  await target.scrollIntoViewIfNeeded();
  await target.evaluate(
    () => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))),
  );
  await target.click();
};

const countOf = async (app: App, operation: string) =>
  (await app.sent()).requests.filter((request) => request.operation === operation).length;

test('a card opens its page at once, while the rest is still on its way', async ({ app, page }) => {
  await app.open();
  const card = page.getByRole('link', { name: puppies }).first();
  const title = (await card.getAttribute('aria-label')) ?? '';
  await app.control({ next: { operation: 'GetListingDetailsBySlug', delay: 6000 } });
  await card.click();
  await expect(heading(page, title)).toBeVisible();
  await expect(heading(page, 'Description')).toBeHidden();
  await expect(heading(page, 'Description')).toBeVisible();
});

test('the card’s picture stays until the larger one is there', async ({ app, page }) => {
  let arrive = () => {};
  const slowConnection = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route(/width=749/, async (route) => {
    await slowConnection;
    await route.continue();
  });
  await app.open();
  await openCard(page);
  const pictures = page.getByRole('button', { name: 'View all photos' }).first().locator('img');
  await expect(pictures.first()).toHaveAttribute('src', /width=640/);
  arrive();
  await expect(pictures.first()).toHaveAttribute('src', /width=749/);
});

test('a card and its page agree on the price, whichever was told of it first', async ({ app, page }) => {
  await app.open();
  const title = (await page.getByRole('link', { name: puppies }).first().getAttribute('aria-label')) ?? '';
  const query =
    '{ getListings(input: { pagination: { page: 1, size: 1000 } }) { items { id generalInformation { title } } } }';
  const { data } = await (await page.request.post('/api/graphql', { data: { query } })).json();
  const { id } = data.getListings.items.find(
    (item: { generalInformation: { title: string } }) => item.generalInformation.title === title,
  );
  const changePrice = (amount: number) =>
    app.control({ advert: { id, listing: { generalInformation: { price: { amount } } } } });
  const price = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

  await openCard(page);
  await goBack(page);
  await changePrice(66);
  // What was loaded before is shown without asking.
  await openCard(page);
  expect(await countOf(app, 'GetListingDetailsBySlug')).toBe(1);
  await goBack(page);

  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(price('£66')).toBeVisible();
  await openCard(page);
  await expect(price('£66')).toBeVisible();
  await goBack(page);
  await expect(price('£66')).toBeVisible();

  await changePrice(77);
  await openCard(page);
  await page.getByRole('button', { name: 'Refresh' }).filter({ visible: true }).click();
  await expect(price('£77')).toBeVisible();
  await goBack(page);
  await expect(price('£77')).toBeVisible();
});

test('a view is counted once, and told by name only of people who are signed in', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await openCard(page);
  await expect.poll(() => countOf(app, 'BumpListingViewCounter')).toBe(1);
  await expect.poll(async () => (await app.sent()).events).toMatchObject([{ event: 'LISTING_VIEWED' }]);
});

test('a pet of a litter can be looked at closely', async ({ app, page }) => {
  await app.open();
  const title = await openCard(page);
  const litter = page.getByRole('link', { name: /^\w+$/ });
  const name = (await litter.first().getAttribute('aria-label')) ?? '';
  await press(litter.first());
  await expect(heading(page, name)).toBeVisible();
  await expect(page.getByText('Ready to leave', { exact: true })).toBeVisible();
  await expect(page.getByTestId('start-coversation-message-button-litter-details')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(heading(page, title)).toBeVisible();
});

test('pets of one litter lead to each other, and back the same way', async ({ app, page }) => {
  await app.control({ flags: { FEAT_PET_LISTING_SEARCH_ENABLED_RN: true } });
  await app.open();
  await openCard(page);
  const others = page.getByRole('link', { name: /^\w+$/ });
  const brother = (await others.first().getAttribute('aria-label')) ?? '';
  await press(others.first());
  // The page of the brother has him no longer among the others.
  await expect(page.getByRole('link', { name: brother, exact: true }).filter({ visible: true })).toHaveCount(
    0,
  );
  await expect.poll(() => countOf(app, 'BumpPetListingViewCounter')).toBe(2);
  const asked = await countOf(app, 'GetPetListingDetailsBySlug');

  await goBack(page);
  await expect(page.getByRole('link', { name: brother, exact: true }).filter({ visible: true })).toHaveCount(
    1,
  );
  await expect.poll(() => countOf(app, 'GetPetListingDetailsBySlug')).toBe(asked + 1);
  expect(await countOf(app, 'BumpPetListingViewCounter')).toBe(2);
});

test('a pet that lies further down opens anew on top, and the way back stays as it was', async ({
  app,
  page,
}) => {
  await app.control({ flags: { FEAT_PET_LISTING_SEARCH_ENABLED_RN: true } });
  await app.open();
  await openCard(page);
  // What was switched on in the last start is known before the first search of the next.
  await page.goto('/');
  const searches = await countOf(app, 'GetListingsFeeds');
  await page.reload();
  await openCard(page);
  expect(await countOf(app, 'GetListingsFeeds')).toBe(searches);

  const others = page.getByRole('link', { name: /^\w+$/ }).filter({ visible: true });
  const names = () =>
    others.evaluateAll((links) => links.map((link) => link.getAttribute('aria-label') ?? ''));
  const ofFirst = await names();
  await press(others.first());
  const findFirst = async () => (await names()).find((name) => !ofFirst.includes(name)) ?? '';
  await expect.poll(findFirst).not.toBe('');
  const ofBrother = await names();
  await press(page.getByRole('link', { name: await findFirst(), exact: true }).filter({ visible: true }));
  await expect.poll(names).toEqual(ofFirst);
  await goBack(page);
  await expect.poll(names).toEqual(ofBrother);
  await goBack(page);
  await expect.poll(names).toEqual(ofFirst);
});

test('a similar advert opens on top of the first', async ({ app, page }) => {
  await app.open();
  const first = await openCard(page);
  await expect(heading(page, 'Similar adverts')).toBeVisible();
  await press(page.getByRole('link', { name: puppies }).filter({ visible: true }).first());
  await expect(heading(page, first).filter({ visible: true })).toHaveCount(0);
  await goBack(page);
  await expect(heading(page, first)).toBeVisible();
});

test('anybody can report an advert, and a failure keeps what was typed', async ({ app, page }) => {
  await app.open();
  await openCard(page);
  await press(page.getByTestId('listing-report-button'));
  const submit = page.getByRole('button', { name: 'Submit report' });
  await expect(submit).toBeDisabled();
  await page.getByRole('textbox', { name: 'First name' }).fill('Ann');
  await page.getByRole('textbox', { name: 'Email address' }).fill('ann@demo.example');
  await page.getByRole('combobox', { name: 'Reason for reporting' }).click();
  await page.getByText('Spam / Fake Advert').click();
  const details = page.getByRole('textbox', { name: 'Report details' });
  // A press waits until the reasons have closed; until then they keep the focus, and the text would be lost.
  await details.click();
  await details.fill('The same picture stands in three adverts.');

  await app.control({ next: { operation: 'ReportListing', status: 500 } });
  await submit.click();
  await expect(page.getByText('Unknown error')).toBeVisible();
  await expect(details).toHaveValue(/three adverts/);
  await submit.click();
  await expect(page.getByText('Advert reported')).toBeVisible();
  await expect(submit).toBeHidden();
  expect((await app.sent()).reports).toMatchObject([{ firstName: 'Ann', reason: 'SpamFakeAlert' }]);
});

test('who is signed in is not asked for a name', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await openCard(page);
  await press(page.getByTestId('listing-report-button'));
  await expect(page.getByRole('textbox', { name: 'Report details' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'First name' })).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Email address' })).toBeHidden();
});

test('a listing that could not be loaded is not called missing, and can be tried again', async ({
  app,
  page,
}) => {
  await app.open();
  await app.control({ next: { operation: 'GetListingDetailsBySlug', status: 500 } });
  await page.getByRole('link', { name: puppies }).first().click();
  await expect(page.getByText('Unknown error, please try again')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(heading(page, 'Description')).toBeVisible();
});

test('the seller of a favourite opens in the search tab, with the results below', async ({ app, page }) => {
  await app.control({ person: { email: 'buyer@demo.example', favourites: 2 } });
  await app.open({ as: 'buyer' });
  await page.getByRole('tab', { name: 'Saved' }).click();
  await page.getByRole('link').filter({ visible: true }).first().click();
  await press(page.getByRole('button', { name: /View all adverts/ }));
  await expect(page.getByRole('tab', { name: 'Search' })).toHaveAttribute('aria-selected', 'true');
  await goBack(page);
  await expect(page.getByRole('link', { name: puppies }).filter({ visible: true }).first()).toBeVisible();
});
