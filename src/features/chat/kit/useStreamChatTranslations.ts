import { useEffect, useState } from 'react';
import { enTranslations, Streami18n } from '@/platform/chatKit';
import { getLanguage, getTextGroup } from '@/translations/i18n';
import { getStreamChatDatesLocale } from './getStreamChatDatesLocale';
import { phraseKeysToStreamKeysMap } from './phraseKeysToStreamKeysMap';

/** The kit brings these itself. */
const kitLanguages = ['en', 'it', 'es', 'nl'];

const i18nStreamInstance = new Streami18n();

/** The app's texts under the names that the kit gives them. Those that the kit doesn't know are dropped. */
export const mapStreamChatTranslationKeys = (
  texts: Record<string, unknown>,
  keys: Readonly<Record<string, string>>,
): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(texts).flatMap(([key, text]) => (keys[key] === undefined ? [] : [[keys[key], text]])),
  );

/** The kit's texts, once they are in the language of this build. */
export const useStreamChatTranslations = () => {
  const language = getLanguage();
  const [languageLoaded, setLanguageLoaded] = useState(kitLanguages.includes(language));

  useEffect(() => {
    const dates = getStreamChatDatesLocale(language, getTextGroup('chat', 'calendar'));
    if (dates) {
      const own = mapStreamChatTranslationKeys(getTextGroup('chat', 'stream'), phraseKeysToStreamKeysMap);
      // Its formats of dates are texts too: without them their names would show.
      i18nStreamInstance.registerTranslation(language, { ...enTranslations, ...own }, dates);
    }
    if (dates || kitLanguages.includes(language)) {
      i18nStreamInstance.setLanguage(language).then(() => setLanguageLoaded(true));
    }
  }, [language]);

  return { i18nStreamInstance, languageLoaded };
};
