import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { readListingHead } from './readListingHead';

type Kind = Parameters<typeof readListingHead>[1];

/** Read once: it only bridges the time to the first answer. */
export const useListingHead = (kind: Kind, slug?: string) => {
  const { cache } = useApolloClient();
  const [head] = useState(() => readListingHead(cache, kind, slug));
  return head;
};
