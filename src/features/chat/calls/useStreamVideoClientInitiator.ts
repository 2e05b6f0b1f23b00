import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import type { CallClient, CallUser } from '@/platform/Call';
import { calls } from '@/platform/calls';
import { keyValueStore } from '@/platform/keyValueStore';
import { startIsOver } from '@/platform/startIsOver';
import { isCutOff } from '@/services/graphql/isCutOff';
import { logger } from '@/services/logger/logger';
import { makeRetries } from '@/services/network/makeRetries';
import { claimPushToken } from '@/services/push/pushToken';
import { sessionEnded } from '@/services/session/endSession';
import { usePerson } from '@/services/session/person';
import { CHAT_NAME, CHAT_USER_ID } from '../chatStorageKeys';
import { askForChatToken } from '../chatToken';
import { GetMyStreamChatUserInformationDocument } from './calls.generated';
import { makeCallAccess } from './makeCallAccess';

const IMAGE_WIDTH = 938;

/** The end of a session still needs its client. */
const disconnect = (client: CallClient) => sessionEnded().then(client.disconnect);

/** For the calls that ring while the app isn't running. */
const keepUser = async ({ id, name = '' }: CallUser) => {
  try {
    await keyValueStore.setItem(CHAT_NAME, name);
    await keyValueStore.setItem(CHAT_USER_ID, id);
  } catch (error) {
    logger.recordError(error, 'StreamVideoUserStorageError', { userId: id });
  }
};

/** The client of whoever is signed in, from shortly after the start until they sign out. */
export const useStreamVideoClientInitiator = ({ enabled }: { enabled: boolean }) => {
  const apollo = useApolloClient();
  const { id: userId } = usePerson();
  const [client, setClient] = useState<CallClient>();
  // A client stays when calls are switched off during a run.
  const isNeeded = enabled || client !== undefined;

  useEffect(() => {
    if (!userId || !isNeeded) return;
    let isWanted = true;
    let own: CallClient | undefined;
    let endWaiting = () => {};
    const retryLater = makeRetries();

    const fetchAccess = async () => {
      const [information, token] = await Promise.all([
        apollo.query({ query: GetMyStreamChatUserInformationDocument, fetchPolicy: 'no-cache' }),
        askForChatToken(apollo),
      ]);
      const me = information.data?.getMyInformation;
      // An answer for somebody else would ring and call in their name.
      if (!me || !token || me.id !== userId) return undefined;
      const src = me.profileImage?.originalImage;
      const user = {
        id: me.id,
        name: me.generalInformations?.firstName ?? '',
        image: (src && getOriginalImageUrl({ src, width: IMAGE_WIDTH })) || '',
      };
      return makeCallAccess(user, token);
    };

    const start = async () => {
      await Promise.race([startIsOver(), calls.callComes()]);
      const access = isWanted && (await fetchAccess());
      if (!access || !isWanted) return;
      // The kit makes this phone known by itself as soon as it has a client.
      await claimPushToken();
      if (!isWanted) return;
      own = await calls.loadClient(access);
      if (!own) return;
      if (!isWanted) return disconnect(own);
      setClient(own);
      await keepUser(access.user);
    };
    const begin = () => {
      endWaiting();
      start().catch((error) => {
        if (!isWanted || isCutOff(error)) return;
        logger.recordError(error, 'StreamVideoClientError');
        // An app that was opened without a network would neither call nor ring until its next start.
        endWaiting = retryLater(begin);
      });
    };
    begin();

    return () => {
      isWanted = false;
      endWaiting();
      setClient(undefined);
      if (own) disconnect(own);
    };
  }, [apollo, userId, isNeeded]);

  return client;
};
