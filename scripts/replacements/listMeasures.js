// A browser measures what is hidden as 0 high: a list that lies under another screen would draw all its rows. While it
// is hidden, it keeps its last size.
import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

const isHidden = ({ width, height }) => width === 0 && height === 0;
const lastLayouts = new WeakMap();

const keepLast =
  (measure) =>
  (view, ...others) => {
    const layout = measure(view, ...others);
    if (isHidden(layout)) return lastLayouts.get(view) ?? layout;
    lastLayouts.set(view, layout);
    return layout;
  };

export const { areDimensionsEqual, areDimensionsNotEqual, roundOffPixel } = measures;
export const measureParentSize = keepLast(measures.measureParentSize);
export const measureFirstChildLayout = keepLast(measures.measureFirstChildLayout);

/** A row's view shows other rows later: what counts is the size that the list knows of this one. */
export const measureItemLayout = (view, known) => {
  const layout = measures.measureItemLayout(view, known);
  return known && isHidden(layout) ? { ...layout, width: known.width, height: known.height } : layout;
};
