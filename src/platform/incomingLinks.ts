import { Linking } from 'react-native';
import { keyValueStore } from './keyValueStore';

const FOLLOWED_KEY = 'link-followed-before-restart';

const takeFollowed = async () => {
  const link = await keyValueStore.getItem(FOLLOWED_KEY);
  if (link !== null) await keyValueStore.removeItem(FOLLOWED_KEY);
  return link;
};

/** Links that lead into the app. */
export const incomingLinks = {
  /** The one that started it. */
  getInitial: async () => {
    const followed = await takeFollowed().catch(() => null);
    const link = await Linking.getInitialURL();
    return link === followed ? null : link;
  },
  /** Before the app's code starts anew: the system goes on reporting the last link for as long as the activity lives. */
  forgetInitial: async () => {
    const link = await Linking.getInitialURL();
    if (link) await keyValueStore.setItem(FOLLOWED_KEY, link);
  },
  /** Those that reach it later. Returns the function that ends the subscription. */
  onLink: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
