/*
 * Makes long and short names. Without a last name the long one is the first name alone, and the
 * short one a dash.
 */
import { firstLetter } from '@/shared-common/urls/userHandle';

type Name = string | null | undefined;

export const getUserFullName = (firstName: Name, lastName: Name): string =>
  firstName && lastName ? `${firstName} ${lastName}` : (firstName ?? '-');

export const getUserFullNameShort = (firstName: Name, lastName: Name): string =>
  firstName && lastName ? `${firstName} ${firstLetter(lastName)}.` : '-';
