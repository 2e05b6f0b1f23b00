import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { translations } from './translations';

export type Translate = (key: string, values?: Record<string, unknown>) => string;

/** Registers the string table under the site's language. Runs once, before the first screen. */
export const setupTranslations = (locale: string) => {
  const language = locale || 'en';
  i18next.use(initReactI18next).init({
    lng: language,
    fallbackLng: 'en',
    supportedLngs: [language],
    resources: { [locale]: translations },
    interpolation: { escapeValue: false },
    showSupportNotice: false,
  });
};

export const t: Translate = (key, values) => i18next.t(key, values ?? {});
export const exists = (key: string): boolean => i18next.exists(key);
