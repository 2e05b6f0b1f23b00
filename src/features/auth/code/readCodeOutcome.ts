import { AUTH_ROUTE } from '@/navigation/routes';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UserIntentTypeEnum, UserTypeEnum } from '@/shared-common/schema.generated';
import type { VerifyAuthOtpCodeMutation } from '../auth.generated';
import { readSecondStep, readTokenPair, type SecondStep } from '../two-factor/readSignInAnswer';
import type { CodeSignUpParams } from './codeParams';

type Answer = NonNullable<VerifyAuthOtpCodeMutation['verifyAuthOtpCode']>;
type SignUpStep = {
  screen:
    | typeof AUTH_ROUTE.NewLoginNameCollection
    | typeof AUTH_ROUTE.NewLoginUserIntent
    | typeof AUTH_ROUTE.NewLoginUserType;
  params: Pick<CodeSignUpParams, 'registrationToken' | 'selectedIntent' | 'selectedType'>;
};

export type CodeOutcome =
  | { kind: 'signedIn'; pair: AuthToken }
  | { kind: 'secondStep'; step: SecondStep }
  | { kind: 'signUp'; step: SignUpStep }
  | { kind: 'signedOut' };

/** Whoever comes from these wants to find a pet, and needn't be asked. */
const buyerSources: (AuthOstrellSource | undefined)[] = [
  AuthOstrellSource.Chat,
  AuthOstrellSource.SavedSearch,
  AuthOstrellSource.Favorite,
];

type Context = {
  ostrell_source?: AuthOstrellSource;
  marketplace: Pick<MarketplaceConfig, 'userIntentOptions'>;
};

const firstStep = (registrationToken: string, { ostrell_source, marketplace }: Context): SignUpStep => {
  if (buyerSources.includes(ostrell_source)) {
    const selectedIntent = UserIntentTypeEnum.FindAPet;
    const selectedType = UserTypeEnum.Individual;
    return {
      screen: AUTH_ROUTE.NewLoginNameCollection,
      params: { registrationToken, selectedIntent, selectedType },
    };
  }
  const asksForIntent = Object.keys(marketplace.userIntentOptions).length > 0;
  return {
    screen: asksForIntent ? AUTH_ROUTE.NewLoginUserIntent : AUTH_ROUTE.NewLoginUserType,
    params: { registrationToken },
  };
};

/** What follows a code that the server has taken. */
export const readCodeOutcome = (answer: Answer, context: Context): CodeOutcome => {
  if (answer.requiresSignup) {
    const { registrationToken } = answer;
    if (!registrationToken) return { kind: 'signedOut' };
    return { kind: 'signUp', step: firstStep(registrationToken, context) };
  }
  const step = readSecondStep(answer);
  if (step) return { kind: 'secondStep', step };
  const pair = readTokenPair(answer);
  return pair ? { kind: 'signedIn', pair } : { kind: 'signedOut' };
};
