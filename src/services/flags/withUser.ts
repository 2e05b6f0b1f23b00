import type { FlagContext } from '@/platform/flagClient';

export type FlagUser = { userId?: string; userEmail?: string; userType?: string };

const withEntry = <TRecord extends object>(record: TRecord, name: string, value?: string): TRecord => {
  const { [name]: present, ...others } = record as Record<string, unknown>;
  if (present === value) return record;
  return (value === undefined ? others : { ...others, [name]: value }) as TRecord;
};

/** The context for this user; the same record when nothing in it has changed. */
export const withUser = (context: FlagContext, { userId, userEmail, userType }: FlagUser): FlagContext => {
  const known = context.properties ?? {};
  const properties = withEntry(withEntry(known, 'userEmail', userEmail), 'userType', userType);
  const changed = withEntry(context, 'userId', userId);
  return properties === known ? changed : { ...changed, properties };
};
