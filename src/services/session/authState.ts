import { createContext, type Dispatch } from 'react';
import type { AuthToken } from './MobileAuthTokenStorage';

export type AuthState = { isAuthorized: boolean; isAuthorizing: boolean };

export const START_AUTHORIZING = 'auth/start-authorizing';
export const SET_AUTHORIZED = 'auth/set-authorized';
export const SET_UNAUTHORIZED = 'auth/set-unauthorized';

export const startAuthorizing = () => ({ type: START_AUTHORIZING }) as const;
export const setAuthorized = () => ({ type: SET_AUTHORIZED }) as const;
export const setUnauthorized = () => ({ type: SET_UNAUTHORIZED }) as const;
export const updateTokens = (pair: AuthToken | undefined) => (pair ? setAuthorized() : setUnauthorized());

export type AuthAction = ReturnType<typeof startAuthorizing | typeof updateTokens>;

const SIGNED_OUT: AuthState = { isAuthorized: false, isAuthorizing: false };

// One record for each state: a renewed token redraws nothing.
const states: Record<AuthAction['type'], AuthState> = {
  [START_AUTHORIZING]: { isAuthorized: false, isAuthorizing: true },
  [SET_AUTHORIZED]: { isAuthorized: true, isAuthorizing: false },
  [SET_UNAUTHORIZED]: SIGNED_OUT,
};

export const authReducer = (state: AuthState, action: AuthAction): AuthState => states[action.type] ?? state;

export const initialAuthState = (pair: AuthToken | undefined) => states[updateTokens(pair).type];

export const AuthStateContext = createContext<AuthState>(SIGNED_OUT);
export const AuthDispatchContext = createContext<Dispatch<AuthAction> | undefined>(undefined);
