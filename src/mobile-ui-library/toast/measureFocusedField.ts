import { TextInput } from 'react-native';

type Place = { top: number; height: number };

/** Tells where in the window the field in use stands. */
export const measureFocusedField = (tell: (place?: Place) => void) => {
  const field = TextInput.State.currentlyFocusedInput();
  if (field) field.measureInWindow((_left, top, _width, height) => tell({ top, height }));
  else tell();
};
