import { Config, prepareConfig } from '@/config/Config';
import { logger } from '../logger/logger';
import { initApolloClient } from './initApolloClient';

/** Makes the client for the server that this start uses. The entry point calls it before the first drawing. */
export const startApolloClient = async () => {
  try {
    await prepareConfig();
  } catch (error) {
    // The build's own settings serve as well.
    logger.recordError(error, 'PrepareConfigError');
  }
  return initApolloClient(Config.PUBLIC_API_URL);
};
