import { equal } from '@wry/equality';
import { isRecord } from '@/shared-common/filters/isRecord';
import { pickFields } from './pickFields';

type Versions<TValues> = {
  /** What the server was known to have. What was sent and never answered is missing: nobody knows it. */
  before: Partial<TValues>;
  /** What stands in the form. */
  now: TValues;
  /** What the server has by this moment: another device may have changed it. */
  stored: Partial<TValues>;
};

/** What somebody has entered here: all but the values that the server was known to have. */
export const findEntered = <TValues extends object>({
  before,
  now,
}: Pick<Versions<TValues>, 'before' | 'now'>) =>
  pickFields<TValues>(
    now,
    (name, value) => !(name in before && equal(value, before[name as keyof TValues])), // its own key
  );

/** Of a group, such as an address, the server tells less than it is given. */
const isStored = (stored: unknown, now: unknown) =>
  equal(stored, now) || (isRecord(stored) && isRecord(now) && equal({ ...now, ...stored }, now));

/** What was changed here and isn't stored. That alone is sent; everything else is as the server has it. */
export const findChanges = <TValues extends object>({ before, now, stored }: Versions<TValues>) => {
  const isUntouched = (name: keyof TValues) => name in before && equal(now[name], before[name]);
  const names = (Object.keys(stored) as (keyof TValues)[]) // an object's own keys
    .filter((name) => !isUntouched(name) && !isStored(stored[name], now[name]));
  return Object.fromEntries(names.map((name) => [name, now[name]])) as Partial<TValues>;
};
