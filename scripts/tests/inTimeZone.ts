const { runInThisContext } = require('node:vm') as { runInThisContext: (code: string) => unknown };

/** Runs a test's check as on a device in that time zone. Tests see a copy of the process, so the real one is set. */
export const inTimeZone = <Result>(timeZone: string, check: () => Result) => {
  const { env } = runInThisContext('process') as typeof process;
  const before = env.TZ;
  env.TZ = timeZone;
  try {
    return check();
  } finally {
    env.TZ = before ?? 'UTC';
  }
};
