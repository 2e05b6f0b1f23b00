/** Calls back when people want what lies open on top to go: Escape. Returns what ends that. */
export const onDismissKey = (act: () => void) => {
  const press = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') act();
  };
  // On its way in: fields keep their keys from going further out.
  document.addEventListener('keydown', press, true);
  return () => document.removeEventListener('keydown', press, true);
};
