import { makeRandomId } from '@/platform/makeRandomId';

/** One for each start of the process. */
export const launchSessionId = makeRandomId();
