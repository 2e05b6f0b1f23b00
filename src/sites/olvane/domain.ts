import { SiteName } from '@/shared-common/enums/SiteName';
import { makeClientRouting } from '@/shared-common/urls/clientRouting';
import { drawWhenAsked } from '@/sites/icons/drawWhenAsked';
import { sharedEntries } from '@/sites/icons/sharedIcons';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { categoriesInfo } from './categoriesInfo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';
import { OlvaneLogo } from './OlvaneLogo';
import { olvaneDrawings } from './olvaneDrawings';
import { routes } from './routes';

export const getOlvaneDomain = () =>
  makeSiteDomain({
    domain: SiteName.Olvane,
    categoriesInfo,
    marketplace,
    routing: makeClientRouting(routes, marketplace),
    externalLinks,
    icons: drawWhenAsked({ ...sharedEntries, ...olvaneDrawings }),
    logo: OlvaneLogo,
  });
