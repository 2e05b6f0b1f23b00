import { openLink } from '@/services/links/openLink';
import { logger } from '@/services/logger/logger';

const errorName = 'ListingAttributeLinkOpenError';

/** The address was typed by a seller: anything but a web page could call, write or act for the reader. */
export const openAttributeLink = (href: string) => {
  if (/^https?:\/\//i.test(href)) return openLink(href, { errorName });
  logger.recordError(new Error('A listing links to something that is no web page'), errorName);
};
