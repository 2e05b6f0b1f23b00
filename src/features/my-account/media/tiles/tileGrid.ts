const GAP = 12;
const LARGEST_TILE = 160;

/** Where the tiles stand: two beside each other on every phone, more where there is room. */
export const makeTileGrid = (width: number) => {
  const columns = Math.max(2, Math.floor((width + GAP) / (LARGEST_TILE + GAP)));
  const size = Math.min(LARGEST_TILE, (width - GAP * (columns - 1)) / columns);
  const step = size + GAP;
  return {
    size,
    heightOf: (count: number) => Math.max(0, Math.ceil(count / columns) * step - GAP),
    placeOf: (index: number) => ({ left: (index % columns) * step, top: Math.floor(index / columns) * step }),
    /** The tile at a point, if there is one. */
    indexAt: (x: number, y: number, count: number) => {
      const column = Math.floor(x / step);
      const row = Math.floor(y / step);
      const isOnTile = x - column * step <= size && y - row * step <= size;
      const index = row * columns + column;
      const isInside = column >= 0 && column < columns && row >= 0 && index < count;
      return isInside && isOnTile ? index : undefined;
    },
  };
};
