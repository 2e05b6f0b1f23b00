import type record from './buildRecord.generated.json';

export type BuildRecord = typeof record;
