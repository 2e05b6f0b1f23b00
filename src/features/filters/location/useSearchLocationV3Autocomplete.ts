import { useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { attempt } from '@/services/graphql/attempts';
import type { SearchLocationV3, SearchLocationV3Type } from '@/shared-common/schema.generated';
import {
  GetSearchLocationV3AutocompleteDocument,
  useGetSearchLocationV3AutocompleteLazyQuery,
} from '../filters.generated';
import { isOvertaken } from './isOvertaken';
import {
  isStringShorterThanThreshold,
  shouldRenderAutocompleteResults,
  sortSuggestions,
} from './suggestions';

type Options = {
  notification: Pick<ReturnType<typeof useNotification>, 'graphqlErrorNotification'>;
  includedTypes?: SearchLocationV3Type[];
};

/** Finds places by the beginning of their name. */
export const useSearchLocationV3Autocomplete = ({ notification, includedTypes }: Options) => {
  const [latestText, setLatestText] = useState('');
  const [find, { data, loading, variables }] = useGetSearchLocationV3AutocompleteLazyQuery();
  const isCurrent = shouldRenderAutocompleteResults(latestText, variables?.input?.locationQuery);
  const places = isCurrent ? data?.getSearchLocationV3Autocomplete : undefined;

  return {
    loading,
    suggestions: sortSuggestions(places ?? []),
    /** Whether there is an answer, and it knows no such place. */
    isNothingFound: places?.length === 0,
    /** Gives what it found as well; nothing when it failed, which has been told then. */
    onQuery: async (text: string): Promise<SearchLocationV3[] | undefined> => {
      setLatestText(text);
      if (isStringShorterThanThreshold(text)) return [];
      // Each letter tries again: what is said of the last one's failure goes.
      const answer = await attempt(GetSearchLocationV3AutocompleteDocument, () =>
        find({ variables: { input: { locationQuery: text, includedTypes } } }),
      ).catch((failure) => {
        if (!isOvertaken(failure)) notification.graphqlErrorNotification(failure);
      });
      return answer ? sortSuggestions(answer.data?.getSearchLocationV3Autocomplete ?? []) : undefined;
    },
  };
};
