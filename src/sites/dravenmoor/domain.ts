/*
 * Joins the site's catalogue, settings, links, texts and logo into one domain object.
 */
import { SiteName } from '@/shared-common/enums/SiteName';
import { makeSiteDomain } from '@/sites/SiteDomain';
import { carried } from './carried';
import { categoriesInfo } from './categoriesInfo';
import { DravenmoorLogo } from './DravenmoorLogo';
import { externalLinks } from './externalLinks';
import { marketplace } from './marketplace';
import { texts } from './texts';

/**
 * Each call runs `makeSiteDomain` again, but over the same module-level parts.
 */
export const getDravenmoorDomain = () =>
  makeSiteDomain({
    domain: SiteName.Dravenmoor,
    categoriesInfo,
    marketplace,
    carried,
    externalLinks,
    texts,
    logo: DravenmoorLogo,
  });
