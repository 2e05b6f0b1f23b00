export type LogAttributes = Record<string, unknown>;

export const logger = {
  logInfo: (message: string, attributes: LogAttributes = {}) => console.info(message, attributes),
  logWarn: (message: string, attributes: LogAttributes = {}) => console.warn(message, attributes),
  logError: (message: string, attributes: LogAttributes = {}) => console.error(message, attributes),
  /** Records a failure under its fixed name. Never fails. */
  recordError: (error: unknown, errorName: string, _attributes: LogAttributes = {}) =>
    console.error(errorName, error instanceof Error ? error.message : error),
  setUser: (_id: string | undefined) => {},
};
