/** Values by category or subcategory key; no rule holds for a key that is missing. */
export type ByCategory<T> = Readonly<Record<string, T>>;
