import { UserSocialTypeEnum } from '@/shared-common/schema.generated';

export const UserSocialType = {
  Facebook: UserSocialTypeEnum.Facebook,
  Gmail: UserSocialTypeEnum.Gmail,
  Apple: UserSocialTypeEnum.Apple,
  GoogleOneTap: UserSocialTypeEnum.GoogleOneTap,
} as const;
export type UserSocialType = UserSocialTypeEnum;
