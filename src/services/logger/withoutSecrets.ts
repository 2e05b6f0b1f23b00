const secretName = /token|password|secret|authorization|cookie/i;

export const isSecret = (name: string) => secretName.test(name);

/** Addresses without their query, which may hold a sign-in token, a key or an e-mail address. */
export const withoutQueries = (text: string) =>
  text.replace(/(\b[a-z][\w+.-]*:\/\/[^\s?#"']+)[?#][^\s"']*/gi, '$1');

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date);

/** A copy without what could let somebody in, at any depth. `isLeftOut` may name more. */
export const withoutSecrets = (value: unknown, isLeftOut = isSecret, within: unknown[] = []): unknown => {
  if (typeof value === 'string') return withoutQueries(value);
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Error) return withoutQueries(value.message);
  if (within.includes(value)) return '[circular]';
  const copy = (member: unknown) => withoutSecrets(member, isLeftOut, [...within, value]);
  if (Array.isArray(value)) return value.map(copy);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, member]) => (isLeftOut(name) ? [] : [[name, copy(member)]])),
  );
};
