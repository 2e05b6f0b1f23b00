import { trustedHosts } from '@/sites/trustedHosts';

export const isTrustedDomain = (url: string): boolean => {
  try {
    const { protocol, hostname } = new URL(url);
    const host = hostname.toLowerCase();
    const isWeb = protocol === 'http:' || protocol === 'https:';
    return isWeb && trustedHosts.some((trusted) => host === trusted || host.endsWith(`www.${trusted}`));
  } catch {
    return false;
  }
};
