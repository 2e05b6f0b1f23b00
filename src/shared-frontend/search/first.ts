/** Some filters hold one choice, some a list of them. */
export const first = <T>(value: T | readonly T[]): T | undefined =>
  Array.isArray(value) ? value[0] : (value as T);
