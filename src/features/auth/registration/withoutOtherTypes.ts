import { accountFieldsOf, allAccountFields } from './accountFieldsOf';

/** The form without what was typed for another type of account, before the person changed their mind. */
export const withoutOtherTypes = <TValues extends { type?: string | null }>(values: TValues): TValues => {
  const own: readonly string[] = accountFieldsOf(values.type);
  const kept = Object.entries(values).filter(
    ([name]) => !allAccountFields.includes(name) || own.includes(name),
  );
  return Object.fromEntries(kept) as TValues; // only such as may be absent have gone
};
