import i18next from 'i18next';
import { makeTextTable, type SiteTexts } from './makeTextTable';

export type Translate = (key: string, values?: Record<string, unknown>) => string;

/** Texts that stand as they are written, by key. Most do, and the kit takes its time over each. */
const plainTexts = new Map<string, string>();

/** Registers the site's texts under its language. */
export const setupTranslations = (locale: string, siteTexts?: SiteTexts, siteName?: string) => {
  const language = locale || 'en';
  plainTexts.clear();
  i18next.init({
    lng: language,
    fallbackLng: language,
    supportedLngs: [language],
    resources: { [language]: makeTextTable(siteTexts, siteName) },
    interpolation: { escapeValue: false },
    showSupportNotice: false,
  });
};

const findPlainText = (key: string) => {
  const known = plainTexts.get(key);
  if (known !== undefined) return known;
  const [namespace = '', path, ...rest] = key.split(':');
  if (!path || rest.length) return undefined;
  const text: unknown = i18next.getResource(i18next.language, namespace, path);
  if (typeof text !== 'string' || /\{\{|\$t\(/.test(text)) return undefined;
  plainTexts.set(key, text);
  return text;
};

/** The text of a key. `count` chooses the plural; `ns` is the namespace of keys that name none. */
export const t: Translate = (key, values) =>
  (values ? undefined : findPlainText(key)) ?? i18next.t(key, values ?? {});

/** Whether a key leads to a text. A group of texts is none. */
export const exists = (key: string): boolean =>
  i18next.exists(key) && typeof i18next.t(key, { returnObjects: true }) === 'string';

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
