import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { SiteName } from '@/shared-common/enums/SiteName';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { categoriesInfo as brindlewickCatalogue } from '@/sites/brindlewick/categoriesInfo';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { categoriesInfo as dravenmoorCatalogue } from '@/sites/dravenmoor/categoriesInfo';
import { marketplace as dravenmoor } from '@/sites/dravenmoor/marketplace';
import { categoriesInfo as kestovaCatalogue } from '@/sites/kestova/categoriesInfo';
import { marketplace as kestova } from '@/sites/kestova/marketplace';
import { categoriesInfo as olvaneCatalogue } from '@/sites/olvane/categoriesInfo';
import { marketplace as olvane } from '@/sites/olvane/marketplace';
import { categoriesInfo as quarvitCatalogue } from '@/sites/quarvit/categoriesInfo';
import { marketplace as quarvit } from '@/sites/quarvit/marketplace';
import { categoriesInfo as zelmoraCatalogue } from '@/sites/zelmora/categoriesInfo';
import { marketplace as zelmora } from '@/sites/zelmora/marketplace';

/** The app knows one site a build; the local services know all of them. */
export const siteData: Record<SiteName, { marketplace: MarketplaceConfig; catalogue: CategoriesInfo }> = {
  brindlewick: { marketplace: brindlewick, catalogue: brindlewickCatalogue },
  kestova: { marketplace: kestova, catalogue: kestovaCatalogue },
  zelmora: { marketplace: zelmora, catalogue: zelmoraCatalogue },
  quarvit: { marketplace: quarvit, catalogue: quarvitCatalogue },
  olvane: { marketplace: olvane, catalogue: olvaneCatalogue },
  dravenmoor: { marketplace: dravenmoor, catalogue: dravenmoorCatalogue },
};
