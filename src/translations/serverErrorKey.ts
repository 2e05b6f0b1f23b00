import { exists } from './i18n';

/** Turns a server error's key into a key that has a text. */
export const serverErrorKey = (key: string): string => {
  const [namespace = '', ...rest] = key.split(':');
  const path = rest.join('.') || namespace;
  const candidates = [key, `server:${namespace}.${path}`, `validation:${path}`];
  return candidates.find(exists) ?? 'common:unknownError';
};
