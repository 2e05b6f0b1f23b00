type Named = { uri: string; name: string; type?: string | null };

export const toFilePart = async ({ uri, name, type }: Named): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type: type ?? undefined });
