import { randomUUID } from 'node:crypto';
import { dice } from '../pictures/shapes.mjs';
import { nowIn, type World } from '../world/World';
import { ApiError } from './ApiError';

const minute = 60 * 1000;
const letters = [...'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'];
const digits = [...'0123456789'];

type Purpose =
  'otp' | 'twoFactor' | 'phone' | 'registration' | 'activation' | 'password' | 'redirect' | 'onboarding';
type Sending = {
  purpose: Purpose;
  to: string;
  /** Whom the code stands for, where that is not the address it goes to. */
  owner?: string;
  subject: string;
  alphabet?: 'letters' | 'digits';
};

/** Sends a one-time code into the mailbox, and gives the token that names this request. */
export const sendCode = (
  world: World,
  { purpose, to, owner = to, subject, alphabet = 'letters' }: Sending,
): string => {
  const now = nowIn(world);
  const recent = world.messages.filter(
    (sent) => sent.to === to && sent.code && now - Date.parse(sent.sentAt) < 10 * minute,
  );
  if (recent.length >= 5) throw new ApiError('otp.maximumNumberOfRequestsExceeded');
  const roll = dice(`code ${world.messages.length} ${to}`);
  const code = Array.from({ length: 6 }, () => roll.pick(alphabet === 'digits' ? digits : letters)).join('');
  const token = randomUUID();
  world.codes.set(token, { purpose, code, owner, expiresAt: now + 10 * minute, tries: 0 });
  world.messages.push({ to, subject, code, sentAt: new Date(now).toISOString() });
  return token;
};

type Refusals = { unknown: string; wrong: string; tooMany: string };

/** Takes a code once; returns whom it stands for. */
export const takeCode = (
  world: World,
  purpose: Purpose,
  token: string,
  code: string,
  refusals: Refusals,
): string => {
  const held = world.codes.get(token);
  if (!held || held.purpose !== purpose || held.expiresAt <= nowIn(world))
    throw new ApiError(refusals.unknown);
  if (held.tries >= 5) throw new ApiError(refusals.tooMany);
  if (held.code !== code) {
    held.tries += 1;
    throw new ApiError(refusals.wrong);
  }
  world.codes.delete(token);
  return held.owner;
};

type Link = {
  purpose: Purpose;
  to: string;
  /** What the link stands for, where that is more than the address it goes to. */
  owner?: string;
  subject: string;
  path: (token: string) => string;
};

/** Sends a link that serves once. */
export const sendLink = (world: World, { purpose, to, owner = to, subject, path }: Link) => {
  const token = issueLinkToken(world, purpose, owner);
  world.messages.push({ to, subject, link: path(token), sentAt: new Date(nowIn(world)).toISOString() });
};

export const issueLinkToken = (world: World, purpose: Purpose, owner: string): string => {
  const token = randomUUID();
  world.codes.set(token, {
    purpose,
    code: '',
    owner,
    expiresAt: nowIn(world) + 24 * 60 * minute,
    tries: 0,
  });
  return token;
};

/** What a link token stands for; used tokens stay known, so that a second use is told apart from a wrong token. */
export const takeLinkToken = (world: World, purpose: Purpose, token: string): string => {
  const held = world.codes.get(token);
  if (!held || held.purpose !== purpose) throw new ApiError('user.actionTokenNotExists');
  if (held.tries > 0 || held.expiresAt <= nowIn(world)) throw new ApiError('user.actionTokenExpired');
  held.tries = 1;
  return held.owner;
};
