import { getShortDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import type { Translate } from '@/translations/i18n';

export const getUserLastActive = (
  user: { lastActive?: string | null } | null | undefined,
  translate: Translate,
) =>
  user?.lastActive
    ? getLocalizeDateDistance(getShortDateDistance(new Date(), new Date(user.lastActive)), translate)
    : '-';
