import { NativeModules } from 'react-native';

type Screen = {
  showOverLock: (isWanted: boolean) => void;
  isLocked: () => Promise<boolean>;
};

/** Our own, for Android alone: see `CallScreen.java`. */
const { CallScreen } = NativeModules as { CallScreen?: Screen };

/** A locked phone, and the one thing that it may show of the app. */
export const callScreen: Screen = {
  showOverLock: (isWanted) => CallScreen?.showOverLock(isWanted),
  isLocked: async () => (await CallScreen?.isLocked()) ?? false,
};
