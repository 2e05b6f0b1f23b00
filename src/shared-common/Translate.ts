/** Looks a text up in the string table and fills in its values. */
export type Translate = (key: string, values?: Record<string, unknown>) => string;
