export const TwoFactorAuthenticationFSIdsType = {
  Checkbox: '2FACheckbox',
  Submit: '2FASubmit',
} as const;
export type TwoFactorAuthenticationFSIdsType =
  (typeof TwoFactorAuthenticationFSIdsType)[keyof typeof TwoFactorAuthenticationFSIdsType];
