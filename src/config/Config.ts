import { type BuildRecord, readBuildRecord } from '@/platform/buildRecord';

/** Everything that is fixed when the app is built. */
export const Config: BuildRecord = { ...readBuildRecord() };
