import { credentialStore } from '@/platform/credentialStore';
import { logger } from '@/services/logger/logger';
import { getPerson } from '@/services/session/person';

type LastingRecord<TValue> = { personId?: string; subject: string; until: number; value: TValue };

/** The store is for small things. */
const MOST = 5;

/** Without the store a payment is still possible. */
const recordFailure = (error: unknown) => logger.recordError(error, 'OpenBillStoreError');

/**
 * What somebody hasn't heard the end of, by what it is about. It is there for the same person alone, and outlives the
 * app, which may end while a bank's own is open.
 */
export const makeLastingRecords = <TValue>(name: string) => {
  let loading: Promise<LastingRecord<TValue>[]> | undefined;
  const read = async (): Promise<LastingRecord<TValue>[]> =>
    JSON.parse((await credentialStore.getItem(name)) ?? '[]');
  const load = () => {
    loading ??= read().catch((error) => {
      recordFailure(error);
      return [];
    });
    return loading;
  };

  const listOwn = async () => {
    const { id } = getPerson();
    return (await load()).filter(({ personId, until }) => personId === id && until > Date.now());
  };

  /** In place and at once: several may be changed at the same time. Tells whether there was one. */
  const replace = async (subject: string, next?: Omit<LastingRecord<TValue>, 'personId' | 'subject'>) => {
    const { id: personId } = getPerson();
    const records = await load();
    const index = records.findIndex((held) => held.personId === personId && held.subject === subject);
    if (index >= 0) records.splice(index, 1);
    if (next) records.push({ ...next, personId, subject });
    const stored = records.filter(({ until }) => until > Date.now()).slice(-MOST);
    const write = stored.length
      ? credentialStore.setItem(name, JSON.stringify(stored))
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
