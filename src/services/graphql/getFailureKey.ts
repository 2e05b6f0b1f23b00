import { isConnectionLost } from '../network/isConnectionLost';
import { UNKNOWN_ERROR_KEY } from './getTranslationKey';

const CONNECTION_LOST_KEY = 'common:connectionLost';

/** The text of a failure that the server hasn't named: a lost connection is told in the same words everywhere. */
export const getFailureKey = (failure: unknown, otherwise = UNKNOWN_ERROR_KEY) =>
  isConnectionLost(failure) ? CONNECTION_LOST_KEY : otherwise;
