import { useState } from 'react';
import { SaveSearchDialog, type SaveSearchProps } from './save-search/SaveSearchDialog';

/**
 * Names the current search and saves it. For signed-in people; `useSaveSearch` looks after that. Its code runs when it
 * first opens: forms and their rules would hold up the first results.
 */
export const SaveSearchModal = (props: SaveSearchProps) => {
  const [isNeeded, setIsNeeded] = useState(props.visible);
  if (props.visible && !isNeeded) setIsNeeded(true);
  return isNeeded ? <SaveSearchDialog {...props} /> : null;
};
