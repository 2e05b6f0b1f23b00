import type {
  MutationGenerateRedirectTokenArgs,
  MutationRegenerateTokenArgs,
  MutationVerifyAdminImpersonationTokenArgs,
  QueryGetUserArgs,
} from '@/shared-common/schema.generated';
import { ApiError } from './ApiError';
import { type Answer, type Call, signedIn } from './Call';
import { issueLinkToken } from './codes';
import { accountOfEmail } from './signIn';
import { exchangeRefreshToken, issueAccessToken } from './tokens';
import { userView } from './userView';

const me = (_: object, call: Call) => call.account && userView(call.account, call);

export const sessionAnswers = {
  me,
  getMyInformation: me,
  getUser: ({ id }: QueryGetUserArgs, call: Call) => {
    const account = call.world.accounts.get(id);
    return account && userView(account, call);
  },
  regenerateToken: ({ refreshToken }: MutationRegenerateTokenArgs, { world }: Call) =>
    exchangeRefreshToken(world, refreshToken),
  generateRedirectToken: ({ redirectUrl }: MutationGenerateRedirectTokenArgs, call: Call) => {
    const email = signedIn(call).user.contactDetails?.email ?? '';
    return { token: issueLinkToken(call.world, 'redirect', JSON.stringify({ email, redirectUrl })) };
  },
  /** An administrator's token is, here, the address of the person to sign in as. */
  verifyAdminImpersonationToken: ({ token }: MutationVerifyAdminImpersonationTokenArgs, { world }: Call) => {
    const account = accountOfEmail(world, token);
    if (!account) throw new ApiError('user.actionTokenNotExists');
    return { id: account.user.id, accessToken: issueAccessToken(world, account) };
  },
} satisfies Record<string, Answer>;
