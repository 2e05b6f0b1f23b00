import { useSyncExternalStore } from 'react';

export type Person = {
  /** The user's id; absent while nobody is signed in. */
  id?: string;
  /**
   * Raised when a person signs out by hand, and when somebody else follows one whom the server has signed out. What
   * belongs to a person begins anew.
   */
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

const change = (next: Person) => {
  person = next;
  for (const listener of [...listeners]) listener();
};

/** For the token storage alone. */
export const setPersonId = (id: string | undefined) => {
  if (id === person.id) return;
  const isAnother = id !== undefined && lastId !== undefined && id !== lastId;
  lastId = id ?? lastId;
  change({ id, number: person.number + (isAnother ? 1 : 0) });
};

/** Whoever has signed out by hand isn't waited for: what a guest does from here on goes along to any sign-in. */
export const forgetLastPerson = () => {
  lastId = undefined;
  change({ ...person, number: person.number + 1 });
};
