export const AuthOstrellSource = {
  Login: 'login',
  Signup: 'signup',
  Chat: 'chat_login_signup',
  Favorite: 'favorite_login_signup',
  AdCreate: 'ad_create',
  SavedSearch: 'saved_search',
  Call: 'call',
  PayByPin: 'pay_by_pin',
  OtpFallback: 'otp_fallback',
} as const;
export type AuthOstrellSource = (typeof AuthOstrellSource)[keyof typeof AuthOstrellSource];
