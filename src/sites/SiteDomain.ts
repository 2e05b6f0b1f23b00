/*
 * Assembles the object through which the app sees one brand site. The site's plain data is copied
 * over, and settings, icons, routing and currency are then worked out from it and from what the
 * site adds. The app title comes from the app's configuration instead.
 */
import { Config } from '@/config/Config';
import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { Currency } from '@/shared-common/enums/Currency';
import type { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { readWhenAsked } from '@/shared-common/readWhenAsked';
import { type ClientRouting, makeClientRouting, type RouteWords } from '@/shared-common/urls/clientRouting';
import type { SiteTexts } from '@/translations/makeTextTable';
import type { ExternalLinks } from './ExternalLinks';
import type { Drawing } from './icons/Drawing';
import type { Icons } from './icons/Icons';
import { sharedEntries } from './icons/sharedEntries';
import { joinSettings } from './joinSettings';

type SiteData = {
  domain: SiteName;
  categoriesInfo: CategoriesInfo;
  marketplace: MarketplaceConfig;
  externalLinks: ExternalLinks;
  /** In place of shared texts, which speak of another site's country and money. */
  texts?: SiteTexts;
  logo: Drawing;
};

/**
 * These parts feed the fields made by `makeSiteDomain` and are not copied to the result under
 * their own names.
 */
type Own = {
  carried: CarriedSettings;
  routes?: RouteWords;
  /** What the site draws in its own way. */
  drawings?: Record<string, () => Drawing>;
};

/** All that makes one brand site, as the app sees it. */
export type SiteDomain = SiteData & {
  /**
   * Intersects with the type in `SiteData`, so the joined settings have to satisfy both.
   */
  marketplace: CarriedSettings;
  icons: Icons;
  routing: ClientRouting;
  defaultCurrency: Currency;
  appTitle: string;
};

/**
 * The joined `marketplace` has to follow `...data` to replace the bare one. Likewise a site's own
 * drawings come last, so they win over the shared icons and the small logo. Routing and currency
 * read the marketplace as it was before the joining.
 */
export const makeSiteDomain = ({ routes = {}, drawings, carried, ...data }: SiteData & Own): SiteDomain => ({
  ...data,
  marketplace: joinSettings(data.marketplace, carried),
  icons: readWhenAsked({ ...sharedEntries, smallLogo: () => data.logo, ...drawings }),
  routing: makeClientRouting(routes, data.marketplace, data.categoriesInfo),
  defaultCurrency: data.marketplace.currency.code,
  appTitle: Config.APP_TITLE,
});
