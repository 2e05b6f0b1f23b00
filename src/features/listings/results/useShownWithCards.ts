import { useEffect, useState } from 'react';
import { firstScreenIsFilled } from '@/platform/startIsOver';

/** The first answer is usually there by then. */
const PATIENCE = 150;

/** False for the moment in which the first cards are about to come: their list is drawn once, with them. */
export const useShownWithCards = (isLoading: boolean) => {
  const [isShown, setIsShown] = useState(!isLoading);
  if (!isLoading && !isShown) setIsShown(true);

  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isShown]);

  useEffect(() => {
    if (!isLoading) firstScreenIsFilled();
  }, [isLoading]);

  return isShown;
};
