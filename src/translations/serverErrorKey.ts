import { exists } from './i18n';

/** Turns a server error's key into a key that has a text. */
export const serverErrorKey = (key: string): string => (exists(key) ? key : 'common:unknownError');
