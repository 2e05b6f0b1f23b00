import { Linking } from 'react-native';
import { logger } from '@/services/logger/logger';

type Options = { errorName?: string; hidePath?: boolean };

/** Opens an address outside the app and tells whether it opened. Never throws. */
export const openLink = async (
  url: string,
  { errorName = 'OpenLinkError' }: Options = {},
): Promise<boolean> => {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    logger.recordError(new Error('Could not open the link'), errorName);
    return false;
  }
};
