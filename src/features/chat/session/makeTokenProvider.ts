import { pause } from '@/platform/pause';

export type TokenSource = {
  /** The first one, which is there already. */
  token: string;
  fetchToken: () => Promise<string | null | undefined>;
  /** Whether the session that this was begun for still runs. */
  isWanted: () => boolean;
};

const PAUSE = 5000;

/**
 * What the client asks for a token when it connects, and whenever the last one has expired. A failure would end the
 * chat until the next start of the app, so it goes on asking for as long as the session runs.
 */
export const makeTokenProvider = ({ token, fetchToken, isWanted }: TokenSource) => {
  const fetchNext = async (): Promise<string> => {
    const next = await fetchToken().catch(() => undefined);
    // The client may be the next person's by now, who would go on with this token.
    if (!isWanted()) throw new Error('The session of this chat is over');
    if (next) return next;
    await pause(PAUSE);
    return fetchNext();
  };
  let first: string | undefined = token;
  return async () => {
    const held = first;
    first = undefined;
    return held ?? fetchNext();
  };
};
