/**
 * The places of a carousel from left to right, each with the index of the item it shows. One that goes round has
 * its last item before the first and its first after the last.
 */
export const makeSlots = (length: number, loop: boolean): number[] => {
  const items = Array.from({ length }, (_item, index) => index);
  return loop ? [length - 1, ...items, 0] : items;
};

export const slotOf = (index: number, loop: boolean) => (loop ? index + 1 : index);

/** Where a carousel that goes round continues after it has come to rest: beside real neighbours. */
export const restingSlot = (slot: number, length: number, loop: boolean) =>
  loop ? ((slot - 1 + length) % length) + 1 : slot;

/** Whether an item is on screen or one swipe away from it. */
export const isWithinReach = (index: number, active: number, length: number, loop: boolean) => {
  const distance = Math.abs(index - active);
  return distance <= 1 || (loop && distance === length - 1);
};
