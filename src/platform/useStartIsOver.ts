import { useEffect, useState } from 'react';
import { startIsOver } from './startIsOver';

export const useStartIsOver = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    startIsOver().then(() => setIsOver(true));
  }, []);
  return isOver;
};
