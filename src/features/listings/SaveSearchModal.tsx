import { useState } from 'react';
import { lazyPart } from '@/navigation/lazyPart';
import { usePerson } from '@/services/session/person';
import type { SaveSearchProps } from './save-search/SaveSearchDialog';

// Forms and their rules would hold up the first results.
const SaveSearchDialog = lazyPart(
  async () => (await import('./save-search/SaveSearchDialog')).SaveSearchDialog,
);

/** Names the current search and saves it. For signed-in people; `useSaveSearchButton` looks after that. */
export const SaveSearchModal = (props: SaveSearchProps) => {
  // From its first opening on it stays: closing it doesn't end a save that is on its way.
  const [wasOpened, setWasOpened] = useState(props.visible);
  const { number } = usePerson();
  if (props.visible && !wasOpened) setWasOpened(true);
  return wasOpened && <SaveSearchDialog key={number} {...props} />;
};
