export const fileSize = async (uri: string): Promise<number | undefined> =>
  (await (await fetch(uri)).blob()).size;
