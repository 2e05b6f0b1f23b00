import { type ComponentType, lazy, type ReactNode, Suspense, useState } from 'react';
import { pause } from '@/platform/pause';
import { startIsOver } from '@/platform/startIsOver';

type Options = {
  /** For a large part that many never open: it is fetched when it is. */
  isFetchedWhenOpened?: boolean;
  /** What shows meanwhile. */
  fallback?: ReactNode;
};

const PAUSE = 1000;
const MOST_TRIES = 60;

/** An opened part waits for a browser that is out of the network: giving up would take the whole app down. */
const keepTrying = async <TResult,>(fetchPart: () => Promise<TResult>, tries = 1): Promise<TResult> => {
  try {
    return await fetchPart();
  } catch (error) {
    if (tries === MOST_TRIES) throw error;
    await pause(PAUSE);
    return keepTrying(fetchPart, tries + 1);
  }
};

/**
 * A part of the app that the first screen can do without. It is fetched once the start is over, or earlier when
 * it is opened; from then on it opens at once.
 */
export const lazyPart = <TProps extends object = object>(
  load: () => Promise<ComponentType<TProps>>,
  { isFetchedWhenOpened = false, fallback = null }: Options = {},
): ComponentType<TProps> & { fetchPart: () => Promise<unknown> } => {
  let loaded: ComponentType<TProps> | undefined;
  const fetchPart = async () => {
    loaded = await load();
    return { default: loaded };
  };
  const LazyPart = lazy(() => keepTrying(fetchPart));
  if (!isFetchedWhenOpened) {
    startIsOver()
      .then(fetchPart)
      .catch(() => {
        // Fetched when it is opened.
      });
  }

  // A small letter keeps the compiler away, which would take what stands around this for global.
  const part = (props: TProps) => {
    // Never exchanged while it shows: that would begin the part anew.
    const [Shown] = useState<ComponentType<TProps>>(() => loaded ?? LazyPart);
    return (
      <Suspense fallback={fallback}>
        <Shown {...props} />
      </Suspense>
    );
  };
  // The navigation warns of every screen whose name begins with a small letter.
  Object.defineProperty(part, 'name', { value: 'Part' });
  // Whoever fetches it ahead spares its opening the fallback.
  return Object.assign(part, { fetchPart });
};
