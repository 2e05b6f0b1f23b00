import type { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';

/** What every screen on the way to an account hands on to the next. */
export type AuthParams = {
  /** Where to go on after signing in, and with which parameters. */
  previousRoute?: string;
  optionalParams?: object;
  /** Where the way began. */
  ostrell_source?: AuthOstrellSource;
};

/** `legacyMode` asks for the password where a code would be usual. */
export type PasswordScreenParams = AuthParams & { legacyMode?: boolean };
