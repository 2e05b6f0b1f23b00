import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

type View = ReactTestRendererJSON;
type Nodes = View | string | (View | string)[] | null;

const listOf = (nodes: Nodes) => [nodes ?? []].flat();
const join = (parts: unknown[]) => parts.filter(Boolean).join(', ');

const isHidden = ({ props }: View) =>
  props.importantForAccessibility === 'no-hide-descendants' ||
  StyleSheet.flatten(props.style)?.display === 'none';

const isText = ({ type }: View) => type === 'Text';
const isControl = ({ props }: View) => Boolean(props.accessible || props.focusable);

/** React Native leaves out views that only arrange others, along with what they would say. */
const isThere = (view: View) => {
  const { collapsable, nativeID, testID, className } = view.props;
  const isDrawn = /\b(bg-|border|overflow-hidden)/.test(className);
  return view.type !== 'View' || isControl(view) || collapsable === false || nativeID || testID || isDrawn;
};

/** It takes the place of all that stands in the view. */
const describe = (view: View) => {
  const { accessibilityLabel, accessibilityState, accessibilityValue } = view.props;
  return (
    isThere(view) && join([accessibilityLabel, accessibilityState?.busy && 'busy', accessibilityValue?.text])
  );
};

const read = (view: View): string =>
  listOf(view.children)
    .map((child) => {
      if (typeof child === 'string') return child;
      return isHidden(child) || isControl(child) ? '' : describe(child) || read(child);
    })
    .filter(Boolean)
    .join(isText(view) ? '' : ', ');

const findLabel = (nodes: Nodes, id: string): View | undefined => {
  for (const node of listOf(nodes)) {
    if (typeof node === 'string') continue;
    const found = node.props.nativeID === id ? node : findLabel(node.children, id);
    if (found) return found;
  }
};

/**
 * What Android's screen reader says from stop to stop, by the properties that React Native's own views hand to the
 * phone. Jest's stand-ins pass on whatever they get: a test that listens imports `nativeViews` first.
 */
export const listenTo = (screen: Nodes): string[] => {
  const say = (view: View) => {
    const { text, accessibilityState, accessibilityHint, accessibilityLabelledBy: [id] = [] } = view.props;
    const { selected, checked } = accessibilityState ?? {};
    const label = id && findLabel(screen, id);
    return join([
      selected && 'selected',
      checked !== undefined && (checked ? 'checked' : 'not checked'),
      text || describe(view) || read(view),
      label && `for ${read(label)}`,
      accessibilityHint,
    ]);
  };
  const walk = (nodes: Nodes, isInControl: boolean): string[] =>
    listOf(nodes).flatMap((node) => {
      if (typeof node === 'string' || isHidden(node)) return [];
      const isMeantToSpeak = isText(node) || node.type === 'AndroidProgressBar' || describe(node);
      const isStop = isControl(node) || (!isInControl && isMeantToSpeak);
      const inside = isText(node) ? [] : walk(node.children, isInControl || isControl(node));
      return isStop ? [say(node), ...inside] : inside;
    });
  return walk(screen, false);
};

/** What is heard of controls that say how they are, but not what. */
export const findNameless = (screen: Nodes) =>
  listenTo(screen).filter((words) => /^((selected|checked|not checked|busy)(, |$))*$/.test(words));
