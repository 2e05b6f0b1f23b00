import { Config } from '@/config/Config';

const openAppAddress = `${Config.APP_URL_SCHEME}://${Config.APP_URL_HOST_OPEN}`;

/** What the links that open the app begin with. */
export const prefixes = [`https://${Config.APP_LINK_URL}/`, `${openAppAddress}/`];

/** A link that opens the app at a path of the site. */
export const getOpenAppLink = (path: string) => `${openAppAddress}${path.startsWith('/') ? '' : '/'}${path}`;

/** What is left of a link without prefix, query and fragment: "account/settings". */
export const getPath = (link: string) => {
  const [path = ''] = prefixes.reduce((rest, prefix) => rest.replaceAll(prefix, ''), link).split(/[?#]/);
  return path.replace(/\/$/, '');
};
