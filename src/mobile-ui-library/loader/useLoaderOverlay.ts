import { createContext, useContext } from 'react';

type LoaderOverlayValue = { isVisible: boolean; showOverlay: () => void; hideOverlay: () => void };

export const LoaderOverlayContext = createContext<LoaderOverlayValue | undefined>(undefined);

/** Blocks the whole app while something must not be interrupted. One flag, not a count. */
export const useLoaderOverlay = (): LoaderOverlayValue => {
  const value = useContext(LoaderOverlayContext);
  if (!value) throw new Error('useLoaderOverlay must be used within a LoaderOverlayProvider');
  return value;
};
