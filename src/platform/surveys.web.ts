import { keepInOutbox } from './outbox';
import type { SurveyService } from './SurveyService';

const keep =
  (operation: keyof SurveyService) =>
  (...values: string[]) =>
    keepInOutbox('surveys', operation, ...values);

export const surveys: SurveyService = {
  initializeSdk: keep('initializeSdk'),
  setUserTrait: keep('setUserTrait'),
  enterScreen: keep('enterScreen'),
  leaveScreen: keep('leaveScreen'),
};
