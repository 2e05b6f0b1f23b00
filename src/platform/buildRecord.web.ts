import type record from './buildRecord.generated.json';

export type BuildRecord = typeof record;

/** One browser build serves every site: the server writes the settings into the page. */
export const readBuildRecord = (): BuildRecord =>
  (globalThis as unknown as { buildRecord: BuildRecord }).buildRecord;
