import { getShortDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import type { Translate } from '@/translations/i18n';

type Dated = { refreshedAt?: string | null; created_at?: string | null };

/** How long ago an advert was published or last renewed. */
export const getListingAge = ({ refreshedAt, created_at }: Dated, translate: Translate, now: number) => {
  const since = refreshedAt || created_at;
  return since ? getLocalizeDateDistance(getShortDateDistance(now, since), translate) : '';
};
