export type MediaCounter = { count: number; icon: 'Picture' | 'Video' };

export const getListingsSearchTileCounters = (
  imagesCount?: number | null,
  videosCount?: number | null,
): MediaCounter[] => [
  ...(imagesCount ? [{ count: imagesCount, icon: 'Picture' } as const] : []),
  ...(videosCount ? [{ count: videosCount, icon: 'Video' } as const] : []),
];
