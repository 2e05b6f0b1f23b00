import { useState } from 'react';

/** Whether a finger rests on a view, or the button of a mouse: a press ends with whatever is replaced under it. */
export const useIsHeld = () => {
  const [isHeld, setIsHeld] = useState(false);
  const hold = () => setIsHeld(true);
  const letGo = () => setIsHeld(false);
  const holding = {
    onTouchStart: hold,
    onTouchEnd: letGo,
    onTouchCancel: letGo,
    onPointerDown: hold,
    onPointerUp: letGo,
    onPointerLeave: letGo,
    onPointerCancel: letGo,
  };
  return { isHeld, holding };
};
