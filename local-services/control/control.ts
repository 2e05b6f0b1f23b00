import { ListingStatus } from '@/shared-common/schema.generated';
import { json } from '../http/answers';
import { accountOfEmail } from '../marketplace-api/signIn';
import { issueTokens } from '../marketplace-api/tokens';
import { makeWorld } from '../world/makeWorld';
import type { Account } from '../world/records';
import { setIdentity } from '../world/setIdentity';
import { cutSockets, nowIn, type World } from '../world/World';
import type { Command, CommandResult, PersonCommand, Report } from './Command';
import { commandChat, reportChat, tellChatOfAdvert, tellChatOfPerson } from './chatCommand';

const units: Record<string, number> = { s: 1000, m: 60_000, h: 3_600_000, d: 86_400_000 };

const offsetFor = (clock: string, current: number) => {
  const [, sign, count, unit = ''] = clock.match(/^([+-])(\d+)([smhd])$/) ?? [];
  if (count) return current + Number(`${sign}${count}`) * (units[unit] ?? 0);
  return clock === 'now' ? 0 : Date.parse(clock) - Date.now();
};

const isGroup = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Changes the fields given; groups of fields are changed one by one. */
const merge = (target: object, changes: object) => {
  for (const [name, value] of Object.entries(changes)) {
    const held: unknown = Reflect.get(target, name);
    Reflect.set(target, name, isGroup(value) && isGroup(held) ? { ...held, ...value } : value);
  }
};

const giveHearts = (world: World, account: Account, count: number) => {
  const liked = [...world.adverts.values()]
    .filter(({ listing, pets }) => listing.status === ListingStatus.Active && pets.length > 0)
    .slice(0, count);
  account.favouriteListings = new Set(liked.map(({ listing }) => listing.id));
  account.favouritePets = new Set(liked.flatMap(({ pets }) => pets[0]?.id ?? []));
};

const changePerson = (world: World, person: PersonCommand) => {
  const { email, status, user, identity, favourites, isPremiumMember, accessTokens, refreshTokens } = person;
  const account = accountOfEmail(world, email);
  if (!account) throw new Error(`No person has the address ${email}`);
  account.status = status ?? account.status;
  merge(account.user, user ?? {});
  account.hasBuyerMembership = isPremiumMember ?? account.hasBuyerMembership;
  if (identity) setIdentity(account, identity, nowIn(world));
  if (favourites !== undefined) giveHearts(world, account, favourites);
  if (accessTokens) account.tokenGeneration += 1;
  for (const [token, held] of world.refreshTokens) {
    if (held.userId !== account.user.id) continue;
    if (refreshTokens === 'expire') held.expiresAt = 0;
    if (refreshTokens === 'forget') world.refreshTokens.delete(token);
  }
  if (user || identity) tellChatOfPerson(world, account);
  return issueTokens(world, account);
};

const apply = (world: World, command: Command): CommandResult => {
  world.clockOffset = command.clock ? offsetFor(command.clock, world.clockOffset) : world.clockOffset;
  Object.assign(world.flags, command.flags);
  Object.assign(world.variants, command.variants);
  if (command.next) world.next.push(command.next);
  world.latency = command.latency ?? world.latency;
  world.isOffline = command.isOffline ?? world.isOffline;
  if (world.isOffline) cutSockets(world);
  const advert = command.advert && world.adverts.get(command.advert.id);
  if (advert) {
    merge(advert.listing, command.advert?.listing ?? {});
    tellChatOfAdvert(world, advert);
  }
  if (command.chat) commandChat(world, command.chat);
  return command.person ? { tokens: changePerson(world, command.person) } : {};
};

/** Takes commands, and tells what the app has sent. */
export const control = async (
  request: Request,
  current: World,
  replace: (world: World) => void,
): Promise<Response> => {
  if (request.method === 'GET') {
    const report: Report = { ...current.sent, messages: current.messages, chat: reportChat(current) };
    return json(report);
  }
  // A page of another origin can't send JSON without asking first, and gets no permission here.
  if (!request.headers.get('content-type')?.startsWith('application/json'))
    return json({ error: 'Send JSON.' }, 415);
  const command = (await request.json()) as Command;
  const world = command.site === undefined ? current : makeWorld(command.site);
  if (world !== current) replace(world);
  return json(apply(world, command));
};
