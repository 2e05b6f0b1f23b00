import type { Page } from '@playwright/test';

export const inbox = (page: Page) => page.getByRole('tab', { name: 'Messages' });
export const field = (page: Page) => page.getByTestId('stream-chat-message-input');
export const said = (page: Page, text: string) => page.getByTestId('message-flat-list').getByText(text);
export const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await page.getByTestId('stream-chat-send-button').click();
};
/** Presses the notification of a message in that conversation. */
export const pressNotification = (page: Page, channelId?: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('notificationpress', { detail })), { channelId });
