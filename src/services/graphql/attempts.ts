/** What somebody tries again: a GraphQL operation, or what a control does. */
type Operation = object;

const failedOperations = new WeakMap<object, Operation>();
const listeners = new Set<(operation: Operation) => void>();

/** Tells who shows the failures of an operation that it runs anew. */
export const beginAttempt = (operation: Operation) => {
  for (const listener of [...listeners]) listener(operation);
};

let lastPress: { control: Operation; count: number } = { control: {}, count: 0 };

/** To press a control once more is to try again what it has led to. */
export const beginPress = (control: Operation) => {
  lastPress = { control, count: lastPress.count + 1 };
  beginAttempt(control);
};

export const getLastPress = () => lastPress;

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
