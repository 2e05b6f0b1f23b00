import { crashReports } from '@/platform/crashReports';
import { describeError, getErrorFields } from './describeError';
import { extractEventName } from './extractEventName';
import { launchSessionId } from './launchSessionId';
import { sendLog } from './sendLog';
import { withoutSecrets } from './withoutSecrets';

export type LogAttributes = Record<string, unknown>;

const severities = {
  info: { number: 9, text: 'INFO' },
  warn: { number: 13, text: 'WARN' },
  error: { number: 17, text: 'ERROR' },
};

const clean = (attributes: LogAttributes) => withoutSecrets(attributes) as LogAttributes;

const log = (level: keyof typeof severities, message: string, attributes: LogAttributes = {}) => {
  const eventName = extractEventName(message);
  const { userId, sessionId } = logger;
  sendLog(severities[level], message, {
    ...clean(attributes),
    userId,
    sessionId,
    eventName,
    ...(level === 'error' && { errorName: eventName }),
  });
};

/** Operational events and caught errors. Returns at once and never fails. */
export const logger = {
  userId: '',
  sessionId: launchSessionId,

  logInfo: (message: string, attributes?: LogAttributes) => log('info', message, attributes),

  logWarn: (message: string, attributes?: LogAttributes) => log('warn', message, attributes),

  logError: (message: string, attributes?: LogAttributes) => log('error', message, attributes),

  /** Records a failure under its fixed name. */
  recordError(error: unknown, errorName?: string, extra: LogAttributes = {}) {
    const { userId, sessionId } = logger;
    const named = errorName === undefined ? {} : { errorName, eventName: errorName };
    sendLog(severities.error, `[${errorName ?? 'UnknownError'}] ${describeError(error)}`, {
      ...getErrorFields(error),
      userId,
      sessionId,
      ...named,
      ...clean(extra),
    });
  },

  /** The empty text for nobody. */
  setUser(id: string) {
    logger.userId = id;
    crashReports.setUser({ id });
  },
};
