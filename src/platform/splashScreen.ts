import * as SplashScreen from 'expo-splash-screen';

export const splashScreen = {
  /** Called before the first drawing; else the system takes the splash screen away by itself. */
  keep: () => {
    SplashScreen.setOptions({ fade: true });
    SplashScreen.preventAutoHideAsync().catch(() => {});
  },
  /** Harmless when repeated. */
  hide: () => SplashScreen.hide(),
};
