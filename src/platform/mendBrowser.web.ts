const FIELD = 'input, textarea';
// One that is disabled has no place in the order of focus, and a tap on it ends the typing.
const PRESSABLE = '[role="link"], [tabindex="0"]';
const TICKED_BY_SPACE =
  '[role="checkbox"], [role="radio"], [role="switch"], [role="option"], [role="combobox"]';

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

/** React Native's web layer lets Space press buttons alone. */
const pressBySpace = (event: KeyboardEvent) => {
  const { target, key } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (target.matches(FIELD) || !target.matches(TICKED_BY_SPACE)) return;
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
export const mendBrowser = () => {
  document.addEventListener('mousedown', keepKeyboardOnPress);
  document.addEventListener('keydown', pressBySpace);
  window.addEventListener('resize', showFieldInUse);
};
