import { createContext, use, useEffect, useId, useRef } from 'react';

export type GuardedForm = {
  isChanged: boolean;
  validate: () => Promise<boolean>;
  /** Rejects when something isn't saved, and has told why. */
  save: () => Promise<unknown>;
};

export type Guard = {
  /** Returns what ends the guarding. */
  add: (id: string, getForm: () => GuardedForm) => () => void;
  setIsChanged: (id: string, isChanged: boolean) => void;
};
export const UnsavedChangesContext = createContext<Guard>({ add: () => () => {}, setIsChanged: () => {} });

/** Puts a form under the guard of its screen. */
export const useFormUnsavedChanges = (form: GuardedForm) => {
  const { add, setIsChanged } = use(UnsavedChangesContext);
  const id = useId();
  const latest = useRef(form);
  const { isChanged } = form;
  useEffect(() => {
    latest.current = form;
  });
  useEffect(() => add(id, () => latest.current), [add, id]);
  useEffect(() => {
    setIsChanged(id, isChanged);
    return () => setIsChanged(id, false);
  }, [setIsChanged, id, isChanged]);
};
