import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { BrindlewickLogo } from './BrindlewickLogo';
import { carried } from './carried';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';

export const getBrindlewickDomain = () =>
  makeSiteDomain({
    domain: SiteName.Brindlewick,
    categoriesInfo,
    marketplace,
    carried,
    externalLinks,
    logo: BrindlewickLogo,
  });
