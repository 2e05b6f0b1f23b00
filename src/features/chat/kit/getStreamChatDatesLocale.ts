import cs from 'dayjs/locale/cs';
import sv from 'dayjs/locale/sv';

const locales: Readonly<Record<string, typeof sv>> = { cs, sv };

/** How the kit writes dates in a language that it doesn't bring itself. */
export const getStreamChatDatesLocale = (language: string, calendar: Record<string, string>) => {
  const locale = locales[language];
  return locale && { ...locale, calendar: { ...calendar, sameElse: 'L', nextWeek: 'dddd [v] LT' } };
};
