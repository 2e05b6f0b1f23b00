import { escapeHtml, page } from '../http/answers';
import type { World } from '../world/World';
import { describe, pay, setAtBank } from './intents';

const question = (amount: string) => `
  <p>Pay ${escapeHtml(amount)}?</p>
  <form method="post">
    <p><button name="answer" value="yes">Approve</button> <button name="answer" value="no">Refuse</button></p>
  </form>`;

/** Stands in for the app of the buyer's bank, in which they may take so long that their own app ends. */
export const bankPage = async (request: Request, world: World, clientSecret: string) => {
  const { status, amount = '' } = describe(world, clientSecret);
  if (status !== 'RequiresAction') return page('Your bank', '<p>There is nothing to approve.</p>');
  if (request.method !== 'POST') return page('Your bank', question(amount));
  const isApproved = new URLSearchParams(await request.text()).get('answer') === 'yes';
  if (isApproved) pay(world, clientSecret);
  setAtBank(world, clientSecret, false);
  return page('Your bank', `<p>${isApproved ? 'Approved.' : 'Refused.'} Go back to the app.</p>`);
};
