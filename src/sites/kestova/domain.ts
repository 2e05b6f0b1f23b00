import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { KestovaLogo } from './KestovaLogo';
import { marketplace } from './marketplace';
import { routes } from './routes';

export const getKestovaDomain = () =>
  makeSiteDomain({
    domain: SiteName.Kestova,
    categoriesInfo,
    marketplace,
    routes,
    externalLinks,
    texts: {
      common: { under: 'under €{{maxPrice}}' },
      categoriesSeo: { default: 'Adverts in the Netherlands' },
    },
    logo: KestovaLogo,
  });
