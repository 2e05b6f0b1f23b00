export const SignupOptionalSteps = {
  UserIntentSelection: 'UserIntentSelection',
} as const;
export type SignupOptionalSteps = (typeof SignupOptionalSteps)[keyof typeof SignupOptionalSteps];
