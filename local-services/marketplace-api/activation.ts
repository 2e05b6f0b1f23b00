import { UserStatus } from '@/shared-common/schema.generated';
import type { Account } from '../world/records';
import type { World } from '../world/World';
import { ApiError } from './ApiError';
import { sendLink, takeLinkToken } from './codes';
import { accountOfEmail } from './signIn';

type Activation = { account: Account; email: string; subject?: string };

/** The link stands for an account and an address that is to be proved: its own, or a new one. */
export const sendActivation = (
  world: World,
  { account, email, subject = 'Confirm your e-mail address' }: Activation,
) =>
  sendLink(world, {
    purpose: 'activation',
    to: email,
    owner: JSON.stringify({ id: account.user.id, email }),
    subject,
    path: (token) => `/signup/confirm-email/${token}/`,
  });

export const activate = (world: World, token: string) => {
  const { id, email } = JSON.parse(takeLinkToken(world, 'activation', token));
  const account = world.accounts.get(id);
  if (!account) throw new ApiError('user.notExists');
  if ((accountOfEmail(world, email) ?? account) !== account) throw new ApiError('email.exists');
  if (account.status === UserStatus.Registered) account.status = UserStatus.Active;
  const { user } = account;
  user.contactDetails = { ...user.contactDetails, email };
  user.verifications = { ...user.verifications, email: true };
};
