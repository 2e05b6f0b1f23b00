import { getPerson, onPersonChange } from './person';

/** Remembers things for the person who uses the app now: it is empty for the next one. */
export const makePersonStore = <TValue>() => {
  const listeners = new Set<() => void>();
  let personId: string | undefined;
  let entries = new Map<string, TValue>();

  const tell = () => {
    for (const listener of [...listeners]) listener();
  };

  /** Whoever writes after waiting asks for it before: what comes late then belongs to nobody else. */
  const current = () => {
    const { id } = getPerson();
    if (personId !== id) {
      personId = id;
      entries = new Map();
    }
    return entries;
  };

  return {
    current,
    tell,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      const endPerson = onPersonChange(listener);
      return () => {
        listeners.delete(listener);
        endPerson();
      };
    },
  };
};
