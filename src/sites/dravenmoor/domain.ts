import { SiteName } from '@/shared-common/enums/SiteName';
import { makeClientRouting } from '@/shared-common/urls/clientRouting';
import { sharedIcons } from '@/sites/icons/sharedIcons';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { categoriesInfo } from './categoriesInfo';
import { DravenmoorLogo } from './DravenmoorLogo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';

export const getDravenmoorDomain = () =>
  makeSiteDomain({
    domain: SiteName.Dravenmoor,
    categoriesInfo,
    marketplace,
    routing: makeClientRouting({}, marketplace),
    externalLinks,
    icons: sharedIcons,
    logo: DravenmoorLogo,
  });
