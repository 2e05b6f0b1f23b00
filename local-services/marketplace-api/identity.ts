import {
  ClientVerificationEvents,
  type MutationUpdateVerificationStateByUserArgs,
  MyIdVerificationStatus,
} from '@/shared-common/schema.generated';
import { setIdentity } from '../world/setIdentity';
import { nowIn } from '../world/World';
import { type Answer, type Call, signedIn } from './Call';
import { signed } from './tokens';

export const identityAnswers = {
  getMyIdVerification: (_: object, call: Call) => signedIn(call).identity,
  createOptionalUserVerificationProcess: (_: object, call: Call) => ({ success: Boolean(signedIn(call)) }),
  startVerificationByUser: (_: object, call: Call) => ({
    token: signed({ purpose: 'identity check', id: signedIn(call).user.id }),
  }),
  updateVerificationStateByUser: ({ input }: MutationUpdateVerificationStateByUserArgs, call: Call) => {
    const account = signedIn(call);
    if (input.event === ClientVerificationEvents.SubmitUserData)
      setIdentity(account, MyIdVerificationStatus.Pending, nowIn(call.world));
    return { success: true };
  },
} satisfies Record<string, Answer>;
