import { expect, test } from './person';

test.use({ permissions: ['notifications'] });

test('a toast stands over an open menu, and below what a conversation is about', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByText('Poppy', { exact: true }).click();
  await page.getByTestId('chat-menu-button-id').click();
  await page.getByTestId('chat-report-user-button').click();
  await page.getByRole('textbox', { name: 'Report details' }).fill('Asks for money by post');
  await page.getByRole('button', { name: 'Submit' }).click();

  // A trial click fails where something else would be pressed.
  const toast = page.getByRole('alert');
  await toast.click({ trial: true });
  await expect(page.getByRole('textbox', { name: 'Report details' })).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(toast).toBeVisible();
  await page.getByText('Poppy', { exact: true }).last().click({ trial: true });
});

test('a failure that no operation stands for goes as soon as its button is pressed again', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByText('Poppy', { exact: true }).click();
  await page.getByTestId('chat-menu-button-id').click();
  await page.getByTestId('chat-block-user-button').click();
  await page.route('**/moderation/ban*', (route) => route.abort(), { times: 1 });
  const block = page.getByRole('button', { name: 'Confirm blocking' });
  await block.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await block.click();
  await expect(page.getByRole('alert')).toBeHidden({ timeout: 3000 });
  await expect(block).toBeHidden();
});
