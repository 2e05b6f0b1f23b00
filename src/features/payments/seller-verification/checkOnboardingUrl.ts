import { makeSafeAddress } from '@/services/links/makeSafeAddress';

/** What is wrong with the address of the provider's page. Its path is a secret, so the error doesn't quote it. */
export const checkOnboardingUrl = (url: unknown): Error | undefined => {
  if (typeof url === 'string' && /^https:\/\//i.test(url)) return undefined;
  const shown = typeof url === 'string' ? makeSafeAddress(url, true) : '';
  return new Error(`Invalid onboarding URL: ${shown || typeof url}`);
};
