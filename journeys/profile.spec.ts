import type { Page } from '@playwright/test';
import { loseAnswersAfter } from './loseAnswers';
import { expect, test } from './person';

const removals = (page: Page) => page.getByRole('button', { name: /^clear: (Cover|Photos)/ });
const picture = (page: Page, name: string) => page.getByRole('img', { name });
const confirm = (page: Page) => page.getByTestId('confirm-button');
const about = (page: Page) => page.getByLabel('About me');
const newText = 'We breed one litter a year. '.repeat(5).trim();

const openProfile = async (page: Page) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'My Profile' }).click();
  await expect(removals(page).first()).toBeVisible();
};

const addPhoto = async (page: Page, name: string, content?: string) => {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Select Images' }).click();
  const buffer = content === undefined ? await page.screenshot({ type: 'jpeg' }) : Buffer.from(content);
  await (await chooser).setFiles({ name, mimeType: 'image/jpeg', buffer });
};

const dragOnto = async (page: Page, from: string, to: string) => {
  await picture(page, from).scrollIntoViewIfNeeded();
  const [source, target] = await Promise.all([
    picture(page, from).boundingBox(),
    picture(page, to).boundingBox(),
  ]);
  if (!source || !target) throw new Error('A photo is out of sight');
  await page.mouse.move(source.x + 40, source.y + 80);
  await page.mouse.down();
  await page.waitForTimeout(700); // the long press that takes a photo
  await page.mouse.move(target.x + 60, target.y + 60, { steps: 8 });
  await page.mouse.up();
};

test('a breeder exchanges photos, makes the last one the cover and writes a new text', async ({
  app,
  page,
}) => {
  await app.open({ as: 'breeder' });
  await openProfile(page);
  await removals(page).nth(3).click();
  await addPhoto(page, 'garden.jpg');
  await expect(removals(page)).toHaveCount(4);
  await addPhoto(page, 'kitchen.jpg');
  await expect(removals(page)).toHaveCount(5);
  await expect(page.getByRole('button', { name: 'Select Images' })).toBeHidden();

  await dragOnto(page, 'Photos 5', 'Cover');
  await expect(picture(page, 'Cover')).toHaveAttribute('src', /^blob:/);
  await about(page).fill(newText);
  await confirm(page).click();
  await expect(page.getByText('User profile has been updated!')).toBeVisible();

  await page.reload();
  await openProfile(page);
  await expect(removals(page)).toHaveCount(5);
  await expect(picture(page, 'Cover')).toHaveAttribute('src', /upload-/);
  await expect(picture(page, 'Photos 2')).not.toHaveAttribute('src', /upload-/);
  await expect(about(page)).toHaveValue(newText);
});

test('a file that is no picture is refused, and nothing has changed', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await openProfile(page);
  const count = await removals(page).count();
  for (const [name, content] of [
    ['letter.jpg', 'Dear breeder'],
    ['empty.jpg', ''],
  ] as const) {
    await addPhoto(page, name, content);
    await expect(page.getByText(`You have tried to upload a file (${name}).`)).toBeVisible();
  }
  await expect(removals(page)).toHaveCount(count);
  await page.getByTestId('navigation-back-button').last().click();
  await expect(page.getByText('Welcome back')).toBeVisible();
});

test('leaving a changed profile asks first: one can stay, save or leave', async ({ app, page }) => {
  const back = page.getByTestId('navigation-back-button').last();
  const dialog = page.getByRole('dialog', { name: 'Your Changes Will Be Lost!' });
  await app.open({ as: 'breeder' });
  await openProfile(page);
  await about(page).fill('Too short');
  await back.click();
  await dialog.getByRole('button', { name: 'Close' }).click();
  await expect(about(page)).toHaveValue('Too short');

  await back.click();
  await dialog.getByTestId('save-and-continue-button').click();
  await expect(page.getByText('Should be at least 100 characters')).toBeVisible();

  await about(page).fill(newText);
  await app.control({ next: { operation: 'UpdateUser', status: 500 } });
  await back.click();
  await dialog.getByTestId('save-and-continue-button').click();
  await expect(dialog).toBeHidden();
  await expect(about(page)).toHaveValue(newText);
  await back.click();
  await dialog.getByTestId('save-and-continue-button').click();
  await expect(about(page)).toBeHidden();

  await openProfile(page);
  await expect(about(page)).toHaveValue(newText);
  await about(page).fill(`${newText} And one more.`);
  await back.click();
  await dialog.getByTestId('leave-without-saving-button').click();
  await openProfile(page);
  await expect(about(page)).toHaveValue(newText);
});

test('one more breed leaves the others; without the stored list none can be added', async ({ app, page }) => {
  const chips = page.getByRole('button', { name: /, clear$/ });
  const open = page.getByRole('button', { name: 'Dogs, Select breeds' });
  await app.open({ as: 'breeder' });
  await openProfile(page);
  await app.control({ next: { operation: 'GetMyBreederDirectory', error: 'common.unexpectedError' } });
  await page.getByRole('tab', { name: 'Breeds' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(open.click({ timeout: 1000 })).rejects.toThrow();

  await page.getByRole('tab', { name: 'Basics' }).click();
  await page.getByRole('tab', { name: 'Breeds' }).click();
  // By itself it would go after ten seconds.
  await expect(page.getByRole('alert')).toBeHidden({ timeout: 4000 });
  await expect(chips.first()).toBeVisible();
  const count = await chips.count();
  await open.click();
  await page.getByRole('textbox', { name: 'Search' }).last().fill('BEAG ');
  await page.getByRole('button', { name: 'Beagle', exact: true }).click();
  await expect(page.getByText('User profile has been updated!')).toBeVisible();

  await page.reload();
  await openProfile(page);
  await page.getByRole('tab', { name: 'Breeds' }).click();
  await expect(chips).toHaveCount(count + 1);
});

test('a breed that was added stays when nothing is heard after it', async ({ app, page }) => {
  const added = page.getByRole('button', { name: 'Beagle, clear' });
  await app.open({ as: 'breeder' });
  await openProfile(page);
  await page.getByRole('tab', { name: 'Breeds' }).click();
  await page.getByRole('button', { name: 'Dogs, Select breeds' }).click();
  await page.getByRole('textbox', { name: 'Search' }).last().fill('Beagle');
  await loseAnswersAfter(page, 'SaveBreederDirectory');
  await page.getByRole('button', { name: 'Beagle', exact: true }).click();
  await expect(page.getByText('User profile has been updated!')).toBeVisible();
  await page.getByRole('tab', { name: 'Basics' }).click();
  await page.getByRole('tab', { name: 'Breeds' }).click();
  await expect(page.getByRole('alert').filter({ hasText: 'reach the server' })).toBeVisible();
  await expect(added).toBeVisible();
});

test('a look at another tab takes nothing away, neither what is typed nor what is being saved', async ({
  app,
  page,
}) => {
  await app.open({ as: 'breeder' });
  await openProfile(page);
  const count = await removals(page).count();
  await about(page).fill('Too short');
  await page.getByRole('tab', { name: 'Breeds' }).click();
  await page.getByTestId('navigation-back-button').last().click();
  await page.getByTestId('save-and-continue-button').click();
  await expect(page.getByText('Should be at least 100 characters')).toBeVisible();

  await about(page).fill(newText);
  await addPhoto(page, 'garden.jpg');
  await expect(removals(page)).toHaveCount(count + 1);
  await app.control({ next: { operation: 'ConfirmFileUpload', delay: 3000 } });
  await confirm(page).click();
  await page.getByRole('tab', { name: 'Breeds' }).click();
  await expect(page.getByText('User profile has been updated!')).toBeVisible();
  await page.getByRole('tab', { name: 'Basics' }).click();
  await expect(about(page)).toHaveValue(newText);

  await page.reload();
  await openProfile(page);
  await expect(removals(page)).toHaveCount(count + 1);
});

test('two devices of one breeder keep each other’s photos', async ({ app, page, other }) => {
  await app.open({ as: 'breeder' });
  await openProfile(page);
  const count = await removals(page).count();
  await other.app.open({ as: 'breeder' });
  await openProfile(other.page);
  await addPhoto(other.page, 'garden.jpg');
  await expect(removals(other.page)).toHaveCount(count + 1);
  await confirm(other.page).click();
  await expect(other.page.getByText('User profile has been updated!')).toBeVisible();

  await page.getByRole('textbox', { name: 'Profile name' }).fill('Meadow Lodge');
  await confirm(page).click();
  await expect(page.getByText('User profile has been updated!')).toBeVisible();
  await expect(removals(page)).toHaveCount(count + 1);

  const source = async (name: string) => (await picture(page, name).getAttribute('src')) ?? '';
  const second = await source('Photos 2');
  await dragOnto(page, 'Photos 2', 'Cover');
  await page.getByTestId('navigation-back-button').last().click();
  await page.getByTestId('save-and-continue-button').click();
  await openProfile(page);
  await expect(picture(page, 'Cover')).toHaveAttribute('src', second);
});
