import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import type { AuthTokensResult } from '@/shared-common/schema.generated';
import { UserStatus } from '@/shared-common/schema.generated';
import type { Account } from '../world/records';
import { nowIn, type World } from '../world/World';
import { ApiError } from './ApiError';

// The services hold demo data only, so their signing key is no secret.
const key = 'local-services';
const accessSeconds = 15 * 60;
const refreshSeconds = 30 * 24 * 60 * 60;

const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signature = (text: string) => createHmac('sha256', key).update(text).digest('base64url');

export const signed = (payload: object) => {
  const text = `${encoded({ alg: 'HS256', typ: 'JWT' })}.${encoded(payload)}`;
  return `${text}.${signature(text)}`;
};

/** What a token says, if it is one of ours. */
export const readSigned = <Payload>(token: string): Payload | undefined => {
  const [header = '', payload = '', given = ''] = token.split('.');
  const [expected, held] = [Buffer.from(signature(`${header}.${payload}`)), Buffer.from(given)];
  const isOurs = held.length === expected.length && timingSafeEqual(held, expected);
  return isOurs ? JSON.parse(Buffer.from(payload, 'base64url').toString()) : undefined;
};

const iso = (seconds: number) => new Date(seconds * 1000).toISOString();

export const issueAccessToken = (world: World, { user, paymentPin, tokenGeneration }: Account) => {
  const exp = Math.floor(nowIn(world) / 1000) + accessSeconds;
  const payload = {
    id: user.id,
    email: user.contactDetails?.email,
    type: user.generalInformations?.userType?.type,
    pin: paymentPin,
    verifications: { phoneNumber: Boolean(user.verifications?.phoneNumber) },
    exp,
    generation: tokenGeneration,
    jti: randomUUID(),
  };
  return { token: signed(payload), expireAt: iso(exp) };
};

export const issueTokens = (world: World, account: Account): AuthTokensResult => {
  const refreshToken = randomUUID();
  const expiresAt = nowIn(world) + refreshSeconds * 1000;
  world.refreshTokens.set(refreshToken, { userId: account.user.id, expiresAt });
  return {
    accessToken: issueAccessToken(world, account),
    refreshToken: { token: refreshToken, expireAt: new Date(expiresAt).toISOString() },
  };
};

/** A refresh token serves once: the old one is gone as soon as the new pair exists. */
export const exchangeRefreshToken = (world: World, refreshToken: string): AuthTokensResult => {
  const held = world.refreshTokens.get(refreshToken);
  const account = held && world.accounts.get(held.userId);
  if (!account) throw new ApiError('token.refreshTokenNotExists');
  if (held.expiresAt <= nowIn(world)) throw new ApiError('token.refreshTokenExpired');
  refuseClosedDoors(account);
  world.refreshTokens.delete(refreshToken);
  return issueTokens(world, account);
};

const refusals: Partial<Record<UserStatus, string>> = {
  [UserStatus.Blocked]: 'authenticate.yourAccountHasBeenBlocked',
  [UserStatus.Closed]: 'authenticate.yourAccountHasBeenClosed',
  [UserStatus.Deleted]: 'authenticate.yourAccountHasBeenDeleted',
  [UserStatus.Inactive]: 'authenticate.pendingVerification',
};

export const refuseClosedDoors = ({ status }: Account) => {
  const refusal = refusals[status];
  if (refusal) throw new ApiError(refusal);
};

type Payload = { id: string; exp: number; generation: number };

/** The person whose access token this is; none without a token. */
export const accountOfToken = (world: World, token: string | null): Account | undefined => {
  if (!token) return undefined;
  const payload = readSigned<Payload>(token);
  const account = payload && world.accounts.get(payload.id);
  if (!account) throw new ApiError('authenticate.invalidToken');
  refuseClosedDoors(account);
  if (payload.exp * 1000 <= nowIn(world) || payload.generation !== account.tokenGeneration)
    throw new ApiError('authenticate.invalidToken');
  return account;
};
