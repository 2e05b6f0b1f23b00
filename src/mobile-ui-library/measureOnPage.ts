import type { ComponentRef } from 'react';
import type { View } from 'react-native';

export type Place = { x: number; y: number; width: number; height: number };

/** Tells where a view stands in its window, the status bar included, which `measureInWindow` leaves out on Android. */
export const measureOnPage = (
  view: Pick<ComponentRef<typeof View>, 'measure'> | null,
  tell: (place: Place) => void,
) => view?.measure((_x, _y, width, height, x, y) => tell({ x, y, width, height }));
