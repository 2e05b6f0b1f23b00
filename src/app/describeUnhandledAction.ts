type Payload = { name?: unknown; screen?: unknown; params?: unknown };
type Action = { type: string; payload?: object };

/** Route names only: the other parameters carry sign-in tokens. */
const onlyNames = ({ name, screen, params }: Payload): object => ({
  ...(typeof name === 'string' && { name }),
  ...(typeof screen === 'string' && { screen }),
  ...(typeof params === 'object' && params && { params: onlyNames(params) }),
});

export const describeUnhandledAction = ({ type, payload }: Action) =>
  `Unhandled navigation action: ${type}${payload ? ` with payload: ${JSON.stringify(onlyNames(payload))}` : ''}`;
