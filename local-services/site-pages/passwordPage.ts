import { page } from '../http/answers';
import { takeLinkToken } from '../marketplace-api/codes';
import { accountOfEmail } from '../marketplace-api/signIn';
import type { World } from '../world/World';

/** Where the link of a password letter leads: takes the new password, once. */
export const passwordPage = async (request: Request, world: World) => {
  const token = new URL(request.url).searchParams.get('token') ?? '';
  if (request.method !== 'POST') {
    return page(
      'Set a new password',
      '<form method="post"><input name="password" type="password" minlength="8" required> <button>Save</button></form>',
    );
  }
  const password = new URLSearchParams(await request.text()).get('password');
  const account = accountOfEmail(world, takeLinkToken(world, 'password', token));
  if (!account || !password) return page('That didn’t work', '<p>Ask for a new link.</p>');
  account.password = password;
  return page('Your password is set', '<p>Sign in with it in the app.</p>');
};
