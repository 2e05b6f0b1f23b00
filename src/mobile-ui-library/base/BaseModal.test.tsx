/*
 * Renders a dialog without a header, raises a toast, and works out from the rendered tree in which
 * order the views are drawn, since the order in the tree does not tell which one lies in front.
 * Views that would be flattened away give their children to the group around them, and each group
 * is then sorted. The sorts are stable, so elevation decides first, then `zIndex`, then the place
 * in the tree.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { ToastContextController } from '../toast/ToastContextController';
import { useNotification } from '../toast/useNotification';
import { BaseModal } from './BaseModal';

const styleOf = ({ props }: ReactTestInstance): ViewStyle => StyleSheet.flatten(props.style) ?? {};
/**
 * Leaves out plain texts and looks through components down to the nearest host views, which are
 * the ones whose type is a string.
 */
const childrenOf = ({ children }: ReactTestInstance): ReactTestInstance[] =>
  children.flatMap((child) => {
    if (typeof child === 'string') return [];
    return typeof child.type === 'string' ? [child] : childrenOf(child);
  });

/** Without one of these a view is flattened away, and its children stand beside it. */
const keepsChildren = (view: ReactTestInstance) => {
  const { collapsable, accessible, pointerEvents, nativeID } = view.props;
  const { zIndex, elevation, opacity = 1, transform, overflow } = styleOf(view);
  // A `zIndex` of 0 already makes a layer, while an elevation of 0 does not. A missing opacity
  // counts as 1.
  const isOwnLayer = zIndex !== undefined || Boolean(elevation) || opacity !== 1 || Boolean(transform);
  const isClosed = pointerEvents === 'none' || pointerEvents === 'box-only' || overflow === 'hidden';
  return collapsable === false || accessible || Boolean(nativeID) || isOwnLayer || isClosed;
};

/**
 * Lists the views that end up side by side in one parent. With a flattened A holding B, next to a
 * kept C holding D, the result is A, B, C; D is sorted later, inside C.
 */
const besides = (view: ReactTestInstance): ReactTestInstance[] =>
  childrenOf(view).flatMap((child) => (keepsChildren(child) ? [child] : [child, ...besides(child)]));

/** The views as Android draws them and looks for the pressed one, the foremost last. */
const drawingOrder = (root: ReactTestInstance): ReactTestInstance[] =>
  besides(root)
    .sort((one, other) => Number(styleOf(one).zIndex ?? 0) - Number(styleOf(other).zIndex ?? 0))
    .sort((one, other) => Number(styleOf(one).elevation ?? 0) - Number(styleOf(other).elevation ?? 0))
    .flatMap((view) => (keepsChildren(view) ? [view, ...drawingOrder(view)] : [view]));

/**
 * With these given, the provider draws its children at once instead of waiting for a native
 * measurement.
 */
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};
/**
 * Filled in when `Dialog` renders, so the test can raise a toast from outside a component, but
 * only after `render`.
 */
let fail: (text: string) => void;

const Dialog = ({ onRequestClose }: { onRequestClose: () => void }) => {
  fail = useNotification().errorNotification;
  return <BaseModal visible noHeader title="Breed" onRequestClose={onRequestClose} />;
};

// Must be in place before the dialog opens, because it notes the time of its opening.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('on a phone a tap beside the card closes the dialog, and toasts stand before the card', () => {
  const close = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <ToastContextController>
        <Dialog onRequestClose={close} />
      </ToastContextController>
    </SafeAreaProvider>,
  );
  act(() => fail('not saved'));
  // The dialog ignores a press beside its card that comes too soon after opening, as part of a
  // double tap. Moving the clock on a second makes the press below count.
  jest.advanceTimersByTime(1000);

  const order = drawingOrder(screen.root);
  const card = order.indexOf(screen.getByTestId('BaseModalScrollView'));
  expect(order.indexOf(screen.getByRole('alert'))).toBeGreaterThan(card);

  const ground = screen.getByTestId('BaseModalViewContainer');
  const closing = screen.getByLabelText('common:close');
  // The later of the two lies in front and would get the touch. The ground has no press handler,
  // so `close` is called only if the closing area is the one in front.
  const foremost = order.findLast((view) => view === ground || view === closing);
  fireEvent.press(foremost as ReactTestInstance);
  expect(close).toHaveBeenCalledTimes(1);
});
