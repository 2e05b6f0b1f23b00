import { SiteName } from '@/shared-common/enums/SiteName';
import { makeClientRouting } from '@/shared-common/urls/clientRouting';
import { sharedIcons } from '@/sites/icons/sharedIcons';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';
import { QuarvitLogo } from './QuarvitLogo';
import { routes } from './routes';

export const getQuarvitDomain = () =>
  makeSiteDomain({
    domain: SiteName.Quarvit,
    categoriesInfo,
    marketplace,
    routing: makeClientRouting(routes, marketplace),
    externalLinks,
    icons: sharedIcons,
    logo: QuarvitLogo,
  });
