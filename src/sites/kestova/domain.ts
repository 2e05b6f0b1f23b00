import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { carried } from './carried';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { KestovaLogo } from './KestovaLogo';
import { marketplace } from './marketplace';
import { routes } from './routes';
import { texts } from './texts';

export const getKestovaDomain = () =>
  makeSiteDomain({
    domain: SiteName.Kestova,
    categoriesInfo,
    marketplace,
    carried,
    routes,
    externalLinks,
    texts,
    logo: KestovaLogo,
  });
