import { credentialStore } from '@/platform/credentialStore';
import { logger } from '@/services/logger/logger';
import { getPerson } from '@/services/session/person';

export type LastingRecord<TValue> = { personId?: string; subject: string; until: number; value: TValue };

/** In bytes. Some phones store no longer text. */
const ROOM = 2048;

/** Without the store a payment is still possible. */
const recordFailure = (error: unknown) => logger.recordError(error, 'OpenBillStoreError');

const isAlive = ({ until }: LastingRecord<unknown>) => until > Date.now();

/** The latest ones, as many as there is room for. */
const toText = (records: LastingRecord<unknown>[]): string => {
  const text = JSON.stringify(records);
  return records.length > 1 && new TextEncoder().encode(text).length > ROOM ? toText(records.slice(1)) : text;
};

/**
 * Remembers what is still open for somebody, such as a payment, by what it is about. Only the same person finds it. It
 * outlives the app's run, which may end while the app of a bank is open.
 */
export const makeLastingRecords = <TValue>(
  name: string,
  read: (text: string) => LastingRecord<TValue>[] = JSON.parse,
) => {
  let loading: Promise<LastingRecord<TValue>[]> | undefined;
  const load = () => {
    loading ??= credentialStore
      .getItem(name)
      .then((text) => read(text ?? '[]'))
      .catch((error) => {
        recordFailure(error);
        return [];
      });
    return loading;
  };

  const listOwn = async () => {
    const { id } = getPerson();
    return (await load()).filter((held) => held.personId === id && isAlive(held));
  };

  /** In place and at once: several may be changed at the same time. Tells whether there was one. */
  const replace = async (subject: string, next?: Omit<LastingRecord<TValue>, 'personId' | 'subject'>) => {
    const { id: personId } = getPerson();
    const records = await load();
    const index = records.findIndex((held) => held.personId === personId && held.subject === subject);
    if (index >= 0) records.splice(index, 1);
    if (next) records.push({ ...next, personId, subject });
    const stored = records.filter(isAlive);
    const write = stored.length
      ? credentialStore.setItem(name, toText(stored))
      : credentialStore.removeItem(name);
    await write.catch(recordFailure);
    return index >= 0;
  };

  return {
    find: async (subject: string) => (await listOwn()).find((held) => held.subject === subject)?.value,
    list: async () => (await listOwn()).map(({ value }) => value),
    keep: (subject: string, value: TValue, lifetime: number) =>
      replace(subject, { until: Date.now() + lifetime, value }),
    /** Only one of several who do so at the same time is told that there was something. */
    take: (subject: string) => replace(subject),
  };
};
