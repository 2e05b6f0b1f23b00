import { externalLinks } from '@/sites';

/** A page of the insurer's own site. */
export const getInsurerPage = (path: string) => {
  const origin = externalLinks.agriaMoreInfoLink?.match(/^https?:\/\/[^/?#]+/)?.[0];
  return origin && `${origin}${path}`;
};
