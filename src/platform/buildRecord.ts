import record from './buildRecord.generated.json';

export type BuildRecord = typeof record;

/** The settings that the build scripts wrote into the app. */
export const readBuildRecord = (): BuildRecord => record;
