/** Settles when the restore at the app's start has ended, with or without a session. Never rejects. */
export const sessionRestored: Promise<void> = Promise.resolve();
