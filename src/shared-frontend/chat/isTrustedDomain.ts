import { Config } from '@/config/Config';
import { trustedHosts } from '@/sites/trustedHosts';

/** With the site's own host, which each build has from its operator. */
const getTrustedHosts = () => [new URL(Config.SITE_URL).hostname.replace(/^www\./, ''), ...trustedHosts];

export const isTrustedDomain = (url: string): boolean => {
  try {
    const { protocol, hostname } = new URL(url);
    const host = hostname.toLowerCase();
    const isWeb = protocol === 'http:' || protocol === 'https:';
    return isWeb && getTrustedHosts().some((trusted) => host === trusted || host.endsWith(`www.${trusted}`));
  } catch {
    return false;
  }
};
