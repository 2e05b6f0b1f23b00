import type { Account } from '../world/records';
import type { World } from '../world/World';
import { ApiError } from './ApiError';

/** One request to the API: who asks, and under which address. */
export type Call = { world: World; origin: string; account?: Account };

/** Answers a field of Query or Mutation. A method's type, so that each answer can name its own arguments. */
export type Answer = { answer(args: object, call: Call): unknown }['answer'];

export const signedIn = ({ account }: Call): Account => {
  if (!account) throw new ApiError('authenticate.notAuthorized');
  return account;
};
