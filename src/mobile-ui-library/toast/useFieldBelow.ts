import { useEffect, useState } from 'react';
import { measureFocusedField } from './measureFocusedField';

const PAUSE = 200;
/** Of a taller field enough remains in sight; below it there may be the keyboard. */
const TALL = 120;

/** The lower edge of the field in use, while that begins in the uppermost `height` of the window. */
export const useFieldBelow = (height: number) => {
  const [edge, setEdge] = useState<number>();
  useEffect(() => {
    if (!height) return;
    const look = () =>
      measureFocusedField((field) => {
        const isBelow = field && field.y < height && field.height < TALL;
        setEdge(isBelow ? field.y + field.height : undefined);
      });
    look();
    // Fields move with the keyboard and under the finger, and tell nobody.
    const timer = setInterval(look, PAUSE);
    return () => {
      clearInterval(timer);
      setEdge(undefined);
    };
  }, [height]);
  return edge;
};
