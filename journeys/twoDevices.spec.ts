import type { Page } from '@playwright/test';
import { TwoFactorAuthType } from '@/shared-common/schema.generated';
import { loseAnswersFrom, loseAnswerTo } from './loseAnswers';
import { type App, expect, test } from './person';

const confirm = (page: Page, index = 0) => page.getByRole('button', { name: 'Confirm changes' }).nth(index);
const back = (page: Page) => page.getByTestId('navigation-back-button').last().click();
const about = (page: Page) => page.getByLabel('About me');
const showsNumber = (page: Page) => page.getByRole('checkbox', { name: 'Show phone number on my profile' });
const removals = (page: Page) => page.getByRole('button', { name: /^clear: (Cover|Photos)/ });
const email = 'breeder@demo.example';

const open = async (page: Page, place: 'My Profile' | 'My Account') => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: place }).click();
  await expect(place === 'My Profile' ? removals(page).first() : confirm(page, 1)).toBeVisible();
};
const saved = (page: Page) => expect(page.getByText(/ ha(s|ve) been updated/).last()).toBeVisible();
const sentLast = async (app: App, name: string) =>
  (await app.sent()).requests.findLast(({ operation }) => operation === name)?.variables;

test('two devices change one profile, and neither takes back what the other has saved', async ({
  app,
  page,
  other,
}) => {
  await app.control({ person: { email, user: { contactDetails: { showPhoneNumber: true } } } });
  await app.open({ as: 'breeder' });
  await open(page, 'My Profile');
  await other.app.open({ as: 'breeder' });
  await open(other.page, 'My Profile');
  await expect(showsNumber(page)).toBeChecked();

  const text = 'We breed one litter a year. '.repeat(5).trim();
  await showsNumber(other.page).click();
  await about(other.page).fill(text);
  await confirm(other.page).click();
  await saved(other.page);
  const user = { generalInformations: { firstName: 'Verity' } };
  await app.control({ person: { email, identity: 'Verified', user } });

  await page.getByRole('textbox', { name: 'Profile name' }).fill('Meadow Lodge');
  await confirm(page).click();
  await saved(page);
  await expect(about(page)).toHaveValue(text);
  await expect(showsNumber(page)).not.toBeChecked();
  expect(await sentLast(app, 'UpdateUser')).toMatchObject({
    input: { generalInformations: { firstName: 'Verity', profileName: 'Meadow Lodge' } },
  });
  await back(page);
  await expect(page.getByText('Welcome back')).toBeVisible();
});

test('a save that can’t read the record tells so and sends nothing', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await open(page, 'My Account');
  await page.getByRole('textbox', { name: 'First name' }).fill('Rosalind');
  await app.control({ next: { operation: 'GetMinimalUser', status: 500 } });
  await confirm(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  expect(await sentLast(app, 'UpdateUser')).toBeUndefined();
  await confirm(page).click();
  await saved(page);
});

test('a new address leaves the e-mail and the numbers as another device has set them', async ({
  app,
  page,
}) => {
  const second = { countryCode: '+34', number: '612345678', extension: '' };
  await app.open({ as: 'buyer', site: 'quarvit' });
  const change = (contactDetails: object) =>
    app.control({ person: { email: 'buyer@demo.example', user: { contactDetails } } });
  await change({ secondaryPhoneNumber: second });
  await open(page, 'My Account');
  await expect(page.getByLabel('Secondary Phone Number', { exact: true })).toHaveValue(second.number);
  await change({ secondaryPhoneNumber: null, email: 'rosalind@demo.example' });
  await page.getByRole('button', { name: /^Type your postcode/ }).click();
  await page.getByRole('textbox', { name: 'Type your postcode' }).last().fill('Sevilla');
  await page
    .getByRole('button', { name: /Sevilla/ })
    .first()
    .click();
  await confirm(page, 1).click();
  await expect(page.getByText('User contact details has been updated')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Your email address' })).toHaveValue(
    'rosalind@demo.example',
  );
  await expect(page.getByRole('button', { name: '+ Add secondary phone number' })).toBeVisible();
  expect(await app.mailFor('buyer@demo.example')).toBe('');
});

test('an untouched box doesn’t take back what another device has secured', async ({ app, page }) => {
  const box = page.getByRole('checkbox', { name: /Two-Factor/i });
  await app.open({ as: 'buyer' });
  await open(page, 'My Account');
  await expect(box).not.toBeChecked();
  const user = { twoFactorAuthentication: TwoFactorAuthType.Sms };
  await app.control({ person: { email: 'buyer@demo.example', user } });
  await confirm(page, 2).click();
  await expect(box).toBeChecked();
  expect(await sentLast(app, 'update2FASetting')).toBeUndefined();

  // Taken back after a lost answer, it is sent all the same.
  await loseAnswersFrom(page, 'update2FASetting', 2);
  await box.click();
  await confirm(page, 2).click();
  await expect(page.getByRole('alert').filter({ hasText: 'reach the server' })).toBeVisible();
  await box.click();
  await confirm(page, 2).click();
  await saved(page);
  expect(await sentLast(app, 'update2FASetting')).toEqual({ input: { setting: TwoFactorAuthType.Sms } });
});

test('each device adds a breed, and both are kept', async ({ app, page, other }) => {
  const chips = (on: Page) => on.getByRole('button', { name: /, clear$/ });
  const add = async (on: Page, breed: string) => {
    await on.getByRole('button', { name: 'Dogs, Select breeds' }).click();
    await on.getByRole('textbox', { name: 'Search' }).last().fill(breed);
    await on.getByRole('button', { name: breed, exact: true }).click();
  };
  await app.open({ as: 'breeder' });
  await other.app.open({ as: 'breeder' });
  for (const on of [page, other.page]) {
    await open(on, 'My Profile');
    await on.getByRole('tab', { name: 'Breeds' }).click();
    await expect(chips(on).first()).toBeVisible();
  }
  const count = await chips(page).count();
  await add(other.page, 'Beagle');
  await saved(other.page);
  await loseAnswersFrom(page, 'SaveBreederDirectory', 2);
  await add(page, 'Poodle');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(chips(page)).toHaveCount(count + 2);
  await page.getByRole('button', { name: 'Poodle, clear' }).click();
  await saved(page);
  await expect(chips(page)).toHaveCount(count + 1);
  await expect(page.getByRole('button', { name: 'Beagle, clear' })).toBeVisible();
});

const addPhoto = async (page: Page) => {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Select Images' }).click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'garden.jpg', mimeType: 'image/jpeg', buffer });
};

test('a photo that is taken off after a lost answer stays off', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await open(page, 'My Profile');
  const count = await removals(page).count();
  await addPhoto(page);
  await expect(removals(page)).toHaveCount(count + 1);
  await loseAnswersFrom(page, 'SetUserBreederMedia', 2);
  await confirm(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(confirm(page)).toBeEnabled();
  await removals(page).last().click();
  await confirm(page).click();
  await saved(page);
  await expect(removals(page)).toHaveCount(count);
  await page.reload();
  await open(page, 'My Profile');
  await expect(removals(page)).toHaveCount(count);
});

test('a profile waits for the photo that a slow phone still prepares', async ({ app, page }) => {
  await page.addInitScript(() => {
    const { toBlob } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.toBlob = function (...options) {
      setTimeout(() => toBlob.apply(this, options), 1500);
    };
  });
  await app.open({ as: 'breeder' });
  await open(page, 'My Profile');
  const count = await removals(page).count();
  await addPhoto(page);
  await expect(confirm(page)).toBeDisabled();
  await back(page);
  await page.getByTestId('save-and-continue-button').click();
  await confirm(page).click();
  await saved(page);
  await page.reload();
  await open(page, 'My Profile');
  await expect(removals(page)).toHaveCount(count + 1);
});

test('a licence number that is changed back after a lost answer is sent, and none is left unsaved unasked', async ({
  app,
  page,
}) => {
  const dialog = page.getByRole('dialog', { name: 'Your Changes Will Be Lost!' });
  await app.open({ as: 'breeder' });
  await open(page, 'My Account');
  const number = page.getByRole('textbox', { name: /licen[cs]e number/i }).first();
  const before = await number.inputValue();
  await number.fill('WRONG-1');
  await loseAnswersFrom(page, 'UpsertMyLicense', 2);
  await confirm(page, 1).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await number.fill(before);
  await confirm(page, 1).click();
  await saved(page);
  expect(await sentLast(app, 'UpsertMyLicense')).toMatchObject({ input: { number: before } });

  await number.fill('RIGHT-2');
  await loseAnswerTo(page, 'UpsertMyLicense');
  await back(page);
  await dialog.getByTestId('save-and-continue-button').click();
  await expect(page.getByText('Welcome back')).toBeVisible();
  expect(await sentLast(app, 'UpsertMyLicense')).toMatchObject({ input: { number: 'RIGHT-2' } });
});
