import { type ReactNode, useState } from 'react';
import { LoaderOverlayContext } from './useLoaderOverlay';

export const LoaderOverlayProvider = ({ children }: { children: ReactNode }) => {
  const [isVisible, setIsVisible] = useState(false);
  const showOverlay = () => setIsVisible(true);
  const hideOverlay = () => setIsVisible(false);
  return (
    <LoaderOverlayContext value={{ isVisible, showOverlay, hideOverlay }}>{children}</LoaderOverlayContext>
  );
};
