import { type ComponentType, lazy, Suspense, useState } from 'react';
import { startIsOver } from '@/platform/startIsOver';

type Part = ComponentType<object>;

/**
 * A part of the app that the first screen can do without. It is fetched once the start is over, or earlier when
 * it is opened; from then on it opens at once.
 */
export const lazyPart = (load: () => Promise<Part>): Part => {
  let loaded: Part | undefined;
  const fetchPart = async () => {
    loaded = await load();
    return { default: loaded };
  };
  const LazyPart = lazy(fetchPart);
  startIsOver()
    .then(fetchPart)
    .catch(() => {
      // Fetched when it is opened.
    });

  return () => {
    // Never exchanged while it shows: that would begin the part anew.
    const [Shown] = useState<Part>(() => loaded ?? LazyPart);
    return (
      <Suspense fallback={null}>
        <Shown />
      </Suspense>
    );
  };
};
