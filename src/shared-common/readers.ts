import { isRecord } from './filters/isRecord';

/** Takes what can be used of a value from outside. Where nothing is wrong with it, that is the very value. */
export type Read<TValue> = (value: unknown) => TValue | undefined;

export const readText: Read<string> = (value) =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : undefined;

/** Also one that was written as a text. */
export const readNumber: Read<number> = (value) => {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

export const readFlag: Read<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

export const readTime: Read<Date | string> = (value) =>
  (typeof value === 'string' || value instanceof Date) && !Number.isNaN(new Date(value).getTime())
    ? value
    : undefined;

/** Leaves out what can't be read. */
export const readList =
  <TItem>(read: Read<TItem>): Read<TItem[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const items = value.map(read);
    return items.every((item, index) => item === value[index])
      ? value
      : items.filter((item) => item !== undefined);
  };

const readFields = (
  value: Record<string, unknown>,
  names: readonly string[],
  getRead: (name: string) => Read<unknown> | undefined,
) => {
  let record = value;
  for (const name of names) {
    const held = value[name];
    const read = held === undefined ? undefined : getRead(name)?.(held);
    if (read === held) continue;
    if (record === value) record = { ...value };
    if (read === undefined) delete record[name];
    else record[name] = read;
  }
  return record;
};

/** Leaves out fields that can't be read, and keeps those that it doesn't know. Nothing without the required ones. */
export const readRecord = <TRecord extends object>(
  fields: { [Name in keyof TRecord]-?: Read<TRecord[Name]> },
  required: readonly (keyof TRecord & string)[] = [],
): Read<TRecord> => {
  const reads = new Map<string, Read<unknown>>(Object.entries(fields));
  const names = [...reads.keys()];
  return (value) => {
    if (!isRecord(value)) return undefined;
    const record = readFields(value, names, (name) => reads.get(name));
    // Every field has been read as what its type says.
    return required.every((name) => record[name] !== undefined) ? (record as TRecord) : undefined;
  };
};

/** A record whose names are anybody's. */
export const readMap =
  <TValue>(read: Read<TValue>): Read<Record<string, TValue>> =>
  (value) =>
    // As above.
    isRecord(value)
      ? (readFields(value, Object.keys(value), () => read) as Record<string, TValue>)
      : undefined;
