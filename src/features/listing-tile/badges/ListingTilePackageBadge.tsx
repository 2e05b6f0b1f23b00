/*
 * Turns a listing's package into a small labelled badge, by way of a table that gives each marked
 * package its translation key and classes.
 */
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { ListingPackage } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { TileBadge } from './TileBadge';

/**
 * Partial, because a package may lack an entry: the lookup then gives undefined and nothing is
 * drawn. A further package needs an entry here to be seen.
 */
const looks: Partial<Record<ListingPackage, { key: string; box: string; text: string }>> = {
  [ListingPackage.Advanced]: {
    key: 'listingTile:packageBadge.advanced',
    box: 'bg-surface-secondary',
    text: 'text-content-secondary',
  },
  [ListingPackage.Premium]: {
    key: 'listingTile:packageBadge.pro',
    box: 'bg-content-tertiary',
    text: 'text-content-invert',
  },
};

/** The seller's paid package; the basic one has no mark. */
export const ListingTilePackageBadge = ({ listingPackage }: { listingPackage?: ListingPackage | null }) => {
  const look = listingPackage && looks[listingPackage];
  return look ? (
    <TileBadge className={look.box}>
      <TextH6SemiBold className={look.text}>{t(look.key)}</TextH6SemiBold>
    </TileBadge>
  ) : null;
};
