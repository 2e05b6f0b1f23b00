import { keyValueStore } from '@/platform/keyValueStore';
import { push } from '@/platform/push';
import { makeTurns } from '@/shared-common/makeTurns';
import { logger } from '../logger/logger';
import { getPerson } from '../session/person';

/** The id of whoever the services know this phone's push token for. */
const OWNER_KEY = 'pushTokenOwner';

const getOwner = () => keyValueStore.getItem(OWNER_KEY);

/** Whatever is still sent to the old token gets lost. */
const replaceToken = async () => {
  await push.deleteToken();
  await keyValueStore.removeItem(OWNER_KEY);
};

const inTurn = makeTurns();

/**
 * To be called before a service gets to know this phone's push token for whoever is signed in.
 * Somebody else's token is replaced first, since no service may have forgotten it. Rejects when that fails.
 */
export const claimPushToken = () =>
  inTurn(async () => {
    const { id } = getPerson();
    const owner = await getOwner();
    if (!id || owner === id) return;
    if (owner) await replaceToken();
    // A full disk keeps no note. Nobody else has the token by now, and pushes matter more.
    await keyValueStore
      .setItem(OWNER_KEY, id)
      .catch((error) => logger.recordError(error, 'PushTokenOwnerError'));
  });

/** Ends the pushes to whoever has left. The token of somebody who has signed in meanwhile stays. */
export const retirePushToken = () =>
  inTurn(async () => {
    const { id } = getPerson();
    if (!id || (await getOwner()) !== id) await replaceToken();
  });

/** Whether a push that doesn't name its receiver can be for this person. */
export const canReceivePushes = async (userId: string) => {
  const owner = await getOwner();
  return !owner || owner === userId;
};
