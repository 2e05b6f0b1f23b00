import { field, inbox, pressNotification, said, write } from './chatSteps';
import { holdRequest } from './loseAnswers';
import { expect, test } from './person';
import { channelOf, openForBoth } from './reservationSteps';

const LISTS = '**/chat-service/channels?*';
const MESSAGES = '**/chat-service/channels/*/*/message**';
/** The kit draws a moment later what has come. */
const DRAWN = 1000;

test('back from a lost connection, a conversation opens at once, and shows what has happened meanwhile', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  const [poppy, daisy] = [await channelOf(app, 'Poppy'), await channelOf(app, 'Daisy')];
  await inbox(page).click();
  await expect(page.getByText('Daisy', { exact: true })).toBeVisible();
  await app.control({ isOffline: true });
  await app.control({
    chat: { channelId: poppy, write: { as: 'breeder@demo.example', text: 'She can swim!' } },
  });
  await app.control({ chat: { channelId: daisy, isDeleted: true } });

  const list = await holdRequest(page, LISTS);
  const isBack = page.waitForRequest(LISTS);
  await app.control({ isOffline: false });
  await isBack;
  await pressNotification(page, poppy);
  await expect(said(page, 'Would you like to come and meet?')).toBeVisible();
  await expect(said(page, 'She can swim!')).toBeVisible();
  list('continue');
  await expect(page.getByText('Daisy', { exact: true })).toHaveCount(0);
  await expect(said(page, 'She can swim!')).toHaveCount(1);
  await page.getByRole('button', { name: 'Back' }).click();

  await pressNotification(page, daisy);
  await expect(page.getByText('we couldn’t find what you are looking for')).toBeVisible();
  await expect(field(page)).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('She can swim!')).toBeVisible();

  // What was loaded since then is asked for no more.
  const asked: string[] = [];
  page.on('request', (request) => {
    if (/\/channels\?|\/query/.test(request.url())) asked.push(request.url());
  });
  await page.getByText('She can swim!').click();
  await expect(said(page, 'She can swim!')).toBeVisible();
  expect(asked).toEqual([]);
});

test('who reads old messages keeps the place while the connection is renewed', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  const channelId = await channelOf(app, 'Poppy');
  const say = (text: string) =>
    app.control({ chat: { channelId, write: { as: 'breeder@demo.example', text } } });
  for (let week = 1; week <= 60; week++) await say(`Week ${week}`);
  await inbox(page).click();
  await page.getByText('Week 60').click();
  const old = page.getByText('Week 2', { exact: true });
  await expect(said(page, 'Week 60')).toBeVisible();
  await page.getByTestId('message-flat-list').hover();
  await expect(async () => {
    await page.mouse.wheel(0, -500);
    await expect(old).toBeInViewport({ timeout: 500 });
  }).toPass();

  const list = await holdRequest(page, LISTS);
  const reloaded = page.waitForResponse('**/chat-service/channels/*/*/query**');
  await app.control({ chat: { cutsConnections: true } });
  await reloaded;
  const listed = page.waitForResponse(LISTS);
  list('continue');
  await listed;
  await say('Good night');
  await page.waitForTimeout(DRAWN);
  await expect(old).toBeInViewport();
});

test('a message on its way stays in sight while the connection is renewed', async ({ app, page, other }) => {
  await openForBoth({ app, page }, other, 'Would you like to come and meet?');
  const renew = async () => {
    const reloaded = page.waitForResponse(LISTS);
    await app.control({ chat: { cutsConnections: true } });
    await reloaded;
    await page.waitForTimeout(DRAWN);
  };
  const comeBack = async () => {
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByText('Poppy', { exact: true }).click();
  };
  const first = await holdRequest(page, MESSAGES);
  await write(page, 'May I bring my children?');
  await renew();
  await expect(said(page, 'May I bring my children?')).toHaveCount(1);
  await comeBack();
  await expect(said(page, 'May I bring my children?')).toHaveCount(1);
  await expect(said(page, '(Sending)')).toBeVisible();
  first('continue');
  await expect(said(other.page, 'May I bring my children?')).toBeVisible();
  await expect(said(page, '(Sending)')).toHaveCount(0);

  const second = await holdRequest(page, MESSAGES);
  await write(page, 'They are three and five');
  await renew();
  await comeBack();
  second('abort');
  const mark = page.getByTestId('message-error');
  await expect(mark).toBeVisible();
  const again = await holdRequest(page, MESSAGES);
  await mark.click();
  await page.getByText('Resend').click();
  await expect(said(page, '(Sending)')).toBeVisible();
  await renew();
  await expect(said(page, 'They are three and five')).toHaveCount(1);
  again('continue');
  await expect(said(other.page, 'They are three and five')).toBeVisible();
  await expect(said(page, '(Sending)')).toHaveCount(0);
  for (const text of ['May I bring my children?', 'They are three and five'])
    await expect(said(page, text)).toHaveCount(1);
});

test('a message that has arrived isn’t marked, though nobody could look for it', async ({
  app,
  page,
  other,
}) => {
  await openForBoth({ app, page }, other, 'Would you like to come and meet?');
  const search = await holdRequest(page, '**/chat-service/messages/*');
  await page.route(
    MESSAGES,
    async (route) => {
      await app.control({ chat: { cutsConnections: true } });
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  const reloaded = page.waitForResponse(LISTS);
  await write(page, 'Does she snore?');
  await reloaded;
  await expect(said(other.page, 'Does she snore?')).toBeVisible();
  search('abort');
  await page.waitForTimeout(DRAWN);
  await expect(page.getByTestId('message-error')).toHaveCount(0);
  await expect(said(page, 'Does she snore?')).toHaveCount(1);
});
