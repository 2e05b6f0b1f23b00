import { createContext, type Dispatch, type ReactNode, useReducer } from 'react';

export const SET_IS_OPEN = 'filters/set-is-open';

type FiltersState = { isOpen: boolean };
type FiltersAction = { type: typeof SET_IS_OPEN; isOpen: boolean };

const closed: FiltersState = { isOpen: false };

export const FiltersStateContext = createContext(closed);
export const FiltersDispatchContext = createContext<Dispatch<FiltersAction> | undefined>(undefined);

export const filtersReducer = (state: FiltersState, action: FiltersAction): FiltersState =>
  action.type === SET_IS_OPEN && action.isOpen !== state.isOpen ? { ...state, isOpen: action.isOpen } : state;

/** Whether the filters panel is open. */
export const FiltersController = ({ children }: { children: ReactNode }) => {
  const [state, dispatch] = useReducer(filtersReducer, closed);
  return (
    <FiltersStateContext value={state}>
      <FiltersDispatchContext value={dispatch}>{children}</FiltersDispatchContext>
    </FiltersStateContext>
  );
};
