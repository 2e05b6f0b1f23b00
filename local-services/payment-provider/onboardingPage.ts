import { page } from '../http/answers';
import { ApiError } from '../marketplace-api/ApiError';
import { issueLinkToken, takeLinkToken } from '../marketplace-api/codes';
import { openOnboarding, sendDocuments } from '../reservations/sellerOnboarding';
import type { World } from '../world/World';

/** Browsers don't let a page close itself that one has gone on from. */
const backToApp = `<p><button onclick="close(); this.replaceWith('You can close this page.')">Back to the app</button></p>`;

const offer = (token: string) => `
  <p>Show us who you are, so that buyers can pay you. A photo of your passport is enough.</p>
  <form method="post" action="/payment-provider/onboarding/${token}">
    <p><button name="documents" value="readable">Send documents</button></p>
    <p><button name="documents" value="unreadable">Send unreadable documents</button></p>
  </form>${backToApp}`;

const takeAccount = (world: World, token: string) => {
  try {
    return world.accounts.get(takeLinkToken(world, 'onboarding', token));
  } catch (error) {
    if (error instanceof ApiError) return undefined;
    throw error;
  }
};

/** Where sellers prove who they are. Its address serves once, and each of its forms has the next one. */
export const onboardingPage = async (request: Request, world: World, token: string) => {
  const account = takeAccount(world, token);
  if (!account) return page('This link has been used', `<p>Ask for a new one in the app.</p>${backToApp}`);
  const documents =
    request.method === 'POST' ? new URLSearchParams(await request.text()).get('documents') : undefined;
  if (documents) {
    sendDocuments(world, account, documents === 'readable');
    return page('Thank you', `<p>We are looking at your documents.</p>${backToApp}`);
  }
  openOnboarding(world, account);
  return page(
    `Hello ${account.user.generalInformations?.firstName ?? ''}`,
    offer(issueLinkToken(world, 'onboarding', account.user.id)),
  );
};
