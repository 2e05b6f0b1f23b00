import type { MinimalUserFragment } from './user.generated';

/** The signed-in user and the actions that change the account. */
export const useUser = (): { isLoading?: boolean; user?: MinimalUserFragment } => ({ isLoading: false });
