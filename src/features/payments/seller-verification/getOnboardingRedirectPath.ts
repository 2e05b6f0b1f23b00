import { routing } from '@/sites';

/** Where the provider's page leads back to; the flag tells the site to open the app. */
export const getOnboardingRedirectPath = (channel?: string) => {
  const path = routing.chat({ channel });
  return `${path}${path.includes('?') ? '&' : '?'}app`;
};
