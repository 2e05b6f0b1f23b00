import { Config } from '@/config/Config';
import { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { getBrindlewickDomain } from './brindlewick/domain';
import { getDravenmoorDomain } from './dravenmoor/domain';
import { getKestovaDomain } from './kestova/domain';
import { getOlvaneDomain } from './olvane/domain';
import { getQuarvitDomain } from './quarvit/domain';
import type { SiteDomain } from './SiteDomain';
import { getZelmoraDomain } from './zelmora/domain';

// The data of a site is loaded by its getter alone: that of the other five is never touched.
const getters: Record<SiteName, () => SiteDomain> = {
  [SiteName.Olvane]: getOlvaneDomain,
  [SiteName.Brindlewick]: getBrindlewickDomain,
  [SiteName.Kestova]: getKestovaDomain,
  [SiteName.Quarvit]: getQuarvitDomain,
  [SiteName.Zelmora]: getZelmoraDomain,
  [SiteName.Dravenmoor]: getDravenmoorDomain,
};

const getSiteDomain = () => {
  const name = Object.values(SiteName).find((site) => site === Config.TARGET_DOMAIN);
  if (!name) {
    throw new Error(`Domain ${Config.TARGET_DOMAIN} is not supported`);
  }
  return getters[name]();
};

const site = getSiteDomain();
export const {
  domain,
  categoriesInfo,
  routing,
  externalLinks,
  texts,
  defaultCurrency,
  appTitle,
  icons,
  logo,
} = site;

/** Typed by what the app reads. Whoever comes to need one of the `CarriedSettings` moves it over. */
export const marketplace: MarketplaceConfig = site.marketplace;
