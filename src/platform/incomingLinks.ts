import { Linking } from 'react-native';

/** Links that lead into the app. */
export const incomingLinks = {
  /** The one that started it. */
  getInitial: () => Linking.getInitialURL(),
  /** Those that reach it later. Returns the function that ends the subscription. */
  onLink: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
