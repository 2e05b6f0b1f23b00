import { decodeJwtToken } from '@/services/session/userFromToken';
import { UserType } from '@/shared-common/enums/UserType';

/** Known by identity. */
export const MARKETER_USER_TYPE_ERROR = new Error('Marketer user type is not allowed to access mobile app');

/** Throws for accounts that only the site serves. */
export const isAppLoginSupportedForUserType = (accessToken?: string | null) => {
  if (accessToken && decodeJwtToken(accessToken)?.type === UserType.Marketer) throw MARKETER_USER_TYPE_ERROR;
};
