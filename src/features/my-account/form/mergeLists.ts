export type ListVersions<TList> = {
  /** What the server had when it was last asked. */
  before: TList;
  /** What stands here, with all that was added, moved and removed since. */
  now: TList;
  /** What the server has by this moment: another device may have changed it. */
  stored: TList;
};

/** Does to the server's list what was done here, so that no device undoes what another one has saved. */
export const mergeLists = <TItem>(
  { before, now, stored }: ListVersions<TItem[]>,
  idOf: (item: TItem) => string,
  /** Ids that were sent from here, whether or not an answer came: what has one never came from elsewhere. */
  sent: ReadonlySet<string>,
): TItem[] => {
  const has = (items: TItem[], item: TItem) => items.some((other) => idOf(other) === idOf(item));
  const held = stored.filter((item) => has(now, item) || !sent.has(idOf(item)));
  const isUntouched =
    now.length === before.length && now.every((item, index) => has(before.slice(index, index + 1), item));
  if (isUntouched) return held;
  const kept = now.filter((item) => has(held, item) || !has(before, item));
  const addedElsewhere = held.filter((item) => !has(before, item) && !has(now, item));
  // They follow what is stored already; what was added here comes last.
  const end = kept.findLastIndex((item) => has(held, item)) + 1;
  return [...kept.slice(0, end), ...addedElsewhere, ...kept.slice(end)];
};
