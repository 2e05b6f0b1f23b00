import { getShortDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import type { Translate } from '@/translations/i18n';

export const getReviewAge = ({ created_at }: { created_at?: string | null }, translate: Translate): string =>
  created_at
    ? getLocalizeDateDistance(getShortDateDistance(new Date(), new Date(created_at)), translate)
    : '';
