import { readBuildRecord } from './buildRecord';

/** A browser shows the app under the addresses of the site: each stands for the link with which a phone opens it. */
const currentLink = () => {
  const { pathname, search, hash } = globalThis.location;
  return `https://${readBuildRecord().APP_LINK_URL}${pathname}${search}${hash}`;
};

/** Links that lead into the app. */
export const incomingLinks = {
  /** The one that started it. */
  getInitial: async (): Promise<string | null> => currentLink(),
  /** A page that is loaded anew stays where it is. */
  forgetOld: async () => {},
  /** Those that reach it later. Returns the function that ends the subscription. */
  onLink: (listener: (url: string) => void) => {
    const follow = () => listener(currentLink());
    globalThis.addEventListener('popstate', follow);
    return () => globalThis.removeEventListener('popstate', follow);
  },
};
