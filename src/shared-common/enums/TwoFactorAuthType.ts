export const TwoFactorAuthType = {
  Off: 'OFF',
  Sms: 'SMS',
  Email: 'EMAIL',
} as const;
export type TwoFactorAuthType = (typeof TwoFactorAuthType)[keyof typeof TwoFactorAuthType];
