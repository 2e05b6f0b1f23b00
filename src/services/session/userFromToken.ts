import { logger } from '../logger/logger';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { readTokenClaims, type TokenClaims } from './readTokenClaims';

/** What the token says of its user; an empty record when it can't be read. */
export const decodeJwtToken = (token?: string): TokenClaims | undefined => {
  if (!token) return undefined;
  try {
    return readTokenClaims(token);
  } catch (error) {
    logger.recordError(error, 'Decode JWT Error');
    return {};
  }
};

export const getUserFromToken = (token?: string) => {
  const claims = decodeJwtToken(token);
  return claims && 'id' in claims ? claims : undefined;
};

/** The user of the held token, as of this drawing. */
export const useUserFromToken = () =>
  getUserFromToken(MobileAuthTokenStorage.getInstance().getAuthToken()?.token);
