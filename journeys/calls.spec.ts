import type { Page } from '@playwright/test';
import { expect, test } from './person';
import { openConversation, type Person } from './reservationSteps';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** The buyer is anywhere, the breeder in their conversation. */
const meet = async (app: Person['app'], other: Person) => {
  await app.open({ as: 'buyer' });
  await other.app.open({ as: 'breeder' });
  await openConversation(other.page, 'Additional pets selected');
};

test('a call rings over whatever is open, and both sides read how it went', async ({ app, page, other }) => {
  await meet(app, other);
  await page.getByTestId('search-bar-filters-button').click();

  // Calls are there shortly after the start.
  await other.page.getByTestId('chat-audio-call-button-id').click();
  await expect(page.getByRole('dialog').getByText('Audio call')).toBeVisible();
  await press(page, 'Accept');
  await expect(other.page.getByRole('button', { name: 'Microphone' })).toBeVisible();
  await app.control({ clock: '+65s' });
  await press(other.page, 'Hang up');
  await expect(page.getByRole('button', { name: 'Hang up' })).toBeHidden();
  await expect(other.page.getByText(/^1:0\d$/)).toBeVisible();

  await page.getByTestId('filters-show-results-button').click();
  await openConversation(page, 'Audio call conducted');
  await press(page, 'Call back');
  await press(other.page, 'Decline');
  await expect(page.getByText('not answered').last()).toBeVisible();
  await expect(other.page.getByText('missed').last()).toBeVisible();

  await page.getByTestId('chat-menu-button-id').click();
  await page.getByTestId('chat-block-user-button').click();
  await press(page, 'Confirm blocking');
  await expect(page.getByTestId('chat-video-call-button-id')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Call back' })).toHaveCount(0);

  // Nobody is told of being blocked: the other side learns it by calling.
  const call = other.page.getByTestId('chat-audio-call-button-id');
  await call.click();
  await expect(call).toBeHidden();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByTestId('chat-menu-button-id').click();
  await page.getByTestId('chat-unblock-user-button').click();
  await press(page, 'Confirm unblocking');
  await expect(page.getByTestId('chat-audio-call-button-id')).toBeVisible();
  await press(other.page, 'Back');
  await openConversation(other.page, 'Missed');
  await expect(call).toBeVisible();

  const events = async (one: typeof app) =>
    (await one.sent()).toServices
      .map(({ values }) => Object(values[0]).event_type)
      .filter((name) => /^Call /.test(name));
  expect(await events(other.app)).toEqual([
    'Call Button Clicked',
    'Call Initiated Caller',
    'Call Accepted Caller',
    'Call Ended Successfully',
    'Call Incoming Receiver',
    'Call Button Clicked',
  ]);
  expect((await events(app)).at(-1)).toBe('Call Rejected');
});

test('a call outlives a lost connection and its token, and ends for whoever is left alone', async ({
  app,
  page,
  other,
}) => {
  await meet(app, other);
  await other.page.getByTestId('chat-audio-call-button-id').click();
  await press(page, 'Accept');
  const running = page.getByRole('button', { name: 'Hang up' });
  await expect(other.page.getByRole('button', { name: 'Microphone' })).toBeVisible();

  await app.control({ clock: '+2h', chat: { cutsConnections: true } });
  // Longer than either would stay alone.
  await page.waitForTimeout(8000);
  await expect(running).toBeVisible();
  await press(other.page, 'Hang up');
  await expect(running).toBeVisible();
  await expect(running).toBeHidden({ timeout: 10_000 });
  await expect(other.page.getByText(/^2:00:/)).toBeVisible();
});

test('a call that is turned down or given up without a network ends for both once there is one', async ({
  app,
  page,
  other,
}) => {
  await meet(app, other);
  const hangUp = other.page.getByRole('button', { name: 'Hang up' });
  const accept = page.getByRole('button', { name: 'Accept' });
  const call = async () => {
    await other.page.getByTestId('chat-audio-call-button-id').click();
    await expect(accept).toBeVisible();
    await app.control({ isOffline: true });
  };

  await call();
  // Of two presses the last one counts.
  await press(page, 'Accept');
  await press(page, 'Decline');
  await expect(accept).toBeHidden();
  await expect(hangUp).toBeVisible();
  await app.control({ isOffline: false });
  await expect(hangUp).toBeHidden();
  await expect(other.page.getByText('not answered')).toBeVisible();

  await call();
  await hangUp.click();
  await expect(hangUp).toBeHidden();
  await expect(accept).toBeVisible();
  await app.control({ isOffline: false });
  await expect(accept).toBeHidden();
});

test('without a network a call button says so', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await openConversation(page, 'Would you like to come');
  const call = page.getByTestId('chat-audio-call-button-id');
  await expect(call).toBeVisible();
  await app.control({ isOffline: true });
  await call.click();
  await expect(page.getByText('We can’t reach the server.')).toBeVisible();
});

test('a chat message pushed to the app in the background leads to its conversation', async ({
  app,
  page,
}) => {
  await app.open({ as: 'buyer' });
  const send = (event: string, detail: object) =>
    page.evaluate(([name, value]) => dispatchEvent(new CustomEvent(name, { detail: value })), [
      event,
      detail,
    ] as const);
  const { chat } = await app.sent();
  const conversation = chat.conversations.find(({ name }) => name === 'Poppy');
  const data = {
    sender: 'stream.chat',
    channel_id: conversation?.id,
    user_name: 'Larkrise Kennels',
    text: 'Hi',
  };
  const shown = async () =>
    (await app.sent()).toServices
      .filter(({ service }) => service === 'notifications')
      .map(({ values }) => values[0]);

  await expect(page.getByRole('tab', { name: 'Messages' })).toBeVisible();
  // A call shows by itself, over whatever is open.
  await send('notificationpress', { sender: 'stream.video' });
  const callEvents = async () =>
    (await app.sent()).toServices.filter(({ operation }) => operation === 'receiveEvent');
  await expect.poll(callEvents).toHaveLength(1);
  await expect(page.getByTestId('search-bar-filters-button')).toBeVisible();

  await send('push', { data });
  await send('backgroundpush', { data });
  await expect.poll(shown).toMatchObject([{ title: 'New message from Larkrise Kennels', body: 'Hi' }]);
  // Android tells of a press late at times, when the app is in front already.
  for (const event of ['notificationpress', 'backgroundnotificationpress']) {
    await send(event, { channelId: conversation?.id });
    await expect(page.getByTestId('message-flat-list').getByText('Would you like to')).toBeVisible();
    await press(page, 'Back');
    await expect(page.getByTestId('message-flat-list')).toBeHidden();
  }
});
