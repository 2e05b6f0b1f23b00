import i18next from 'i18next';
import { translations } from './translations';

export type Translate = (key: string, values?: Record<string, unknown>) => string;

type SiteTexts = Readonly<Record<string, Readonly<Record<string, string>>>>;

/** Registers the string table under the site's language, and over it what the site says in other words. */
export const setupTranslations = (locale: string, siteTexts: SiteTexts = {}) => {
  const language = locale || 'en';
  i18next.init({
    lng: language,
    fallbackLng: language,
    supportedLngs: [language],
    resources: { [language]: { ...translations } },
    interpolation: { escapeValue: false },
    showSupportNotice: false,
  });
  for (const [namespace, texts] of Object.entries(siteTexts)) {
    i18next.addResourceBundle(language, namespace, texts);
  }
};

/** The text of a key. `count` chooses the plural; `ns` is the namespace of keys that name none. */
export const t: Translate = (key, values) => i18next.t(key, values ?? {});

/** Whether a key leads to a text. A group of texts is none. */
export const exists = (key: string): boolean =>
  i18next.exists(key) && typeof i18next.t(key, { returnObjects: true }) === 'string';

/** A whole group of texts, for kits that bring their own look-up. */
export const getTextGroup = (namespace: string, group: string): Record<string, string> =>
  i18next.getResource(i18next.language, namespace, group) ?? {};

export const getLanguage = (): string => i18next.language;

/** The text before its values are filled in, with the plural chosen. */
export const getRawText: Translate = (key, values) => t(key, { ...values, skipInterpolation: true });

/** Fills values into a piece of text. */
export const fillIn = (text: string, values: Record<string, unknown> = {}): string =>
  i18next.services.interpolator.interpolate(text, values, i18next.language, {});
