import type { Translate } from '@/shared-common/Translate';
import {
  makeSearchUrlPlaceholderTranslation,
  makeSearchUrlQueryKeyTranslation,
} from '@/shared-common/urls/searchUrlWords';

/** Query keys of the search page that this address never sets. */
export const makeListingsSearchUrlOtherQueryKeys = (translate: Translate) => ({
  expires: makeSearchUrlQueryKeyTranslation(translate, 'expires'),
  searchLocation: makeSearchUrlQueryKeyTranslation(translate, 'searchLocation'),
});
export const makeSearchUrlPlaceholdersTranslations = (translate: Translate) => ({
  all: makeSearchUrlPlaceholderTranslation(translate, 'all'),
  local: makeSearchUrlPlaceholderTranslation(translate, 'local'),
  nearMe: makeSearchUrlPlaceholderTranslation(translate, 'nearMe'),
});
