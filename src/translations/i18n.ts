import { makeTextTable, type SiteTexts } from './makeTextTable';

export type Values = Record<string, unknown>;
export type Translate = (key: string, values?: Values) => string;

let language = 'en';
let texts: Record<string, object> = {};
/** What is written under a key, as far as it was looked for. */
const known = new Map<string, unknown>();

/** Registers the site's texts under its language. */
export const setupTranslations = (locale: string, siteTexts?: SiteTexts, siteName?: string) => {
  language = locale || 'en';
  texts = makeTextTable(siteTexts, siteName);
  known.clear();
};

export const getLanguage = () => language;

const read = (group: unknown, path: readonly string[]) =>
  path.reduce((inner, name) => (inner instanceof Object ? Reflect.get(inner, name) : undefined), group);

/** A key names a file and a path in it. A further colon reads as a point. */
const find = (key: string) => {
  if (!known.has(key)) known.set(key, key.includes(':') ? read(texts, key.split(/[:.]/)) : undefined);
  const text = known.get(key);
  return typeof text === 'string' ? text : undefined;
};

/** Whether a key leads to a text. A group of texts is none. */
export const exists = (key: string): boolean => find(key) !== undefined;

/** A whole group of texts, for kits that bring their own look-up. */
export const getTextGroup = (namespace: string, group: string): Record<string, string> =>
  Object(read(texts, [namespace, group]));

/** All texts are English, whatever the site's language. */
const findPlural = (key: string, count: unknown) =>
  count === undefined ? undefined : find(`${key}_${Math.abs(Number(count)) === 1 ? 'one' : 'other'}`);

/** The text before its values are filled in, with the plural chosen. A missing one shows `defaultValue`, or its path. */
export const getRawText: Translate = (key, { ns, count, defaultValue } = {}) => {
  const fullKey = ns && !key.includes(':') ? `${ns}:${key}` : key;
  const text = findPlural(fullKey, count) ?? find(fullKey);
  if (text !== undefined) return text;
  if (typeof defaultValue === 'string') return defaultValue;
  const [namespace = '', ...path] = key.split(':');
  return namespace in texts ? path.join('.') : key;
};

/**
 * Fills values into a text; what has no value stays as it is written. A name such as "Lucy D." brings the sentence's full
 * stop along.
 */
export const fillIn = (text: string, values: Values = {}): string =>
  text.replace(/\{\{([\w.]+)\}\}(\.(?!\.))?/g, (mark, path: string, fullStop = '') => {
    const value = read(values, path.split('.'));
    if (value === undefined && !(path in values)) return mark;
    const filled = String(value ?? '');
    return filled.endsWith('.') ? filled : filled + fullStop;
  });

/** The text of a key. `count` chooses the plural; `ns` is the namespace of keys that name none. */
export const t: Translate = (key, values) => fillIn(getRawText(key, values), values);
