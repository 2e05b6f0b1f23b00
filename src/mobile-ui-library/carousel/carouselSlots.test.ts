/*
 * Checks the slot arithmetic for carousels that go round and for those that end: three items show
 * where each slot comes to rest, five show which items are within reach.
 */
import { isWithinReach, makeSlots, restingSlot, slotOf } from './carouselSlots';

test('a carousel that goes round rests beside real neighbours, on the item it came to', () => {
  const slots = makeSlots(3, true);
  expect(slots).toEqual([2, 0, 1, 2, 0]);
  // Slot 0 holds the copy of item 2 and rests at ((0 - 1 + 3) % 3) + 1 = 3.
  const rests = slots.map((_item, slot) => restingSlot(slot, 3, true));
  expect(rests).toEqual([3, 1, 2, 3, 1]);
  expect(rests.map((slot) => slots[slot])).toEqual(slots);
  expect(slots[slotOf(2, true)]).toBe(2);
});

test('one that ends stays where it is', () => {
  const slots = makeSlots(3, false);
  expect(slots.map((_item, slot) => restingSlot(slot, 3, false))).toEqual([0, 1, 2]);
  expect(slots[slotOf(2, false)]).toBe(2);
});

test.each([
  [true, 0, [0, 1, 4]],
  [true, 4, [0, 3, 4]],
  [false, 0, [0, 1]],
  [false, 3, [2, 3, 4]],
])('going round: %s, at item %d the items within reach are %j', (loop, active, expected) => {
  expect([0, 1, 2, 3, 4].filter((index) => isWithinReach(index, active, 5, loop))).toEqual(expected);
});
