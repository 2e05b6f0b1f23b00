import type {
  MutationLoginArgs,
  MutationRegenerateTokenArgs,
  QueryGetUserArgs,
} from '@/shared-common/schema.generated';
import type { World } from '../world/World';
import { ApiError } from './ApiError';
import type { Answer, Call } from './Call';
import { exchangeRefreshToken, issueTokens, refuseClosedDoors } from './tokens';
import { userView } from './userView';

export const accountOfEmail = ({ accounts }: World, email: string) =>
  [...accounts.values()].find(
    ({ user }) => user.contactDetails?.email?.toLowerCase() === email.trim().toLowerCase(),
  );

const me = (_: object, call: Call) => call.account && userView(call.account, call);

export const sessionAnswers = {
  me,
  getMyInformation: me,
  getUser: ({ id }: QueryGetUserArgs, call: Call) => {
    const account = call.world.accounts.get(id);
    return account && userView(account, call);
  },
  login: ({ email, password }: MutationLoginArgs, { world }: Call) => {
    const account = accountOfEmail(world, email);
    if (!account || account.password !== password) throw new ApiError('authenticate.invalidCredentials');
    refuseClosedDoors(account);
    return issueTokens(world, account);
  },
  regenerateToken: ({ refreshToken }: MutationRegenerateTokenArgs, { world }: Call) =>
    exchangeRefreshToken(world, refreshToken),
} satisfies Record<string, Answer>;
