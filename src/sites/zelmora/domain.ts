import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { carried } from './carried';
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
    carried,
    routes,
    externalLinks,
    texts,
    logo: ZelmoraLogo,
  });
