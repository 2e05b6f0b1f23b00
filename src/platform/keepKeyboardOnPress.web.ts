const FIELD = 'input, textarea';
// One that is disabled has no place in the order of focus, and a tap on it ends the typing.
const PRESSABLE = '[role="link"], [tabindex="0"]';

/**
 * Browsers take the focus from a field before the press that does it has ended. What the field shows when it is
 * left then moves the button away from under the finger.
 */
export const keepKeyboardOnPress = () =>
  document.addEventListener('mousedown', (event) => {
    const { target } = event;
    const isTyping = document.activeElement?.matches(FIELD);
    if (isTyping && target instanceof Element && !target.closest(FIELD) && target.closest(PRESSABLE))
      event.preventDefault();
  });
