type Entry = { key?: string | null; value?: string | null };
export type WithAttributes = { attributes?: readonly (Entry | null | undefined)[] | null };

/** The listing's first entry of that name; the server's list may hold empty ones. */
export const findListingAttribute = (record: WithAttributes | null | undefined, key: string) =>
  record?.attributes?.find((entry) => entry?.key === key) ?? undefined;
