import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { carried } from './carried';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';
import { QuarvitLogo } from './QuarvitLogo';
import { routes } from './routes';
import { texts } from './texts';

export const getQuarvitDomain = () =>
  makeSiteDomain({
    domain: SiteName.Quarvit,
    categoriesInfo,
    marketplace,
    carried,
    routes,
    externalLinks,
    texts,
    logo: QuarvitLogo,
  });
