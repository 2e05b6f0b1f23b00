import { openLink } from '@/services/links/openLink';
import { logger } from '@/services/logger/logger';
import { getFullUrlForRoute } from './getFullUrlForRoute';

/** Opens a page of the site in the browser and tells whether it opened. Never fails. */
export const openRouteOnWeb = async (path: string, errorName = 'OpenRouteOnWebError'): Promise<boolean> => {
  try {
    return await openLink(getFullUrlForRoute(path), { errorName });
  } catch (error) {
    logger.recordError(error, errorName);
    return false;
  }
};
