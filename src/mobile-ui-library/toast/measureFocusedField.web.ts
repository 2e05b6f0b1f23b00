import type { Place } from '../measureOnPage';

/** Tells where in the window the field in use stands. */
export const measureFocusedField = (tell: (place?: Pick<Place, 'y' | 'height'>) => void) => {
  const field = document.activeElement;
  tell(field?.matches('input, textarea') ? field.getBoundingClientRect() : undefined);
};
