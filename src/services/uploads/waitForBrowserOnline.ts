export class UnsupportedPlatformError extends Error {
  name = 'UnsupportedPlatformError';
}

/** Waits for the browser to be online. A phone has no such sign: it rejects there, and nobody waits. */
export const waitUntilOnline = async () => {
  if (typeof navigator?.onLine !== 'boolean') {
    throw new UnsupportedPlatformError('waitUntilOnline Unsupported platform');
  }
  if (!navigator.onLine) {
    await new Promise((resolve) => window.addEventListener('online', resolve, { once: true }));
  }
  return true;
};
