import { createContext, type Dispatch } from 'react';
import type { UserAction } from './userActions';
import type { UserState } from './userReducer';

export const UserStateContext = createContext<UserState>({});
export const UserDispatchContext = createContext<Dispatch<UserAction> | undefined>(undefined);
