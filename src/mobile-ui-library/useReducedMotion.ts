import { useSyncExternalStore } from 'react';
import { reducedMotion } from '@/platform/reducedMotion';

export const useReducedMotion = () => useSyncExternalStore(reducedMotion.onChange, reducedMotion.current);
