import { randomUUID } from 'expo-crypto';

/** A UUID of version 4. */
export const makeRandomId = (): string => randomUUID();
