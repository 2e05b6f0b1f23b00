import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The window and its safe area as the app starts, so that nothing waits for them to be measured. */
export const windowMetrics = initialWindowMetrics;
