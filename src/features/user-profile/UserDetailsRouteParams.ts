import type { UserProfileOstrellSource } from '@/shared-common/enums/UserProfileOstrellSource';

export type UserDetailsRouteParams = {
  userId: string;
  /** Where the profile was opened from. */
  ostrell_source?: UserProfileOstrellSource;
  /** Opens the conversation by itself, for whoever had to sign in first. */
  openChatOnMount?: boolean;
};
