import { json } from '../http/answers';
import { makeWorld, type NextAnswer, type World } from '../world/World';

/** What can be changed while the app runs. All members are optional, and each is applied once. */
export type Command = {
  /** Begins anew, as on the first day, with this site. */
  site?: string;
  flags?: Record<string, boolean>;
  variants?: Record<string, string>;
  next?: NextAnswer;
  latency?: number;
  isOffline?: boolean;
  accessTokenSeconds?: number;
};

type Replace = (world: World) => void;

export const control = async (request: Request, current: World, replace: Replace): Promise<Response> => {
  if (request.method === 'GET') return json(current.sent);
  // A page of another origin can't send JSON without asking first, and gets no permission here.
  if (!request.headers.get('content-type')?.startsWith('application/json'))
    return json({ error: 'Send JSON.' }, 415);
  const command = (await request.json()) as Command;
  const world = command.site ? makeWorld(command.site) : current;
  if (command.site) replace(world);
  Object.assign(world.flags, command.flags);
  Object.assign(world.variants, command.variants);
  if (command.next) world.next.push(command.next);
  world.latency = command.latency ?? world.latency;
  world.isOffline = command.isOffline ?? world.isOffline;
  world.accessTokenSeconds = command.accessTokenSeconds ?? world.accessTokenSeconds;
  return json({});
};
