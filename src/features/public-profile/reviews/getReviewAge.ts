import { getShortDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import type { Translate } from '@/translations/i18n';

export const getReviewAge = (
  { created_at }: { created_at?: string | null },
  translate: Translate,
  now: number,
): string => (created_at ? getLocalizeDateDistance(getShortDateDistance(now, created_at), translate) : '');
