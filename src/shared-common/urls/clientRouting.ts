/*
 * Builds the table of a site's addresses by laying the site's own words over the default
 * templates. Plain pages stay strings, while templates with holes become functions that fill them.
 * Pages that follow from words alone are made first; the full routing spreads them in and adds the
 * links that need marketplace settings, categories or special handling.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import {
  generateBreedDirectoryLink,
  generateBreedGroupLink,
  generateBreedsListLink,
} from './generateBreedLink';
import { generateEditMyAdvertLink, generateEditPetLink } from './generateEditLink';
import { generateLink, type LinkValues } from './generateLink';
import {
  generateArticlesSearchLink,
  generateBreedersSearchLink,
  generateListingsSearchLink,
} from './generateSearchLinks';
import { generateUserLink } from './generateUserLink';
import { fixedPaths, type LinkTemplate, linkTemplates, specialPaths } from './routeTemplates';

type Templates = typeof linkTemplates;
/**
 * Collects hole names from a path at type level: "/a/[x]/[y]/" gives "x" | "y", and a path without
 * holes gives never. It needs the literal text of the paths, so a template typed as plain string
 * would lose its names.
 */
type Hole<TPath> = TPath extends `${string}[${infer TName}]${infer TRest}` ? TName | Hole<TRest> : never;
type QueryKey<TTemplate> = TTemplate extends { query: readonly (infer TName)[] } ? TName : never;
type ValueName<TKey extends keyof Templates> = Hole<Templates[TKey]['path']> | QueryKey<Templates[TKey]>;
/**
 * Values are optional as a whole, so a link can be made with its holes left open.
 */
type Links = { [TKey in keyof Templates]: (values?: LinkValues<ValueName<TKey>>) => string };

/** What a site calls its pages, where that differs from the English words. */
export type RouteWords = Readonly<{
  /**
   * A word replaces the whole template, not a part of it. For links, the accepted value names
   * still come from the default path, so a replacement should use the same hole names.
   */
  pages?: Partial<Record<keyof typeof fixedPaths, string>> & { myDepositAccount?: string };
  links?: Partial<Record<keyof Templates, string>>;
  special?: Partial<typeof specialPaths>;
}>;

/**
 * "/user/[slug]/" gives "/user/". The template must have a hole: without one, indexOf gives -1 and
 * slice cuts off the last character.
 */
const beforeHole = (template: string) => template.slice(0, template.indexOf('['));

const makeLinks = (words: RouteWords['links'] = {}) =>
  Object.fromEntries(
    Object.entries<LinkTemplate>(linkTemplates).map(([key, { path, query, keepsCase }]) => [
      key,
      generateLink(words[key as keyof Templates] ?? path, query, { skipTransform: keepsCase }),
    ]),
    // Built from the very record that the type is made of.
  ) as Links;

/** The pages whose addresses follow from the site's words alone. */
export const makePageRouting = ({ pages, links, special }: RouteWords) => {
  // Later spreads win, so the site's words replace the defaults. With an empty breeder template,
  // breederBase is left out altogether.
  const { user, breeder } = { ...specialPaths, ...special };
  return {
    ...fixedPaths,
    ...pages,
    ...makeLinks(links),
    userBase: beforeHole(user),
    ...(breeder && { breederBase: beforeHole(breeder) }),
  };
};

/** The addresses of a site's web pages: paths, and functions that make paths. */
export const makeClientRouting = (
  words: RouteWords,
  marketplace: MarketplaceConfig,
  categoriesInfo: CategoriesInfo,
) => {
  const { pages, special } = words;
  // User and breeder are taken out together because one function chooses between them.
  const { user, breeder, ...others } = { ...specialPaths, ...special };
  // Entries after the spread win over any of the same name in it. The breeder search starts from
  // the site's own breeders page, so renaming that page moves the search with it.
  return {
    ...makePageRouting(words),
    user: generateUserLink(user, breeder, marketplace),
    listingsSearch: generateListingsSearchLink(categoriesInfo, marketplace),
    breedersSearch: generateBreedersSearchLink(pages?.breedersList ?? fixedPaths.breedersList),
    articlesSearch: generateArticlesSearchLink(others.articlesSearch),
    breedDetails: generateBreedDirectoryLink(others.breedDetails),
    breedList: generateBreedsListLink(others.breedList),
    breedGroupList: generateBreedGroupLink(others.breedGroupList),
    editNewListing: generateEditMyAdvertLink(others.editNewListing),
    editPet: generateEditPetLink(others.editPet),
  };
};

export type ClientRouting = ReturnType<typeof makeClientRouting>;
