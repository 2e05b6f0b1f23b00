/*
 * Tells how long before the given `now` a user was last active, or gives a dash when no date is
 * known.
 */
import { getShortDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import type { Translate } from '@/translations/i18n';

export const getUserLastActive = (
  user: { lastActive?: string | null } | null | undefined,
  translate: Translate,
  now: number,
) =>
  user?.lastActive ? getLocalizeDateDistance(getShortDateDistance(now, user.lastActive), translate) : '-';
