import { isRefusal, isRefusedWith } from '@/services/graphql/serverErrors';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { useLoginMutation, useLoginWithSocialMutation } from '@/services/session/session.generated';
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import { useRegisterUserMutation } from '../auth.generated';
import type { Holds } from '../session/useSignInAttempt';
import { readTokenPair } from '../two-factor/readSignInAnswer';

type Account = { pair?: AuthToken };

/** Addresses whose registration was sent and never heard of: their accounts may exist all the same. */
const unheard = new Set<string>();

/**
 * Registers a user. An account that an unheard registration has made counts as made now, for whoever proves that it is
 * theirs: by its password, or by the social account. Rejects when the registration fails.
 */
export const useRegister = () => {
  const [registerUser] = useRegisterUserMutation();
  const [login] = useLoginMutation();
  const [loginWithSocial] = useLoginWithSocialMutation();

  const findOwn = async (input: RegisterUserInput): Promise<Account | undefined> => {
    const { email, password, socialAccessToken: accessKey, socialType: type } = input;
    if (accessKey && type) {
      const { data } = await loginWithSocial({ variables: { accessKey, type } });
      const pair = readTokenPair(data?.loginWithSocial ?? {});
      return pair && { pair };
    }
    const variables = { email: email?.toLowerCase() ?? '', password: password ?? '' };
    try {
      await login({ variables });
    } catch (failure) {
      // The server says so only to who knows the password.
      if (isRefusedWith(failure, 'user.notActive')) return {};
      if (!isRefusal(failure)) throw failure;
    }
    return undefined;
  };

  return async (input: RegisterUserInput, holds: Holds): Promise<Account> => {
    const address = input.email ?? '';
    const isRepeated = unheard.has(address);
    unheard.add(address);
    const register = async () => {
      const { data } = await registerUser({ variables: { input } });
      return { pair: readTokenPair(data?.registerUser ?? {}) };
    };
    const account = await register().catch(async (failure) => {
      const isTaken = isRefusedWith(failure, 'user.withEmailExists');
      const own = isRepeated && isTaken ? await findOwn(input) : undefined;
      if (own) return own;
      if (isRefusal(failure)) unheard.delete(address);
      throw failure;
    });
    if (holds()) unheard.delete(address);
    return account;
  };
};
