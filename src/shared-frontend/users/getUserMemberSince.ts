import { getShortDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import type { Translate } from '@/translations/i18n';

/** For how long somebody has been a member. */
export const getUserMemberSince = (
  user: { createdAt?: string | null } | null | undefined,
  translate: Translate,
  now: number,
  { useMonthYearFormat = false } = {},
) =>
  user?.createdAt
    ? getLocalizeDateDistance(getShortDateDistance(now, user.createdAt, useMonthYearFormat), translate, {
        namespace: 'common',
        lessThanOneMonthTranslationKey: 'lessThanOneMonth',
        isMonthYearFormat: useMonthYearFormat,
      })
    : '-';
