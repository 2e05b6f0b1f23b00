const secretName = /token|password|secret|authorization|cookie/i;

export const isSecret = (name: string) => secretName.test(name);

/** Addresses without their query, which may hold a sign-in token, a key or an e-mail address. */
export const withoutQueries = (text: string) =>
  text.replace(/(\b[a-z][\w+.-]*:\/\/[^\s?#"']+)[?#][^\s"']*/gi, '$1');

/** A copy without what could let somebody in, at any depth. `isLeftOut` may name more. */
export const withoutSecrets = (value: unknown, isLeftOut = isSecret, within: unknown[] = []): unknown => {
  if (typeof value === 'string') return withoutQueries(value);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (value instanceof Error) return withoutQueries(value.message);
  if (within.includes(value)) return '[circular]';
  const copy = (member: unknown) => withoutSecrets(member, isLeftOut, [...within, value]);
  if (Array.isArray(value)) return value.map(copy);
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, member]) => (isLeftOut(name) ? [] : [[name, copy(member)]])),
  );
};
