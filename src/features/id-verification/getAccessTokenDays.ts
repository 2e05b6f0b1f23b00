import { Config } from '@/config/Config';
import { parseTimeIntervalEnv } from '@/config/parseTimeIntervalEnv';
import { toDays } from '@/config/timeUnits';
import { logger } from '@/services/logger/logger';

const USUAL_DAYS = 14;

export const IDVAccessTokenTimeToLive = (text: string) => toDays(parseTimeIntervalEnv(text));

let known: number | undefined;

/** For how many days the link of an invitation to the check is good. */
export const getAccessTokenDays = () => {
  if (known === undefined) {
    try {
      known = IDVAccessTokenTimeToLive(Config.IDV_ACCESS_TOKEN_TTL);
    } catch (error) {
      logger.recordError(error, 'IDVAccessTokenTimeToLiveError');
      known = USUAL_DAYS;
    }
  }
  return known;
};
