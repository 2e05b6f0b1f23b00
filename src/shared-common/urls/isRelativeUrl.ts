// ".invalid" is reserved: no link can lead there by chance.
const base = 'https://relative.invalid';

/** Whether an address stays on the site that it is opened from. */
export const isRelativeUrl = (url?: string | null): boolean => {
  if (!url) return true;
  try {
    return new URL(url, base).origin === base;
  } catch {
    return false;
  }
};
