import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

/** Writes a date in the site's way; without one, today's. */
export const formatLocalizedDate = (
  date: Date | number | string | null | undefined,
  { dateFormat, dateLocale }: Pick<MarketplaceConfig, 'dateFormat' | 'dateLocale'>,
) => {
  // A text without a time is a day of the calendar: `new Date` would move it by the device's time zone.
  const value = typeof date === 'string' && date ? parseISO(date) : date;
  return format(value || new Date(), dateFormat, { locale: dateLocale });
};
