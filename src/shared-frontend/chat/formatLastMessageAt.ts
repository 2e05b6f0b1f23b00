import { differenceInDays } from 'date-fns/differenceInDays';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';
import { formatLocalizedDate } from '@/shared-frontend/format/formatLocalizedDate';

export const formatLastMessageAt = (
  time: Date | string | null | undefined,
  translate: Translate,
  marketplace: Pick<MarketplaceConfig, 'dateFormat' | 'dateLocale'>,
  now: number,
): string | undefined => {
  const date = time ? new Date(time) : undefined;
  if (!date || !isValid(date)) return undefined;
  const days = differenceInDays(now, date);
  if (days < 1) return format(date, 'hh:mm a');
  return days === 1 ? translate('chat:yesterday') : formatLocalizedDate(date, marketplace);
};
