import type { Page } from '@playwright/test';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { followLink } from './followLink';
import { answerLate, loseAnswersFrom, loseAnswerTo } from './loseAnswers';
import { expect, test } from './person';
import { goToSignIn, signIn } from './signInSteps';

// After a sign-in the app asks for it.
test.use({ permissions: ['notifications'] });

const openSettings = async (page: Page) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'My Account' }).click();
  await expect(page.getByRole('button', { name: 'Contact details' })).toBeVisible();
};
const back = (page: Page) => page.getByTestId('navigation-back-button').last();
const postcode = (page: Page) => page.getByRole('button', { name: /^Type your postcode/ });
const confirm = (page: Page, index: number) =>
  page.getByRole('button', { name: 'Confirm changes' }).nth(index);

const choosePlace = async (page: Page, text: string, place: string) => {
  await postcode(page).click();
  await page.getByRole('textbox', { name: 'Type your postcode' }).last().fill(text);
  await page.getByRole('button', { name: place }).click();
  await expect(postcode(page)).toHaveAccessibleName(new RegExp(place.split(' ')[0] ?? ''));
};

const chooseAccountType = async (page: Page, name: RegExp) => {
  await page.getByRole('button', { name: 'Change: Account type' }).click();
  await page.getByRole('radio', { name }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
};

const askForCode = async (page: Page) => {
  await page.getByRole('button', { name: 'Change: Phone number not verified' }).click();
  const dialog = page.getByRole('dialog').last();
  await dialog.getByLabel('Phone number').fill('07700 900123');
  await dialog.getByRole('button', { name: 'Send me a code' }).click();
  await expect(dialog.getByRole('heading', { name: 'Verification code' })).toBeVisible();
  return dialog;
};

test('a chosen address outlives the way to another screen, and a refused one says why beside its field', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  await openSettings(page);
  await choosePlace(page, 'Truro', 'TR1 2HY Truro');
  await postcode(page).click();
  await back(page).click();
  await expect(postcode(page)).toHaveAccessibleName(/TR1/);

  await app.control({ next: { operation: 'UpdateUser', error: 'location.incorrectLocation' } });
  await confirm(page, 1).click();
  await expect(page.getByText('Only UK postcodes are accepted')).toBeVisible();
  await choosePlace(page, 'Frome', 'BA11');
  await expect(page.getByText('Only UK postcodes are accepted')).toBeHidden();
  await confirm(page, 1).click();
  await expect(page.getByText('User contact details has been updated')).toBeVisible();

  await page.reload();
  await openSettings(page);
  await expect(postcode(page)).toHaveAccessibleName(/BA11/);
  await back(page).click();
  await expect(page.getByText('Welcome back')).toBeVisible();
});

test('an address whose answer got lost is saved, and never sent twice', async ({ app, page }) => {
  const saved = page.getByText('User contact details has been updated');
  await app.open({ as: 'buyer' });
  await openSettings(page);
  await choosePlace(page, 'Truro', 'TR1 2HY Truro');
  await loseAnswerTo(page, 'UpdateUser');
  await confirm(page, 1).click();
  await expect(saved).toBeVisible();

  await choosePlace(page, 'Frome', 'BA11');
  await loseAnswersFrom(page, 'UpdateUser', 2);
  await confirm(page, 1).click();
  await expect(page.getByText('reach the server')).toBeVisible();
  await confirm(page, 1).click();
  await expect(saved).toBeVisible();
  const { requests } = await app.sent();
  expect(requests.filter(({ operation }) => operation === 'UpdateUser')).toHaveLength(2);
  await back(page).click();
  await expect(page.getByText('Welcome back')).toBeVisible();
});

test('with changes in two sections, leaving asks for one after the other', async ({ app, page }) => {
  const dialog = page.getByRole('dialog', { name: 'Your Changes Will Be Lost!' });
  await app.open({ as: 'buyer' });
  await openSettings(page);
  await page.getByRole('textbox', { name: 'First name' }).fill('Rosalind');
  await page.getByRole('textbox', { name: 'Your email address' }).fill('rosalind@demo.example');
  await back(page).click();
  await expect(dialog).toHaveCount(1);
  await dialog.getByTestId('save-and-continue-button').click();
  await expect(page.getByText('User details have been updated')).toBeVisible();
  await expect(dialog).toHaveCount(1);
  await dialog.getByTestId('leave-without-saving-button').click();
  await expect(page.getByText('Rosalind')).toBeVisible();

  await openSettings(page);
  await expect(page.getByRole('textbox', { name: 'Your email address' })).toHaveValue('buyer@demo.example');
});

test('a new e-mail address stays in its field until it is confirmed, and is asked about once', async ({
  app,
  page,
}) => {
  const address = 'rosalind@demo.example';
  const email = page.getByRole('textbox', { name: 'Your email address' });
  await app.open({ as: 'buyer' });
  await openSettings(page);
  await email.fill(address);
  await confirm(page, 1).click();
  await expect(page.getByText('Check the link we just sent you')).toBeVisible();
  await page.getByRole('textbox', { name: 'First name' }).fill('Rosalind');
  await confirm(page, 0).click();
  await expect(page.getByText('User details have been updated')).toBeVisible();
  await confirm(page, 1).click();
  await expect(page.getByText('User contact details has been updated')).toBeVisible();
  await expect(email).toHaveValue(address);
  const { messages } = await app.sent();
  expect(messages.filter(({ to }) => to === address)).toHaveLength(1);
});

test('a section that folds one of its fields away after a save has no changes to ask about', async ({
  app,
  page,
}) => {
  await app.open({ site: 'dravenmoor', as: 'buyer' });
  const user = { contactDetails: { phoneCallsOnly: true } };
  await app.control({ person: { email: 'buyer@demo.example', user } });
  await openSettings(page);
  const callsOnly = page.getByRole('checkbox', { name: "Don't contact via e-mail" });
  await callsOnly.click();
  await confirm(page, 1).click();
  await expect(callsOnly).toBeHidden();
  await back(page).click();
  await expect(page.getByText('Welcome back')).toBeVisible();
});

test('a late answer takes nothing back that was saved since, and going back sends nothing twice', async ({
  app,
  page,
}) => {
  await app.open({ site: 'dravenmoor', as: 'buyer' });
  await openSettings(page);
  const sundays = page.getByRole('checkbox', { name: 'Not available on Sundays' });
  await page.getByRole('textbox', { name: 'First name' }).fill('Rosalind');
  await answerLate(page, 2000, 'UpdateUser');
  await confirm(page, 0).click();
  await sundays.click();
  await confirm(page, 1).click();
  await expect(page.getByText('User contact details has been updated')).toBeVisible();
  await expect(sundays).toBeChecked();

  await page.getByRole('textbox', { name: 'First name' }).fill('Rosa');
  await answerLate(page, 1500, 'UpdateUser');
  await confirm(page, 0).click();
  await back(page).click();
  await page.getByTestId('save-and-continue-button').click();
  await expect(page.getByText('Rosa', { exact: false }).last()).toBeVisible();
  await expect(page.getByText('Welcome back')).toBeVisible();
  const { requests } = await app.sent();
  expect(requests.filter(({ operation }) => operation === 'UpdateUser')).toHaveLength(3);
  await openSettings(page);
  await expect(sundays).toBeChecked();
});

test('what was typed for one type of account is no change of the next one', async ({ app, page }) => {
  await app.open({ as: 'rescue' });
  await openSettings(page);
  await page.getByRole('textbox', { name: 'Charity name' }).fill('Second Chance Hounds');
  await chooseAccountType(page, /^Individual/);
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm changes' }).click();
  await expect(page.getByText('User account type has been changed')).toBeVisible();
  await back(page).click();
  await expect(page.getByText('Welcome back')).toBeVisible();
});

for (const [fate, meet] of [
  ['gets lost', (page: Page) => loseAnswerTo(page, 'VerifyOtpCode', 1500)],
  ['comes late', (page: Page) => answerLate(page, 1500, 'VerifyOtpCode')],
] as const) {
  test(`a code whose answer ${fate} has proved the number, also for whoever has closed its window`, async ({
    app,
    page,
  }) => {
    await app.open({ as: 'newcomer' });
    await openSettings(page);
    const dialog = await askForCode(page);
    const code = await app.mailFor('+44 7700900123');
    await dialog.getByRole('textbox').last().fill(code);
    await meet(page);
    await dialog.getByRole('button', { name: 'Verify my number' }).click();
    await dialog.getByRole('button', { name: 'close' }).click();
    await expect(dialog).toBeHidden();
    await expect(page.getByText('Phone number verified')).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();
  });
}

test('a dialog that another screen has hidden comes back with what was typed, and saves it', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  await openSettings(page);
  await chooseAccountType(page, /^Rescue/);
  const charity = page.getByRole('dialog').getByRole('textbox', { name: 'Charity name' });
  await charity.fill('Second Chance Hounds');
  await followLink(page, '/chat/');
  await expect(charity).toBeHidden();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(charity).toHaveValue('Second Chance Hounds');
  await page.getByRole('dialog').getByRole('textbox', { name: 'Charity ID' }).fill('1098765');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm changes' }).click();
  await expect(page.getByText('User account type has been changed')).toBeVisible();
  await expect(charity).toBeHidden();
});

test('a new picture shows everywhere at once, and to others', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await openSettings(page);
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Select Images' }).click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer });
  await expect(page.getByText('User image has been changed')).toBeVisible();
  await back(page).click();
  await expect(page.locator('img[src^="blob:"]').first()).toBeVisible();
  await page.reload();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'My Profile' }).click();
  await page.getByTestId('view-profile-button').click();
  await expect(page.locator('img[src*="upload-"]').last()).toBeVisible();
});

test('a number that is proved secures the next sign-in; a closed account lets nobody in', async ({
  app,
  page,
}) => {
  await app.open({ as: 'newcomer' });
  await openSettings(page);
  const dialog = await askForCode(page);
  const code = dialog.getByRole('textbox').last();
  await code.fill('123');
  await dialog.getByRole('button', { name: 'Re-send code' }).click();
  await expect(page.getByText('Code has been sent', { exact: true })).toBeVisible();
  await expect(code).toHaveValue('');
  await code.fill(await app.mailFor('+44 7700900123'));
  await dialog.getByRole('button', { name: 'Verify my number' }).click();
  await dialog.getByText('Secure my account').click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('Phone number verified')).toBeVisible();

  await back(page).click();
  await page.getByTestId('logout-button').click();
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await goToSignIn(page, 'Profile');
  await signIn(page, 'newcomer@demo.example');
  const step = page.getByRole('dialog', { name: 'Two-Factor authentication' });
  await step.getByLabel('Enter verification code').fill(await app.mailFor('+44 7700900123'));
  await step.getByRole('button', { name: 'Complete authentication' }).click();

  await openSettings(page);
  await page.getByRole('button', { name: 'Close account' }).click();
  const close = page.getByRole('button', { name: 'Close my account' });
  await expect(close).toBeInViewport();
  await close.click();
  await expect(dialog.getByRole('button', { name: 'Cancel' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await close.click();
  await dialog.getByRole('button', { name: 'Close my account' }).click();
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await goToSignIn(page, 'Profile');
  await signIn(page, 'newcomer@demo.example');
  await expect(page.getByText('Your account has been closed.')).toBeVisible();
});

test('Return takes the place that was typed, and an unknown one is told in words', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await openSettings(page);
  await postcode(page).click();
  const field = page.getByRole('textbox', { name: 'Type your postcode' }).last();
  await field.fill('Nowhere');
  await field.press('Enter');
  await expect(page.getByText('Please choose a valid location from the list')).toBeVisible();
  await expect(page.getByText(/couldn’t find what you are looking for/)).toBeVisible();
  await field.fill('tr1 2hy');
  await field.press('Enter');
  await expect(postcode(page)).toHaveAccessibleName(/TR1/);
});

test('a number that is being typed stays when another section is saved', async ({ app, page }) => {
  const user = { marketerId: 'marketer', generalInformations: { userType: { type: UserTypeEnum.Breeder } } };
  await app.open({ as: 'buyer' });
  const email = 'buyer@demo.example';
  await app.control({ person: { email, user } });
  await openSettings(page);
  const number = page.getByRole('textbox', { name: 'Phone number' });
  await number.fill('07700 900777');
  // Another device has exchanged the stored one meanwhile.
  await app.control({
    person: { email, user: { contactDetails: { phoneNumber: { number: '7700900555' } } } },
  });
  await page.getByRole('textbox', { name: 'First name' }).fill('Rosalind');
  await confirm(page, 0).click();
  await expect(page.getByText('User details have been updated')).toBeVisible();
  await expect(number).toHaveValue('07700 900777');
});

test('a number that went through before its form was refused can be changed back', async ({ app, page }) => {
  const user = { marketerId: 'marketer', generalInformations: { userType: { type: UserTypeEnum.Breeder } } };
  await app.open({ as: 'buyer' });
  await app.control({ person: { email: 'buyer@demo.example', user } });
  await openSettings(page);
  const number = page.getByRole('textbox', { name: 'Phone number' });
  const email = page.getByRole('textbox', { name: 'Your email address' });
  const before = await number.inputValue();
  await number.fill('07700 900777');
  await email.fill('breeder@demo.example');
  await confirm(page, 3).click();
  await expect(page.getByText('This email address is already in use')).toBeVisible();

  await number.fill(before);
  await email.fill('buyer@demo.example');
  await confirm(page, 3).click();
  await expect(page.getByText('User contact details has been updated')).toBeVisible();
  await page.reload();
  await openSettings(page);
  await expect(number).toHaveValue(before);
});

test('a second phone number comes and goes by itself', async ({ app, page }) => {
  await app.open({ as: 'buyer', site: 'quarvit' });
  await openSettings(page);
  const add = page.getByRole('button', { name: '+ Add secondary phone number' });
  const second = page.getByLabel('Secondary Phone Number', { exact: true });
  const remove = page.getByRole('button', { name: 'Delete secondary phone number' });
  await add.click();
  await expect(remove).toBeHidden();
  await second.fill('+34 612 34 56 78');
  await confirm(page, 1).click();
  await expect(page.getByText('User contact details has been updated')).toBeVisible();

  await second.fill('');
  await confirm(page, 1).click();
  await expect(second).toHaveValue('612345678');
  // It is deleted while another one takes its place. The server does so, and its answer gets lost.
  await second.fill('+34 612 34 56 79');
  await answerLate(page, 1500, 'UpdateUser');
  await confirm(page, 1).click();
  await loseAnswerTo(page, 'DeletePhoneNumber');
  await remove.click();
  await expect(page.getByText('User phone number has been deleted')).toBeVisible();
  await expect(remove).toBeHidden();
  await confirm(page, 1).click();
  await page.reload();
  await openSettings(page);
  await expect(add).toBeVisible();
});

test('a seller has payments go to another account, of which only the end is shown', async ({ app, page }) => {
  await app.open({ as: 'breeder' });
  await openSettings(page);
  const edit = page.getByRole('button', { name: 'Edit', exact: true });
  const number = page.getByTestId('accountNumber');
  await app.control({ next: { operation: 'GetUserBankAccountDetails', status: 500 } });
  await edit.click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await number.fill('31926819');
  await page.getByTestId('repeatAccountNumber').fill('31926819');
  await page.getByTestId('routingNumber').fill('608371');
  await page.getByRole('button', { name: 'Confirm bank details' }).click();
  await expect(page.getByText('Bank details updated')).toBeVisible();
  await edit.click();
  await expect(number).toHaveAttribute('placeholder', '**** 6819');
});

test.describe('where the day begins before it does in Greenwich', () => {
  test.use({ timezoneId: 'Europe/Berlin' });

  test('a licence is sent with the day that was chosen, and waits for its new photo', async ({
    app,
    page,
  }) => {
    await app.open({ as: 'breeder' });
    await openSettings(page);
    const expiry = page.getByRole('button', { name: /^Licence expiry date/ });
    const picker = page.getByRole('dialog', { name: 'Licence expiry date' });
    const day = picker.getByLabel('Licence expiry date');
    await expiry.click();
    const before = await day.inputValue();
    await day.fill('2032-12-24');
    await picker.getByRole('button', { name: 'Cancel' }).click();
    await expiry.click();
    await expect(day).toHaveValue(before);
    await day.fill('2031-06-30');
    await picker.getByRole('button', { name: 'Confirm' }).click();
    await expect(expiry).toHaveAccessibleName(/2031-06-30/);

    const addPhoto = async (name: string, buffer: Buffer) => {
      const chooser = page.waitForEvent('filechooser');
      await page.getByRole('button', { name: 'Add media' }).last().click();
      await (await chooser).setFiles({ name, mimeType: 'image/jpeg', buffer });
    };
    await addPhoto('letter.jpg', Buffer.from('Dear council'));
    await expect(page.getByText('You have tried to upload a file (letter.jpg).')).toBeVisible();
    await app.control({ next: { operation: 'CreateUploadForm', delay: 1500 } });
    await addPhoto('licence.jpg', await page.screenshot({ type: 'jpeg' }));
    await expect(confirm(page, 1)).toBeDisabled();
    await confirm(page, 1).click();
    await expect(page.getByText('User licence has been updated')).toBeVisible();
    const { requests, uploads } = await app.sent();
    const sent = requests.find(({ operation }) => operation === 'UpsertMyLicense')?.variables;
    expect(sent).toMatchObject({
      input: { expiryDate: '2031-06-30T00:00:00.000Z', licensePhoto: uploads[0]?.id },
    });
  });
});
