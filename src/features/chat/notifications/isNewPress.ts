const seen = new Set<string>();

/**
 * A press may be told twice: as the one that has started the app and, moments later, as an event.
 * Only the first telling opens something. Without an id each counts.
 */
export const isNewPress = (id?: string) => {
  if (id === undefined) return true;
  if (seen.has(id)) return false;
  seen.add(id);
  return true;
};
