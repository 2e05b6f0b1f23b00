import type { PressableProps } from 'react-native';

/** Browsers know no touch area beyond the element, so nothing is measured there. */
export const useAutoHitSlop = (onLayout?: PressableProps['onLayout']) => ({ onLayout });
