/** Of two records with the same key the later one counts. */
export const dictionaryFromArray = <
  TKey extends string,
  TValue extends string,
  TRecord extends Record<TKey, string> & Record<TValue, unknown>,
>(
  list: readonly TRecord[],
  keyField: TKey,
  valueField: TValue,
): Record<string, TRecord[TValue]> =>
  Object.fromEntries(list.map((record) => [record[keyField], record[valueField]]));
