import type { Page } from '@playwright/test';
import { loseAnswersAfter, loseAnswerTo } from './loseAnswers';
import { expect, test } from './person';

const openParents = async (page: Page) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'My Profile' }).click();
  await page.getByRole('tab', { name: 'Dams & Sires' }).click();
};

const choosePhoto = async (page: Page, button: string) => {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: button }).click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'bramble.jpg', mimeType: 'image/jpeg', buffer });
};

test('a breeder adds a mother, corrects her and retires her', async ({ app, page }) => {
  const field = page.getByTestId('breed-field-pressable');
  await app.open({ as: 'breeder' });
  await openParents(page);
  await page.getByTestId('add-mother-button').click();
  await page.getByTestId('save-button').click();
  await expect(page.getByText('This field is required.')).toHaveCount(3);

  await choosePhoto(page, 'Add photo');
  await field.click();
  await page.getByRole('radio', { name: 'Cats' }).click();
  await page.getByRole('textbox', { name: 'Search for breed' }).fill('RAGDOLL ');
  await expect(page.getByRole('button', { name: 'Bengal', exact: true })).toBeHidden();
  await page.getByRole('button', { name: 'Ragdoll', exact: true }).click();
  await expect(field).toHaveAccessibleName(/Ragdoll/);
  await page.getByRole('textbox', { name: 'Name *' }).fill('Brambel');
  await page.getByLabel('Height').fill('24,5');

  // The server saves her, and its answer gets lost. What is corrected then is corrected there, too.
  await loseAnswerTo(page, 'CreatePetParent');
  await page.getByTestId('save-button').click();
  await expect(page.getByRole('alert')).toHaveText(/^We can’t reach the server/);
  await choosePhoto(page, 'Edit');
  await page.getByRole('textbox', { name: 'Name *' }).fill('Bramble');
  await page.getByTestId('save-button').click();
  await expect(page.getByRole('alert')).toHaveText('Parent saved');

  const cats = page.getByTestId('pet-parents-cats-section');
  await expect(cats.getByText('Brambel')).toHaveCount(0);
  await expect(cats.getByText(/24.5 cm/)).toHaveCount(1);
  await cats.getByText('Bramble').click();
  await page.getByTestId('pet-parent-item-edit-button').click();
  await page.getByLabel('Height').fill('');
  await page.getByTestId('save-button').click();
  await expect(page.getByText('Parent edited')).toBeVisible();
  await expect(cats.getByText(/24.5 cm/)).toBeHidden();

  await page.getByTestId('pet-parent-item-delete-button').click();
  await page.getByRole('button', { name: 'Delete anyway' }).click();
  await expect(page.getByText('Parent removed')).toBeVisible();
  await expect(cats.getByText('Bramble')).toBeHidden();
});

test('the list shows what was saved without an answer, and a slow goodbye to one leaves the question about another', async ({
  app,
  page,
}) => {
  await app.open({ as: 'breeder' });
  await openParents(page);
  await page.getByText('Clover').click();
  await page.getByTestId('pet-parent-item-edit-button').click();
  await page.getByRole('textbox', { name: 'Name *' }).fill('Fennel');
  await loseAnswerTo(page, 'UpdatePetParent');
  await page.getByTestId('save-button').click();
  await expect(page.getByRole('alert')).toHaveText(/^We can’t reach the server/);
  await page.getByRole('button', { name: 'Close' }).first().click();
  await expect(page.getByText('Fennel')).toBeVisible();

  const bin = page.getByTestId('pet-parent-item-delete-button');
  const question = page.getByRole('dialog');
  await app.control({ next: { operation: 'UpdatePetParentStatus', delay: 1500 } });
  await page.getByText('Biscuit').click();
  await bin.click();
  await question.getByRole('button', { name: 'Delete anyway' }).click();
  await question.getByRole('button', { name: 'Keep' }).click();
  await page.getByText('Ziggy').click();
  await bin.click();
  await expect(page.getByText('Parent removed')).toBeVisible();
  await expect(question.getByRole('heading', { name: /Ziggy/ })).toBeVisible();
});

test('the list is right when the connection goes after a mother was added or retired', async ({
  app,
  page,
}) => {
  // As on a busy machine. The list of breeds has all its rows there, too.
  await page.addInitScript(() => {
    window.requestIdleCallback = (run, { timeout } = {}) =>
      timeout ? window.setTimeout(run, timeout, { didTimeout: true, timeRemaining: () => 0 }) : 0;
  });
  await app.open({ as: 'breeder' });
  await openParents(page);
  await page.getByTestId('add-mother-button').click();
  await choosePhoto(page, 'Add photo');
  await page.getByTestId('breed-field-pressable').click();
  await page.getByRole('radio', { name: 'Cats' }).click();
  await page.getByRole('button', { name: 'Ragdoll', exact: true }).click();
  await page.getByRole('textbox', { name: 'Name *' }).fill('Bramble');
  await loseAnswersAfter(page, 'CreatePetParent');
  await page.getByTestId('save-button').click();
  await expect(page.getByText('Parent saved')).toBeVisible();
  const added = page.getByTestId('pet-parents-cats-section').getByText('Bramble');
  await expect(added).toBeVisible();

  await page.unrouteAll({ behavior: 'wait' });
  await loseAnswersAfter(page, 'UpdatePetParentStatus');
  await added.click();
  await page.getByTestId('pet-parent-item-delete-button').click();
  await page.getByRole('button', { name: 'Delete anyway' }).click();
  await expect(page.getByText('Parent removed')).toBeVisible();
  await expect(added).toBeHidden();
});
