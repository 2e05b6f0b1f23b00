import { type ComponentProps, useState } from 'react';
import { lazyPart } from '@/navigation/lazyPart';

// A form is of no use before somebody saves a search.
const SaveSearchModal = lazyPart(async () => (await import('../SaveSearchModal')).SaveSearchModal);

/** From its first opening on it stays: closing it doesn't end a save that is on its way. */
export const SaveSearchDialog = (props: ComponentProps<typeof SaveSearchModal>) => {
  const [wasOpened, setWasOpened] = useState(false);
  if (props.visible && !wasOpened) setWasOpened(true);
  return wasOpened && <SaveSearchModal {...props} />;
};
