import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { carried } from './carried';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';
import { OlvaneLogo } from './OlvaneLogo';
import { olvaneDrawings } from './olvaneDrawings';
import { routes } from './routes';
import { texts } from './texts';

export const getOlvaneDomain = () =>
  makeSiteDomain({
    domain: SiteName.Olvane,
    categoriesInfo,
    marketplace,
    carried,
    routes,
    externalLinks,
    texts,
    drawings: olvaneDrawings,
    logo: OlvaneLogo,
  });
