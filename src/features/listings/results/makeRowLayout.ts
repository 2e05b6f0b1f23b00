import type { LayoutChangeEvent } from 'react-native';
import type { ResultRow } from './resultRows';

/** A card on most phones; the first one drawn says it better. */
const USUAL_HEIGHT = 500;

/**
 * Tells a list the place of every card, drawn or not: without it the list would grow while it is scrolled, and the page
 * buttons at its end would move away from the finger.
 */
export const makeRowLayout = () => {
  const heights = new Map<string, number>();
  let headerHeight = 0;
  let usualHeight = USUAL_HEIGHT;
  const heightOf = (row?: ResultRow) => (row && heights.get(row.key)) ?? usualHeight;

  return {
    keepHeader: ({ nativeEvent }: LayoutChangeEvent) => {
      headerHeight = nativeEvent.layout.height;
    },
    keepRow: ({ key, isLastBoosted }: ResultRow, { nativeEvent }: LayoutChangeEvent) => {
      const { height } = nativeEvent.layout;
      if (!heights.size && !isLastBoosted) usualHeight = height;
      heights.set(key, height);
    },
    getItemLayout: (rows: ArrayLike<ResultRow> | null | undefined, index: number) => {
      let offset = headerHeight;
      for (let above = 0; above < index; above += 1) offset += heightOf(rows?.[above]);
      return { index, offset, length: heightOf(rows?.[index]) };
    },
  };
};
