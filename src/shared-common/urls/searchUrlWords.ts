import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { makeCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import type { Translate } from '@/shared-common/Translate';
import { slugifyWithCache } from '@/shared-common/urls/slugify';

export const makeSearchUrlQueryKeyTranslation = (translate: Translate, name: string) =>
  translate(`routing:queryKeys.${name}`);

export const makeSearchUrlCategoryTranslation = (translate: Translate, category?: string) =>
  category ? slugifyWithCache(translate(makeCategoryKey(category))) : undefined;

export const makeSearchUrlAttributeOptionTranslation = (translate: Translate, optionKey: string) =>
  slugifyWithCache(translate(makeAttributeOptionKey(optionKey)));

type Placeholder = 'all' | 'local' | 'nearMe';
export const makeSearchUrlPlaceholderTranslation = (translate: Translate, name: Placeholder) =>
  slugifyWithCache(translate(`routing:${name}`));
