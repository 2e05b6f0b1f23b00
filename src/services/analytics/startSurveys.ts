import { Config } from '@/config/Config';
import { surveys } from '@/platform/surveys';

/** Without a workspace the surveys stay off. */
export const startSurveys = () => {
  if (Config.SURVICATE_WORKSPACE_KEY) surveys.initializeSdk();
};
