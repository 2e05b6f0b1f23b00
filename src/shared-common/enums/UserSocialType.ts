export const UserSocialType = {
  Facebook: 'Facebook',
  Gmail: 'Gmail',
  Apple: 'Apple',
  GoogleOneTap: 'GoogleOneTap',
} as const;
export type UserSocialType = (typeof UserSocialType)[keyof typeof UserSocialType];
