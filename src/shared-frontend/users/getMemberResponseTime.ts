import type { Translate } from '@/translations/i18n';

/** In hours. A text says the first bound that holds, never the exact time. */
const BOUNDS = [1, 2, 6, 12, 24];

export const getMemberResponseTime = (
  translate: Translate,
  averageSeconds?: number | null,
  baseKey = 'chat:stream.averageResponseTime',
): string | undefined => {
  if (!averageSeconds || averageSeconds < 0) return undefined;
  const hours = BOUNDS.find((bound) => averageSeconds <= bound * 3600);
  return hours ? translate(`${baseKey}.inHours`, { count: hours }) : translate(`${baseKey}.inDays`);
};
