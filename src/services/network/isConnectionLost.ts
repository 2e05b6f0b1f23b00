/** How the fetches of phones and browsers put it. */
const LOST =
  /network request failed|failed to fetch|load failed|network ?error|timed out|timeout (has occurred|of)/i;

/** Expo's fetch hands on what Android says, in many words; these few don't speak of the connection. */
const LOST_ON_PHONES = /^fetch failed: (?!.*(aborted\.|cancell?ed|redirect|context has been lost|blob))/is;

/** Whether a request found no way to the server, or no answer came in time. */
export const isConnectionLost = (failure: unknown) =>
  failure instanceof Error && (LOST.test(failure.message) || LOST_ON_PHONES.test(failure.message));
