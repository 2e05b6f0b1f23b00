import { expect, test } from './person';

test('a breeder adds a mother, corrects her and retires her', async ({ app, page }) => {
  const field = page.getByTestId('breed-field-pressable');
  const openParents = async () => {
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByRole('button', { name: 'My Profile' }).click();
    await page.getByRole('tab', { name: 'Dams & Sires' }).click();
  };
  await app.open({ as: 'breeder' });
  await openParents();
  await page.getByTestId('add-mother-button').click();
  await page.getByTestId('save-button').click();
  await expect(page.getByText('This field is required.')).toHaveCount(3);

  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add photo' }).click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'bramble.jpg', mimeType: 'image/jpeg', buffer });
  await field.click();
  await page.getByRole('radio', { name: 'Cats' }).click();
  await page.getByRole('textbox', { name: 'Search for breed' }).fill('RAGD');
  await page.getByRole('button', { name: 'Ragdoll', exact: true }).click();
  await expect(field).toHaveAccessibleName(/Ragdoll/);
  await page.getByLabel('Name *').fill('Bramble');
  await page.getByLabel('Height').fill('24,5');
  await page.getByTestId('save-button').click();

  const cats = page.getByTestId('pet-parents-cats-section');
  await expect(cats.getByText(/24.5 cm/)).toBeVisible();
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
