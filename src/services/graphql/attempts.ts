/** What somebody tries again: a GraphQL operation, or what a control does. */
type Operation = object;

const failedOperations = new WeakMap<object, Operation>();
const listeners = new Set<(operation: Operation) => void>();

/** The control that was pressed last, and how many attempts there have been. */
let latest: { control: Operation; count: number } = { control: {}, count: 0 };
export const getLatestAttempt = () => latest;

/** Called when an operation runs anew: the toast of its last failure goes away. */
export const beginAttempt = (operation: Operation) => {
  latest = { ...latest, count: latest.count + 1 };
  for (const listener of [...listeners]) listener(operation);
};

/** To press a control once more is to try again what it has led to. */
export const beginPress = (control: Operation) => {
  latest = { ...latest, control };
  beginAttempt(control);
};

/** Returns what ends that. */
export const onAttempt = (listener: (operation: Operation) => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const markFailure = (failure: object, operation: Operation) => {
  failedOperations.set(failure, operation);
};

/** The operation that ended with this failure. Known for mutations alone: people don't start queries. */
export const failedOperationOf = (failure: unknown) =>
  typeof failure === 'object' && failure ? failedOperations.get(failure) : undefined;

/** Runs what somebody has started past the hooks, which see to this themselves. */
export const attempt = <TResult>(operation: Operation, run: () => Promise<TResult>): Promise<TResult> => {
  beginAttempt(operation);
  return run().catch((failure) => {
    if (failure instanceof Error) markFailure(failure, operation);
    throw failure;
  });
};
