import record from './buildRecord.generated.json';
import type { BuildRecord } from './buildRecordType';

export type { BuildRecord };

/** The settings that the build scripts wrote into the app. */
export const readBuildRecord = (): BuildRecord => record;
