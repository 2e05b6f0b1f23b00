import type { ViewToken } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import type { ResultRow } from './resultRows';

/** The topmost card in view. One whose film somebody has started takes its place for as long as it can be seen. */
export const useViewedCard = (rows: ResultRow[], isDrawn: boolean) => {
  const [key, setKey] = useState<string>();
  const startedKey = useRef<string>(undefined);
  // The list tells nothing of other results in the same places.
  const isGone = isDrawn && key !== undefined && !rows.some((row) => row.key === key);
  return {
    viewedKey: isGone ? rows[0]?.key : key,
    startFilm: (row: string) => {
      startedKey.current = row;
      setKey(row);
    },
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<ResultRow>[] }) => {
      const [topmost] = viewableItems;
      if (!topmost || viewableItems.some((item) => item.key === startedKey.current)) return;
      startedKey.current = undefined;
      setKey(topmost.key);
    },
  };
};
