import { isRecord } from '@/shared-common/filters/isRecord';

const byName = ([a]: [string, unknown], [b]: [string, unknown]) => (a < b ? -1 : 1);

/** One text for all records that differ only in the order of their members or in absent ones. */
export const sortedJSONStringify = (value: unknown): string =>
  JSON.stringify(value, (_name, part: unknown) =>
    isRecord(part) ? Object.fromEntries(Object.entries(part).sort(byName)) : part,
  );

export const isSameValue = (a: unknown, b: unknown) =>
  Object.is(a, b) || sortedJSONStringify(a) === sortedJSONStringify(b);
