import { Config } from '@/config/Config';

/** The address of a page of the site. */
export const getFullUrlForRoute = (path: string) => {
  if (!Config.SITE_URL) throw new Error('SITE_URL is not defined in Config');
  return `${Config.SITE_URL.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
};
