import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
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
    routes,
    externalLinks,
    texts,
    drawings: olvaneDrawings,
    logo: OlvaneLogo,
  });
