/**
 * A Map with typed change events. The writing methods alter the map first and then call that
 * event's listeners synchronously, so a listener that reads the store back finds the new state.
 * Listeners are kept per event, and onAny subscribes to each kind and returns one function that
 * ends them together.
 */
export const SessionStoreEvent = { SET: 'set', DELETE: 'delete', RESET: 'reset' } as const;
export type SessionStoreEvent = (typeof SessionStoreEvent)[keyof typeof SessionStoreEvent];

type Payloads<TKey, TValue> = {
  set: { key: TKey; value: TValue };
  delete: { key: TKey };
  reset: undefined;
};
type Listener<TPayload> = (payload: TPayload) => void;
type Listeners<TKey, TValue> = {
  [TEvent in SessionStoreEvent]: Listener<Payloads<TKey, TValue>[TEvent]>[];
};

/** Keeps answers that count while the app stays in the foreground. Its owner empties it. */
export class SessionStore<TKey, TValue> {
  private entries = new Map<TKey, TValue>();
  private listeners: Listeners<TKey, TValue> = { set: [], delete: [], reset: [] };

  /**
   * Undefined may mean an absent key or a stored undefined; has tells the two apart.
   */
  get(key: TKey) {
    return this.entries.get(key);
  }

  has(key: TKey) {
    return this.entries.has(key);
  }

  set(key: TKey, value: TValue) {
    this.entries.set(key, value);
    this.emit('set', { key, value });
  }

  delete(key: TKey) {
    const wasThere = this.entries.delete(key);
    // Deleting an absent key changes nothing, so nobody is told; set and reset emit even when
    // nothing differs.
    if (wasThere) this.emit('delete', { key });
    return wasThere;
  }

  reset() {
    this.entries.clear();
    this.emit('reset', undefined);
  }

  /** Returns what ends the subscription. */
  on<TEvent extends SessionStoreEvent>(
    event: TEvent,
    callback: Listener<Payloads<TKey, TValue>[TEvent]>,
  ): () => void {
    const listener: typeof callback = (payload) => callback(payload); // so that one callback may subscribe twice
    const listeners: (typeof callback)[] = this.listeners[event];
    listeners.push(listener);
    return () => {
      // Looked up only now because earlier removals shift positions. A second call finds -1, and
      // an unchecked splice(-1, 1) would drop another subscriber's listener.
      const index = listeners.indexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    };
  }

  onAny(
    callback: (event: SessionStoreEvent, payload?: Payloads<TKey, TValue>[SessionStoreEvent]) => void,
  ): () => void {
    const removers = Object.values(SessionStoreEvent).map((event) =>
      this.on(event, (payload) => callback(event, payload)),
    );
    return () => {
      for (const remove of removers) remove();
    };
  }

  private emit<TEvent extends SessionStoreEvent>(event: TEvent, payload: Payloads<TKey, TValue>[TEvent]) {
    const listeners: Listener<typeof payload>[] = this.listeners[event];
    // Runs over a copy: a listener that ends its own subscription while being called would
    // otherwise shift the array and make the loop skip the next one.
    for (const listener of [...listeners]) listener(payload);
  }
}
