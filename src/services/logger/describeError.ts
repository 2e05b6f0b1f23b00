import { isSecret, withoutQueries, withoutSecrets } from './withoutSecrets';

// Errors of the API client and of uploads carry whole answers and requests in these.
const carriers = ['data', 'response', 'bodyText', 'request', 'config', 'headers'];
const isLeftOut = (name: string) => carriers.includes(name) || isSecret(name);

/** The error's own plain fields, without anything secret. */
export const getErrorFields = (error: unknown): Record<string, string | number | boolean> => {
  if (typeof error !== 'object' || error === null) return {};
  const fields = Object.entries(error).filter(
    ([name, value]) => ['string', 'number', 'boolean'].includes(typeof value) && !isLeftOut(name),
  );
  return withoutSecrets(Object.fromEntries(fields)) as Record<string, string | number | boolean>;
};

export const describeError = (error: unknown): string => {
  if (error instanceof Error) return withoutQueries(error.message);
  return JSON.stringify(withoutSecrets(error, isLeftOut)) ?? String(error);
};
