type Params = { screen?: unknown; params?: unknown };
type Payload = Params & { name?: unknown };
type Action = { type: string; payload?: object };

/** Route names only: the other parameters carry sign-in tokens, and people's names. */
const onlyScreens = ({ screen, params }: Params): object => ({
  ...(typeof screen === 'string' && { screen }),
  ...(typeof params === 'object' && params && { params: onlyScreens(params) }),
});
const onlyNames = ({ name, ...params }: Payload) => ({
  ...(typeof name === 'string' && { name }),
  ...onlyScreens(params),
});

export const describeUnhandledAction = ({ type, payload }: Action) =>
  `Unhandled navigation action: ${type}${payload ? ` with payload: ${JSON.stringify(onlyNames(payload))}` : ''}`;
