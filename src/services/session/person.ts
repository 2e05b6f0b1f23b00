import { useSyncExternalStore } from 'react';

export type Person = {
  /** The user's id; absent while nobody is signed in. */
  id?: string;
  /** Raised when somebody signs in who isn't the last one of this run. What belongs to a person begins anew. */
  number: number;
};

let person: Person = { number: 0 };
let lastId: string | undefined;
const listeners = new Set<() => void>();

/** Who uses the app now. Known as soon as a token pair is held or gone, before the device has stored that. */
export const getPerson = () => person;

/** Told when somebody signs in or out, or another person takes over. Returns what ends that. */
export const onPersonChange = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const usePerson = () => useSyncExternalStore(onPersonChange, getPerson);

/** For the token storage alone. */
export const setPersonId = (id: string | undefined) => {
  if (id === person.id) return;
  const isAnother = id !== undefined && lastId !== undefined && id !== lastId;
  person = { id, number: person.number + (isAnother ? 1 : 0) };
  lastId = id ?? lastId;
  for (const listener of [...listeners]) listener();
};
