import type { Insets } from 'react-native';

const MIN_TOUCH_AREA = 48;

/** What is missing on each side to a touch area that a thumb finds. */
export const hitSlopFor = ({ x, y }: { x: number; y: number }): Insets | undefined => {
  if (x === 0 && y === 0) return undefined;
  const horizontal = Math.max(0, (MIN_TOUCH_AREA - x) / 2);
  const vertical = Math.max(0, (MIN_TOUCH_AREA - y) / 2);
  if (horizontal === 0 && vertical === 0) return undefined;
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
};
