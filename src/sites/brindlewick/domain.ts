import { SiteName } from '@/shared-common/enums/SiteName';
import { makeClientRouting } from '@/shared-common/urls/clientRouting';
import { sharedIcons } from '@/sites/icons/sharedIcons';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { BrindlewickLogo } from './BrindlewickLogo';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';

export const getBrindlewickDomain = () =>
  makeSiteDomain({
    domain: SiteName.Brindlewick,
    categoriesInfo,
    marketplace,
    routing: makeClientRouting({}, marketplace),
    externalLinks,
    icons: sharedIcons,
    logo: BrindlewickLogo,
  });
