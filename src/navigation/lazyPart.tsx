import { type ComponentType, lazy, Suspense, useState } from 'react';
import { startIsOver } from '@/platform/startIsOver';

/**
 * A part of the app that the first screen can do without. It is fetched once the start is over, or earlier when
 * it is opened; from then on it opens at once.
 */
export const lazyPart = <TProps extends object = object>(
  load: () => Promise<ComponentType<TProps>>,
): ComponentType<TProps> => {
  let loaded: ComponentType<TProps> | undefined;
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

  return (props) => {
    // Never exchanged while it shows: that would begin the part anew.
    const [Shown] = useState<ComponentType<TProps>>(() => loaded ?? LazyPart);
    return (
      <Suspense fallback={null}>
        <Shown {...props} />
      </Suspense>
    );
  };
};
