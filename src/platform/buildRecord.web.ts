import type { BuildRecord } from './buildRecordType';

export type { BuildRecord };

/** One browser build serves every site: the server writes the settings into the page. */
export const readBuildRecord = (): BuildRecord =>
  (globalThis as unknown as { buildRecord: BuildRecord }).buildRecord;
