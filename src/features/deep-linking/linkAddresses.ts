import { Config } from '@/config/Config';

export const openAppAddress = `${Config.APP_URL_SCHEME}://${Config.APP_URL_HOST_OPEN}`;

/** What the links that open the app begin with. */
export const prefixes = [`https://${Config.APP_LINK_URL}/`, `${openAppAddress}/`];

/** What is left of a link without prefix, query and fragment: "account/settings". */
export const getPath = (link: string) => {
  const [path = ''] = prefixes.reduce((rest, prefix) => rest.replaceAll(prefix, ''), link).split(/[?#]/);
  return path.replace(/\/$/, '');
};
