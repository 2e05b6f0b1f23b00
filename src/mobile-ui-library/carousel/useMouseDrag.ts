import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

type Options = { itemSize: number; isEnabled: boolean };

/** Lets a mouse swipe like a finger. Only browsers have one. */
export const useMouseDrag = (_scroller: RefObject<ScrollView | null>, _options: Options) => {};
