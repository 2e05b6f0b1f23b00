import { LogBox } from 'react-native';
import { Config } from '@/config/Config';

/** Whether journeys are played in this build. No update may change it meanwhile. */
export const isE2EBuild = Config.IS_E2E_BUILD;

export const configureForE2ETests = () => {
  // A development build's warnings would lie over what a journey presses.
  if (isE2EBuild) LogBox.ignoreAllLogs();
};
