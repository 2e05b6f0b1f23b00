/** Calls back when people want what lies open on top to go: Escape. Returns what ends that. */
export const onDismissKey = (act: () => void) => {
  const press = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') act();
  };
  document.addEventListener('keydown', press);
  return () => document.removeEventListener('keydown', press);
};
