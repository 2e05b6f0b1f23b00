import { isValidElement } from 'react';
import type { CrashReporter, CrashReporterOptions } from './CrashReporter';
import { startIsOver } from './startIsOver';

type Kit = typeof import('@sentry/react-native');
type ErrorHandler = (error: unknown, isFatal?: boolean) => void;
declare const ErrorUtils: {
  getGlobalHandler: () => ErrorHandler;
  setGlobalHandler: (handler: ErrorHandler) => void;
};

let kit: Kit | undefined;
let navigation: ReturnType<Kit['reactNavigationIntegration']> | undefined;
let options: CrashReporterOptions | undefined;
let user: { id: string } | undefined;
let container: unknown;
let noteTouch: CrashReporter['noteTouch'] | undefined;

/** The kit's own wrapper around the app would load it before the first drawing, so it gets its touches from ours. */
const listenerOfWrapper = ({ TouchEventBoundary }: Kit) => {
  const wrapper = new TouchEventBoundary({ ...TouchEventBoundary.defaultProps }).render();
  return isValidElement<{ onTouchStart: CrashReporter['noteTouch'] }>(wrapper)
    ? wrapper.props.onTouchStart
    : undefined;
};

const start = () => {
  if (!options?.dsn || options.enabled === false) return;
  const { tags, ...others } = options;
  kit = require('@sentry/react-native') as Kit;
  noteTouch = listenerOfWrapper(kit);
  navigation = kit.reactNavigationIntegration();
  kit.init({ ...others, integrations: [navigation] });
  for (const [name, value] of Object.entries(tags)) kit.setTag(name, value);
  if (user) kit.setUser(user);
  if (container) navigation.registerNavigationContainer(container);
};

/** The kit is big, so it is loaded after the app's start. An error that comes earlier loads it at once. */
const startLater = async () => {
  const handler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    ErrorUtils.setGlobalHandler(handler);
    start();
    ErrorUtils.getGlobalHandler()(error, isFatal);
  });
  await startIsOver();
  if (kit) return;
  ErrorUtils.setGlobalHandler(handler);
  start();
};

export const crashReports: CrashReporter = {
  init: (given) => {
    const isFirst = !options;
    options = { ...given };
    if (isFirst) startLater();
    else start();
  },
  getOptions: () => kit?.getClient()?.getOptions() ?? options,
  close: () => {
    kit?.getClient()?.close();
  },
  report: async (error) => {
    // One from before the start's end waits until the kit is there.
    await startIsOver();
    kit?.captureException(error);
  },
  setUser: (identified) => {
    user = identified;
    kit?.setUser(identified);
  },
  noteTouch: (event) => noteTouch?.(event),
  nativeCrash: () => kit?.nativeCrash(),
  registerNavigationContainer: (registered) => {
    container = registered;
    navigation?.registerNavigationContainer(registered);
  },
};
