import { AppState, type AppStateStatus } from 'react-native';

/** Whether the app stands in the foreground ("active") or not. */
export const appState = {
  current: (): AppStateStatus => AppState.currentState,
  /** Returns the function that ends the subscription. */
  onChange: (listener: (state: AppStateStatus) => void) => {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};

/** Runs it once: now, or when the app comes to the front. A push starts a run too, without any screen. */
export const onceInFront = (run: () => void) => {
  if (appState.current() !== 'background') return run();
  const end = appState.onChange((state) => {
    if (state !== 'active') return;
    end();
    run();
  });
};
