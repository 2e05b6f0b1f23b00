import type { ServerGraphQLError } from './serverErrors';

export const UNKNOWN_ERROR_KEY = 'common:unknownError';
const NAMESPACE = 'server:';
/** Stands on errors that the server can't name. */
const GENERIC_KEY = 'server:common.unexpectedError';

const structuredMessage = ({ message }: ServerGraphQLError) => {
  const first = Array.isArray(message) ? message[0] : message;
  return typeof first === 'object' ? first : undefined;
};

/** The string-table key of one error of the server. */
export const getTranslationKey = (error: ServerGraphQLError) => {
  const { translationKey } = error;
  const messageKey = structuredMessage(error)?.key;
  const serverKey = translationKey?.includes(NAMESPACE) ? translationKey : `${NAMESPACE}${translationKey}`;
  if (!translationKey) return UNKNOWN_ERROR_KEY;
  if (serverKey !== GENERIC_KEY) return serverKey;
  return messageKey ? `${NAMESPACE}${messageKey}` : UNKNOWN_ERROR_KEY;
};

/** The values that the text of an error takes. */
export const getErrorValues = (error: ServerGraphQLError) =>
  'values' in error ? error.values : structuredMessage(error)?.values;
