type Named = { uri: string; name: string; type?: string | null };

/** The phone reads the file itself, by its address. Its form takes such a record, though the types know only blobs. */
export const toFilePart = async ({ uri, name, type }: Named): Promise<Blob> =>
  ({ uri, name, type }) as unknown as Blob;
