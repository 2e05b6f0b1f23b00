import { translations } from './translations';

export type SiteTexts = Readonly<Record<string, Readonly<Record<string, string>>>>;

/** The shared texts are those of one site, and name it. */
const sharedName = 'Brindlewick';

const under = (siteName: string, texts: object): object =>
  siteName === sharedName ? texts : JSON.parse(JSON.stringify(texts).replaceAll(sharedName, siteName));

/** The shared texts under the site's name, some of them replaced by what the site says in other words. */
export const makeTextTable = (siteTexts: SiteTexts = {}, siteName = sharedName): Record<string, object> => {
  const table = {};
  for (const namespace of Object.keys(translations) as (keyof typeof translations)[]) {
    Object.defineProperty(table, namespace, {
      configurable: true,
      // At the first reading, of the shared texts too: going through all of them would hold up the start.
      get: () => {
        const value = { ...under(siteName, translations[namespace]), ...siteTexts[namespace] };
        Object.defineProperty(table, namespace, { value });
        return value;
      },
    });
  }
  return table;
};
