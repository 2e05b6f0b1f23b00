import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';
import { routes } from './routes';
import { texts } from './texts';
import { ZelmoraLogo } from './ZelmoraLogo';

export const getZelmoraDomain = () =>
  makeSiteDomain({
    domain: SiteName.Zelmora,
    categoriesInfo,
    marketplace,
    routes,
    externalLinks,
    texts,
    logo: ZelmoraLogo,
  });
