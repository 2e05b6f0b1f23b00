import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { makeCategoryKey } from '@/shared-common/keys/makeCategoryKey';

type Exists = (key: string) => boolean;

/** Search engines get words of their own where the texts have them: "Kittens" for cats for sale. */
export const makeSeoCategoryKey = (
  { category, listingType }: { category: string; listingType?: string | readonly string[] | null },
  exists: Exists,
) => {
  const type = (typeof listingType === 'string' ? listingType : listingType?.[0])?.split('.').at(-1);
  const candidates = [type && `categoriesSeo:${category}.${type}`, `categoriesSeo:${category}.name`];
  return candidates.find((key) => key && exists(key)) || makeCategoryKey(category);
};

export const makeSeoMainAttributeKey = (exists: Exists, optionKey?: string | null) => {
  if (!optionKey) return undefined;
  const key = `categoriesSeo:${optionKey}.name`;
  return exists(key) ? key : makeAttributeOptionKey(optionKey);
};
