type Place = { top: number; height: number };

/** Tells where in the window the field in use stands. */
export const measureFocusedField = (tell: (place?: Place) => void) => {
  const field = document.activeElement;
  tell(field?.matches('input, textarea') ? field.getBoundingClientRect() : undefined);
};
