import { theme } from '../theme';

/** The app's one theme, for values that a class name can't carry. */
export const useTheme = () => theme;
