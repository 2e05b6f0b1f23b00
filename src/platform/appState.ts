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
