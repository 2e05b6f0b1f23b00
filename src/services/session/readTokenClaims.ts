export type TokenClaims = {
  id?: string;
  email?: string;
  type?: string;
  pin?: string;
  verifications?: { phoneNumber?: boolean };
  /** Seconds since 1970. */
  exp?: number;
};

/** The payload of a JSON Web Token, read without checking signature or expiry. Throws on a malformed token. */
export const readTokenClaims = (token: string): TokenClaims => {
  const payload = token.split('.')[1];
  if (!payload) throw new Error('The token has no payload');
  const binary = atob(payload.replaceAll('-', '+').replaceAll('_', '/'));
  const bytes = Uint8Array.from(binary, (character) => character.charCodeAt(0));
  return JSON.parse(new TextDecoder().decode(bytes)) || {};
};

/** One claim, or nothing for a token that can't be read. */
export const readTokenClaim = <TName extends keyof TokenClaims>(token: string, name: TName) => {
  try {
    return readTokenClaims(token)[name];
  } catch {
    return undefined;
  }
};
