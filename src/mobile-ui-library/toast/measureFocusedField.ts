import { TextInput } from 'react-native';
import { measureOnPage, type Place } from '../measureOnPage';

/** Tells where in the window the field in use stands. */
export const measureFocusedField = (tell: (place?: Pick<Place, 'y' | 'height'>) => void) => {
  const field = TextInput.State.currentlyFocusedInput();
  if (field) measureOnPage(field, tell);
  else tell();
};
