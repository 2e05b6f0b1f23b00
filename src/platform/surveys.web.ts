import type { SurveyService } from './SurveyService';
import { noteSent } from './sentToServices';

const keep =
  (operation: keyof SurveyService) =>
  (...values: string[]) =>
    noteSent('surveys', operation, ...values);

export const surveys: SurveyService = {
  initializeSdk: keep('initializeSdk'),
  setUserTrait: keep('setUserTrait'),
  enterScreen: keep('enterScreen'),
  leaveScreen: keep('leaveScreen'),
};
