import { readSigned } from '../marketplace-api/tokens';
import type { World } from '../world/World';
import { Refusal } from './Refusal';

/** Whose token this is. */
export const chatUserOf = ({ accounts }: World, token: string | null): string => {
  const payload = readSigned<{ user_id?: string }>(token ?? '');
  if (!payload?.user_id || !accounts.has(payload.user_id)) throw new Refusal(401, 'Token is invalid');
  return payload.user_id;
};
