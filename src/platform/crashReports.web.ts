import type { CrashReporter, CrashReporterOptions } from './CrashReporter';
import { noteSent } from './sentToServices';

let options: CrashReporterOptions | undefined;
let user: { id: string } | undefined;

const report = (error: unknown) => {
  if (!options || options.enabled === false) return;
  const { beforeSend, beforeBreadcrumb: _beforeBreadcrumb, ...others } = options;
  const message = error instanceof Error ? error.message : String(error);
  noteSent('crashes', 'report', beforeSend({ message, user, ...others }));
};

/** Keeps on the page what the crash reporter would send. */
export const crashReports: CrashReporter = {
  init: (given) => {
    if (!options) {
      globalThis.addEventListener('error', ({ error }) => report(error));
      globalThis.addEventListener('unhandledrejection', ({ reason }) => report(reason));
    }
    options = { ...given };
    const { beforeSend: _beforeSend, beforeBreadcrumb: _beforeBreadcrumb, ...others } = given;
    noteSent('crashes', 'init', others);
  },
  getOptions: () => options,
  close: () => noteSent('crashes', 'close'),
  report,
  setUser: (identified) => {
    user = identified;
  },
  nativeCrash: () => noteSent('crashes', 'nativeCrash'),
  noteTouch: () => {},
  registerNavigationContainer: () => {},
};
