import { Config } from '@/config/Config';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { Currency } from '@/shared-common/enums/Currency';
import type { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { ClientRouting } from '@/shared-common/urls/clientRouting';
import type { ExternalLinks } from './ExternalLinks';
import type { Drawing } from './icons/Drawing';
import type { Icons } from './icons/Icons';

type SiteData = {
  domain: SiteName;
  categoriesInfo: CategoriesInfo;
  marketplace: MarketplaceConfig;
  routing: ClientRouting;
  externalLinks: ExternalLinks;
  icons: Icons;
  logo: Drawing;
};

/** All that makes one brand site, as the app sees it. */
export type SiteDomain = SiteData & { defaultCurrency: Currency; appTitle: string };

export const makeSiteDomain = (data: SiteData): SiteDomain => ({
  ...data,
  defaultCurrency: data.marketplace.currency.code,
  appTitle: Config.APP_TITLE,
});
