import { hitSlopFor } from './hitSlopFor';

test.each([
  ['not measured yet', { x: 0, y: 0 }, undefined],
  ['a small icon', { x: 24, y: 24 }, { top: 12, bottom: 12, left: 12, right: 12 }],
  ['a wide button', { x: 100, y: 40 }, { top: 4, bottom: 4, left: 0, right: 0 }],
  ['halves stay', { x: 30, y: 31 }, { top: 8.5, bottom: 8.5, left: 9, right: 9 }],
  ['large enough', { x: 48, y: 48 }, undefined],
])('touch area: %s', (_name, size, expected) => {
  expect(hitSlopFor(size)).toEqual(expected);
});
