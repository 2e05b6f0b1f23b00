import type { SurveyService } from './SurveyService';
import { startIsOver } from './startIsOver';

type Kit = typeof import('@survicate/react-native-survicate');

let started: Promise<Kit> | undefined;

const start = async () => {
  await startIsOver();
  const kit = await import('@survicate/react-native-survicate');
  // The workspace's key stands in the native build.
  kit.default.initializeSdk();
  return kit;
};

const run = (use: (kit: Kit) => void) => {
  started?.then(use).catch((error) => console.warn('Surveys are off:', error));
};

export const surveys: SurveyService = {
  initializeSdk: () => {
    started ??= start();
    run(() => {});
  },
  setUserTrait: (key, value) => run((kit) => kit.default.setUserTrait(new kit.UserTrait(key, value))),
  enterScreen: (name) => run((kit) => kit.default.enterScreen(name)),
  leaveScreen: (name) => run((kit) => kit.default.leaveScreen(name)),
};
