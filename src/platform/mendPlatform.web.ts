import { InteractionManager } from 'react-native';

const FIELD = 'input, textarea';
// One that is disabled has no place in the order of focus, and a tap on it ends the typing.
const PRESSABLE = '[role="link"], [tabindex="0"]';
const PRESSED_BY: Record<string, string> = {
  ' ': '[role="checkbox"], [role="radio"], [role="switch"], [role="option"], [role="combobox"]',
  Enter: '[role="link"]:not(a)',
};

/**
 * Browsers take the focus from a field before the press that does it has ended. What the field shows when it is
 * left then moves the button away from under the finger.
 */
const keepKeyboardOnPress = (event: MouseEvent) => {
  const { target } = event;
  const isTyping = document.activeElement?.matches(FIELD);
  if (isTyping && target instanceof Element && !target.closest(FIELD) && target.closest(PRESSABLE))
    event.preventDefault();
};

/** React Native's web layer lets Space press buttons alone, and leaves Enter on a link to the browser. */
const pressByKey = (event: KeyboardEvent) => {
  const { target, key, repeat } = event;
  const pressed = !repeat && PRESSED_BY[key];
  if (!pressed || !(target instanceof HTMLElement) || target.matches(FIELD) || !target.matches(pressed))
    return;
  event.preventDefault();
  target.click();
};

/** A keyboard that opens makes the window lower. The margin leaves room for the field's label and error. */
const showFieldInUse = () =>
  requestAnimationFrame(() => {
    const field = document.activeElement;
    if (!(field instanceof HTMLElement && field.matches(FIELD))) return;
    field.style.scrollMargin = '32px';
    field.scrollIntoView({ block: 'nearest' });
  });

/** What browsers do otherwise than phones. */
export const mendPlatform = () => {
  // Else lists draw further rows only when the browser calls itself idle, which a busy machine's may never do. The
  // number says for how many milliseconds they draw at a stretch.
  InteractionManager.setDeadline(16);
  document.addEventListener('mousedown', keepKeyboardOnPress);
  // Before that layer ends the event's way.
  document.addEventListener('keydown', pressByKey, true);
  window.addEventListener('resize', showFieldInUse);
};
