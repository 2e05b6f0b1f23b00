import { restoreSession } from './restoreSession';

let settle = () => {};

/** Settles when the restore at the app's start has ended, with or without a session. Never rejects. */
export const sessionRestored = new Promise<void>((resolve) => {
  settle = resolve;
});

/** The start's restore: begun by the entry point, so that it runs during the first drawing, or by the tree. */
export const restoreSessionAtStart = async () => {
  await restoreSession();
  settle();
};
