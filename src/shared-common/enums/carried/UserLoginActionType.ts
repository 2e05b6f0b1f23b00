export const UserLoginActionType = {
  userLogin: 'USER_LOGIN',
  userLoginWithOtp: 'USER_LOGIN_WITH_OTP',
  userLoginWithPassword: 'USER_LOGIN_WITH_PASSWORD',
  userLoginWithSocial: 'USER_LOGIN_WITH_SOCIAL',
  userVerifyOtp: 'USER_VERIFY_OTP',
  userResendOtp: 'USER_RESEND_OTP',
} as const;
export type UserLoginActionType = (typeof UserLoginActionType)[keyof typeof UserLoginActionType];
