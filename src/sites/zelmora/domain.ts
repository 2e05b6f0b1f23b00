import { SiteName } from '@/shared-common/enums/SiteName';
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
    routes,
    externalLinks,
    texts: { common: { under: 'under {{maxPrice}} €' }, categoriesSeo: { default: 'Adverts in Italy' } },
    logo: ZelmoraLogo,
  });
