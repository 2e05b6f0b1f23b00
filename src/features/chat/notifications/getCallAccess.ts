import type { CallAccess } from '@/platform/Call';
import { keyValueStore } from '@/platform/keyValueStore';
import { getPerson } from '@/services/session/person';
import { makeCallAccess } from '../calls/makeCallAccess';
import { CHAT_NAME, CHAT_USER_ID } from '../chatStorageKeys';
import { fetchStreamToken } from './fetchStreamToken';

/** Whoever is signed in on this device, in a run that may have no screens. */
export const getCallAccess = async (): Promise<CallAccess | undefined> => {
  const id = await keyValueStore.getItem(CHAT_USER_ID);
  const name = await keyValueStore.getItem(CHAT_NAME);
  const token = await fetchStreamToken();
  // The stored user outlives a sign-out.
  if (!id || !token || id !== getPerson().id) return undefined;
  return makeCallAccess({ id, name: name ?? undefined }, token);
};
