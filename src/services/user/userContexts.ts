import { createContext, type Dispatch } from 'react';
import type { UserAction } from './userActions';
import type { UserState } from './userReducer';

export const UserStateContext = createContext<UserState>({});
/** Tells the person that their session couldn't be renewed after a change of the account. */
export const RefreshFailureContext = createContext<(failure: unknown) => void>(() => {});
export const UserDispatchContext = createContext<Dispatch<UserAction> | undefined>(undefined);
