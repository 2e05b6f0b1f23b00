import i18next from 'i18next';
import { makeTextTable, type SiteTexts } from './makeTextTable';

export type Translate = (key: string, values?: Record<string, unknown>) => string;

let texts: Record<string, object> = {};
/** What is written under a key, as far as it was looked for. */
const known = new Map<string, unknown>();

/** Registers the site's texts under its language. */
export const setupTranslations = (locale: string, siteTexts?: SiteTexts, siteName?: string) => {
  const language = locale || 'en';
  texts = makeTextTable(siteTexts, siteName);
  known.clear();
  i18next.init({
    lng: language,
    fallbackLng: language,
    supportedLngs: [language],
    resources: { [language]: texts },
    interpolation: { escapeValue: false },
    showSupportNotice: false,
  });
};

/** Without the kit, which takes its time over each text. */
const find = (key: string) => {
  if (!known.has(key)) {
    const path = key.split(/[:.]/);
    const within = (group: unknown, name: string) =>
      group instanceof Object ? Reflect.get(group, name) : undefined;
    known.set(key, key.includes(':') ? path.reduce(within, texts) : undefined);
  }
  return known.get(key);
};

/** Values that say which text is meant, beside those that are filled in. */
const choices = ['count', 'ns', 'skipInterpolation'];

/** The text of a key. `count` chooses the plural; `ns` is the namespace of keys that name none. */
export const t: Translate = (key, values = {}) => {
  const text = find(key);
  if (typeof text !== 'string' || choices.some((name) => name in values)) return i18next.t(key, values);
  if (!text.includes('{{')) return text;
  return i18next.services.interpolator.interpolate(text, values, i18next.language, values);
};

/** Whether a key leads to a text. A group of texts is none. */
export const exists = (key: string): boolean => typeof find(key) === 'string';

/** A whole group of texts, for kits that bring their own look-up. */
export const getTextGroup = (namespace: string, group: string): Record<string, string> =>
  i18next.getResource(i18next.language, namespace, group) ?? {};

export const getLanguage = (): string => i18next.language;

/** The text before its values are filled in, with the plural chosen. */
export const getRawText: Translate = (key, values) => t(key, { ...values, skipInterpolation: true });

/** A sentence that ends with a value, as in "Write to {{name}}." */
const closingValue = /\{\{(\w+)\}\}\.(?!\.)/g;

/** Fills values into a piece of text. A name such as "Lucy D." brings the sentence's full stop along. */
export const fillIn = (text: string, values: Record<string, unknown> = {}): string =>
  i18next.services.interpolator.interpolate(
    text.replace(closingValue, (ending, name) =>
      String(values[name]).endsWith('.') ? ending.slice(0, -1) : ending,
    ),
    values,
    i18next.language,
    {},
  );
