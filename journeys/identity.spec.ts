import type { Page } from '@playwright/test';
import { loseAnswerTo } from './loseAnswers';
import { type App, expect, test } from './person';

const openSettings = async (page: Page) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page
    .getByRole('link', { name: 'My Account' })
    .or(page.getByRole('button', { name: 'My Account' }))
    .click();
};

const beginCheck = async (page: Page) => {
  await page.getByRole('button', { name: 'I want to verify my ID' }).click();
  await page.getByTestId('id-verification-education-modal-confirm-button').click();
};

const operations = async (app: App) => (await app.sent()).requests.map(({ operation }) => operation);

test('a newcomer has the own identity checked, and hears of it when it is done', async ({ app, page }) => {
  await app.open({ as: 'newcomer' });
  await openSettings(page);
  await beginCheck(page);
  const check = page.getByRole('dialog', { name: 'Stand-in for the identity check' });
  await check.getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
  expect(await operations(app)).not.toContain('updateVerificationStateByUser');

  await page.getByRole('link', { name: 'Learn more' }).click();
  await page.getByRole('button', { name: 'Verify my ID' }).last().click();
  await check.getByRole('button', { name: 'Hand in photos' }).click();
  await expect(page.getByRole('heading', { name: 'Please be patient' })).toBeVisible();
  await page.getByRole('button', { name: 'Continue to My Account' }).click();
  await expect(page.getByTestId('my-account-idv-pending-banner')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Waiting for approval' })).toBeDisabled();
  await page.getByRole('button', { name: 'Back' }).click();

  await app.control({ person: { email: 'newcomer@demo.example', identity: 'Verified' } });
  await openSettings(page);
  await expect(page.getByTestId('my-account-idv-verified-banner')).toBeVisible();
  await expect(page.getByRole('button', { name: 'I want to verify my ID' })).toBeHidden();
});

test('a check that the marketplace refuses never opens the camera, and can be tried again', async ({
  app,
  page,
}) => {
  await app.open({ as: 'newcomer' });
  await openSettings(page);
  await page.getByRole('link', { name: 'Learn more' }).click();
  const verify = page.getByRole('button', { name: 'Verify my ID' }).last();
  const check = page.getByRole('dialog', { name: 'Stand-in for the identity check' });
  await app.control({ next: { operation: 'startVerificationByUser', error: 'common.unexpectedError' } });
  await verify.click();
  await expect(page.getByRole('alert').filter({ hasText: 'Unknown error' })).toBeVisible();
  await expect(check).toBeHidden();

  await app.control({
    next: { operation: 'updateVerificationStateByUser', error: 'common.unexpectedError' },
  });
  await verify.click();
  await check.getByRole('button', { name: 'Hand in photos' }).click();
  await expect(page.getByRole('heading', { name: 'Please be patient' })).toBeVisible();
  await expect(page.getByRole('alert').filter({ hasText: 'Unknown error' })).toBeVisible();
  await page.getByRole('button', { name: 'Continue to My Account' }).click();
  await expect(page.getByRole('button', { name: 'Waiting for approval' })).toBeDisabled();
});

test('photos that were handed in when the app ended aren’t asked for again', async ({ app, page }) => {
  await app.open({ as: 'newcomer' });
  await openSettings(page);
  await beginCheck(page);
  await app.control({ next: { operation: 'updateVerificationStateByUser', delay: 2000, silence: true } });
  await page.getByRole('button', { name: 'Hand in photos' }).click();
  await expect(page.getByRole('heading', { name: 'Please be patient' })).toBeVisible();
  await page.reload();
  await openSettings(page);
  await expect(page.getByRole('button', { name: 'Waiting for approval' })).toBeDisabled();
});

test('photos whose report got no answer aren’t asked for again', async ({ app, page }) => {
  await app.open({ as: 'newcomer' });
  await openSettings(page);
  await beginCheck(page);
  await loseAnswerTo(page, 'updateVerificationStateByUser');
  await page.getByRole('button', { name: 'Hand in photos' }).click();
  await page.getByRole('button', { name: 'Continue to My Account' }).click();
  await expect(page.getByRole('button', { name: 'Waiting for approval' })).toBeDisabled();
});

test('photos are reported late no more once another check has begun', async ({ app, page }) => {
  await app.open({ as: 'newcomer' });
  await openSettings(page);
  await beginCheck(page);
  await app.control({
    next: { operation: 'updateVerificationStateByUser', error: 'common.unexpectedError' },
  });
  await page.getByRole('button', { name: 'Hand in photos' }).click();
  await expect(page.getByRole('alert').filter({ hasText: 'Unknown error' })).toBeVisible();
  await app.control({ latency: 2500 });
  await page.getByRole('button', { name: 'Continue to My Account' }).click();
  await beginCheck(page);
  await expect(page.getByRole('button', { name: 'Hand in photos' })).toBeVisible();
  await page.getByRole('button', { name: 'Leave' }).click();
  expect((await operations(app)).filter((name) => name === 'updateVerificationStateByUser')).toHaveLength(1);
});

test('names that a check has set meanwhile are shown, and never overwritten by the older ones', async ({
  app,
  page,
}) => {
  const email = 'company@demo.example';
  await app.open({ as: 'company' });
  await openSettings(page);
  const company = page.getByRole('textbox', { name: 'Company name' });
  await company.fill('Willow Pets');
  const firstName = page.getByRole('textbox', { name: 'First name' });
  await firstName.fill('Vera');
  await app.control({
    person: { email, identity: 'Verified', user: { generalInformations: { firstName: 'Verity' } } },
  });
  await page.getByRole('button', { name: 'Confirm changes' }).first().click();
  await expect(page.getByText('User details have been updated')).toBeVisible();
  await expect(firstName).toHaveValue('Verity');
  await expect(firstName).not.toBeEditable();
  await expect(company).toHaveValue('Willow Pets');
  const { requests } = await app.sent();
  expect(requests.findLast(({ operation }) => operation === 'UpdateUser')?.variables).toMatchObject({
    input: { generalInformations: { firstName: 'Verity', companyName: 'Willow Pets' } },
  });
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Welcome back')).toBeVisible();
});

test('the check opens once, and not for somebody who has left', async ({ app, page }) => {
  await app.open({ as: 'newcomer' });
  await openSettings(page);
  await page.getByRole('link', { name: 'Learn more' }).click();
  const check = page.getByRole('dialog', { name: 'Stand-in for the identity check' });
  const slowly = () =>
    app.control({ next: { operation: 'CreateOptionalUserVerificationProcess', delay: 1500 } });

  await slowly();
  await page.getByRole('button', { name: 'Verify my ID' }).last().click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.waitForTimeout(2500);
  await expect(check).toHaveCount(0);

  await slowly();
  await beginCheck(page);
  await page.getByRole('link', { name: 'Learn more' }).click();
  await page.getByRole('button', { name: 'Verify my ID' }).last().click();
  await expect(check).toBeVisible();
  await page.waitForTimeout(2500);
  await expect(check).toHaveCount(1);
  const starts = (await app.sent()).toServices.filter(({ service }) => service === 'identityCheck');
  expect(starts).toHaveLength(1);
});
