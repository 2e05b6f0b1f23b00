import { SiteName } from '@/shared-common/enums/SiteName';

const siteHosts = Object.values(SiteName).map((site) => `${site}.example`);

/** Hosts to which a link in a message leads without a warning, the same on every site. */
export const trustedHosts: readonly string[] = [
  ...siteHosts,
  ...siteHosts.map((host) => `support.${host}`),
  'facebook.com',
  'instagram.com',
  'google.com',
];
