import { SiteName } from '@/shared-common/enums/SiteName';
import { makeClientRouting } from '@/shared-common/urls/clientRouting';
import { sharedIcons } from '@/sites/icons/sharedIcons';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';
import { routes } from './routes';
import { ZelmoraLogo } from './ZelmoraLogo';

export const getZelmoraDomain = () =>
  makeSiteDomain({
    domain: SiteName.Zelmora,
    categoriesInfo,
    marketplace,
    routing: makeClientRouting(routes, marketplace),
    externalLinks,
    icons: sharedIcons,
    logo: ZelmoraLogo,
  });
