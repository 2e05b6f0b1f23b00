import { translations } from './translations';

type Others<Texts> = Texts extends string ? string : { readonly [Key in keyof Texts]?: Others<Texts[Key]> };

/** Texts that take the place of shared ones, in the same groups. */
export type SiteTexts = Others<typeof translations>;

/** The shared texts are those of one site, and name it. */
const sharedName = 'Brindlewick';

const under = (siteName: string, texts: object): object =>
  siteName === sharedName ? texts : JSON.parse(JSON.stringify(texts).replaceAll(sharedName, siteName));

const isGroup = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The texts with some of them replaced, in nested groups too. */
export const replaceTexts = <Texts extends object>(texts: Texts, others: object = {}): Texts => {
  const replaced = Object.entries(others).map(([key, other]) => {
    const text: unknown = Reflect.get(texts, key);
    return [key, isGroup(text) && isGroup(other) ? replaceTexts(text, other) : other];
  });
  return { ...texts, ...Object.fromEntries(replaced) };
};

/** The shared texts under the site's name, some of them replaced by what the site says in other words. */
export const makeTextTable = (siteTexts: SiteTexts = {}, siteName = sharedName): Record<string, object> => {
  const table = {};
  for (const namespace of Object.keys(translations) as (keyof typeof translations)[]) {
    Object.defineProperty(table, namespace, {
      configurable: true,
      // At the first reading, of the shared texts too: going through all of them would hold up the start.
      get: () => {
        const value = under(siteName, replaceTexts(translations[namespace], siteTexts[namespace]));
        Object.defineProperty(table, namespace, { value });
        return value;
      },
    });
  }
  return table;
};
