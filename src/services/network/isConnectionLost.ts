/** How the fetches of phones and browsers put it. */
const LOST =
  /network request failed|failed to fetch|load failed|network ?error|timed out|timeout (has occurred|of)/i;

/** Whether a request found no way to the server, or no answer came in time. */
export const isConnectionLost = (failure: unknown) => failure instanceof Error && LOST.test(failure.message);
