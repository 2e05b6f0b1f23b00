/** How long a toast stays, in milliseconds. What the server says of a failure stays as long as `useGraphqlError` has it. */
export const USUAL_TIME_TO_LIVE = 5000;
