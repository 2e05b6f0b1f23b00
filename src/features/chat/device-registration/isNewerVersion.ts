const numbersOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** By number, from left to right: 3.10.0 is newer than 3.9.0. */
export const isNewerVersion = (version: string, other: string) => {
  const [own, others] = [numbersOf(version), numbersOf(other)];
  const first = own.findIndex((part, index) => part !== (others[index] ?? 0));
  return first >= 0 && (own[first] ?? 0) > (others[first] ?? 0);
};
