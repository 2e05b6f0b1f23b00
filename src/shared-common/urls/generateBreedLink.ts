/*
 * Makes links to breed pages whose first word is translated for the breed type. Templates are
 * bound once, while the translation runs on every call, so one link maker serves several
 * languages.
 */
import type { Translate } from '@/shared-common/Translate';
import { generateLink, type LinkValues } from './generateLink';

type Breeds = { translate: Translate; breedType: string };
type Page = { page?: number | null };

/**
 * The type is lower-cased for the key: "Dogs" looks up "routing:breedDirectory.dogs".
 */
const translateRoute = ({ translate, breedType }: Breeds) =>
  translate(`routing:breedDirectory.${breedType.toLowerCase()}`);
/**
 * Page 1, 0 or null becomes undefined, which keeps the first page at a single address without a
 * number.
 */
const afterFirst = (page?: number | null) => (page && page > 1 ? page : undefined);

/**
 * Every template made here accepts "page" as a query name, though breed details never pass one.
 */
const generate = (template: string) => {
  const link = generateLink(template, ['page']);
  return (breeds: Breeds, values: LinkValues) => link({ breedRoute: translateRoute(breeds), ...values });
};

export const generateBreedDirectoryLink = (template: string) => {
  const link = generate(template);
  return ({ slug, ...breeds }: Breeds & { slug?: string }) => link(breeds, { slug });
};

export const generateBreedsListLink = (template: string) => {
  const link = generate(template);
  return ({ page, ...breeds }: Breeds & Page) => link(breeds, { page: afterFirst(page) });
};

export const generateBreedGroupLink = (template: string) => {
  const link = generate(template);
  return ({ groupSlug, page, ...breeds }: Breeds & Page & { groupSlug?: string }) =>
    link(breeds, { groupSlug, page: afterFirst(page) });
};
