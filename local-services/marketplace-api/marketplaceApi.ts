/*
 * Serves GraphQL operations sent by POST: it records each one, lets a planned outcome step in, and
 * otherwise runs it for the account found from the authorization header. An ApiError, whether
 * planned or thrown while running, becomes a refusal in JSON, while other errors go on to the
 * caller.
 */
import { json } from '../http/answers';
import type { Service } from '../http/Service';
import { takePlanned } from '../http/takePlanned';
import { ApiError } from './ApiError';
import { type Operation, refusal, run } from './execute';
import { accountOfToken } from './tokens';

export const marketplaceApi: Service = async (request, world) => {
  if (request.method !== 'POST') return new Response('POST a GraphQL operation here.', { status: 405 });
  const operation = (await request.json()) as Operation;
  const headers: Record<string, string> = {};
  request.headers.forEach((value, name) => {
    headers[name] = value;
  });
  const name = operation.operationName ?? '';
  // Recorded before the plan is consulted, so a request that is then silenced or failed still
  // shows up here.
  world.sent.requests.push({ operation: name, variables: operation.variables, headers });
  const next = await takePlanned(world, name);
  // Silence wins over a planned status, and a status over a planned error.
  if (next?.silence) return undefined;
  if (next?.status) return new Response('Planned failure', { status: next.status });
  try {
    if (next?.error) throw new ApiError(next.error, next.values);
    const account = accountOfToken(world, request.headers.get('authorization'));
    return json(await run(operation, { world, origin: new URL(request.url).origin, account }));
  } catch (error) {
    if (error instanceof ApiError) return json(refusal(error));
    throw error;
  }
};
