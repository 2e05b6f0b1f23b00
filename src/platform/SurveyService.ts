/** The in-app surveys. Before `initializeSdk` nothing reaches them. */
export type SurveyService = {
  initializeSdk: () => void;
  setUserTrait: (key: string, value: string) => void;
  enterScreen: (name: string) => void;
  leaveScreen: (name: string) => void;
};
