import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

type Options = { itemSize: number; isEnabled: boolean };

/** So far a press may tremble without being a swipe. */
const TREMBLE = 8;
/** The share of a slide after which the next one comes. */
const ENOUGH = 0.2;

/** Whatever lies under the mouse when a swipe ends was not meant to be pressed. */
const swallowClick = () => {
  const swallow = (event: MouseEvent) => event.stopPropagation();
  globalThis.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => globalThis.removeEventListener('click', swallow, { capture: true }));
};

const letMouseSwipe = (node: HTMLElement, itemSize: number) => {
  const listeners = new AbortController();
  const { signal } = listeners;
  let start: { x: number; left: number } | undefined;
  let isSwiping = false;

  const snapAgain = () => {
    node.style.scrollSnapType = '';
  };
  const move = ({ clientX }: PointerEvent) => {
    if (!start) return;
    const distance = clientX - start.x;
    if (!isSwiping && Math.abs(distance) < TREMBLE) return;
    isSwiping = true;
    node.style.scrollSnapType = 'none';
    node.scrollLeft = start.left - distance;
  };
  const end = ({ clientX }: PointerEvent) => {
    if (!start) return;
    const share = (start.x - clientX) / itemSize;
    const slides = Math.abs(share) > ENOUGH ? Math.sign(share) : 0;
    const left = start.left + slides * itemSize;
    start = undefined;
    if (!isSwiping) return;
    isSwiping = false;
    swallowClick();
    node.addEventListener('scrollend', snapAgain, { once: true, signal });
    // Its `scrollTo` is the phone's.
    node.scroll({ left, behavior: 'smooth' });
  };

  node.addEventListener(
    'pointerdown',
    ({ pointerType, button, clientX }) => {
      if (pointerType === 'mouse' && button === 0) start = { x: clientX, left: node.scrollLeft };
    },
    { signal },
  );
  // Browsers would drag the picture itself away.
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  globalThis.addEventListener('pointermove', move, { signal });
  globalThis.addEventListener('pointerup', end, { signal });
  return () => {
    listeners.abort();
    snapAgain();
  };
};

/** Lets a mouse swipe like a finger. */
export const useMouseDrag = (scroller: RefObject<ScrollView | null>, { itemSize, isEnabled }: Options) =>
  useEffect(() => {
    // In browsers a scroll view is its element.
    const node = scroller.current as unknown as HTMLElement | null;
    return node && isEnabled ? letMouseSwipe(node, itemSize) : undefined;
  }, [scroller, itemSize, isEnabled]);
