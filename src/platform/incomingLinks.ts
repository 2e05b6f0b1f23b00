import { Linking } from 'react-native';
import { keyValueStore } from './keyValueStore';

const OLD_LINK_KEY = 'link-before-restart';

/** Whoever has just pressed a link still wants to see its page after a restart. */
const FRESH = 60_000;

let last: { link: string; at: number } | undefined;

/** Not one that was noted for a restart which failed: a later start may be wanted for the same link. */
const takeOld = async (): Promise<string | null> => {
  const noted = await keyValueStore.getItem(OLD_LINK_KEY);
  if (noted === null) return null;
  await keyValueStore.removeItem(OLD_LINK_KEY);
  const { link, at } = JSON.parse(noted);
  return Date.now() - at < FRESH ? link : null;
};

/** Links that lead into the app. */
export const incomingLinks = {
  /** The one that started it. */
  getInitial: async () => {
    const old = await takeOld().catch(() => null);
    const link = await Linking.getInitialURL();
    if (link) last = { link, at: link === old ? 0 : Date.now() };
    return link === old ? null : link;
  },
  /**
   * For the moment before the app's code starts anew: the system goes on reporting the last link for as long as the
   * activity lives.
   */
  forgetOld: async () => {
    const at = Date.now();
    if (last && at - last.at >= FRESH)
      await keyValueStore.setItem(OLD_LINK_KEY, JSON.stringify({ link: last.link, at }));
  },
  /** Those that reach it later. Returns the function that ends the subscription. */
  onLink: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      last = { link: url, at: Date.now() };
      listener(url);
    });
    return () => subscription.remove();
  },
};
